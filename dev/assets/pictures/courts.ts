import * as deck from "@letele/playing-cards/dist/index.esm.js";
import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import type { Suit } from "./suits.ts";

/** The inks with which the courts are printed. */
export interface CourtInks {
  readonly line: string;
  readonly black: string;
  readonly red: string;
  readonly blue: string;
  readonly gold: string;
}

export type Court = 11 | 12 | 13;

export const courtWidth = 164.8;
export const courtHeight = 260.8;

/** A jack, queen or king around the origin. */
export function court(suit: Suit, rank: Court, inks: CourtInks): string {
  const name = `${" CDHS"[suit]}${{ 11: "j", 12: "q", 13: "k" }[rank]}`;
  const card = renderToStaticMarkup(createElement((deck as Readonly<Record<string, deck.Card>>)[name]));
  const [defs] = /<defs>.*<\/defs>/s.exec(card) ?? [];
  // The parts of the figure are those as wide as its frame; the others are signs and letters.
  const parts = card.match(/<use[^>]*><\/use>/g)?.filter((part) => part.includes(`width="${courtWidth}"`));
  if (!defs || !parts?.length) throw new Error(`The card ${name} has no figure`);
  return (defs + parts.join(""))
    .replaceAll('stroke="#44F"', `stroke="${inks.line}"`)
    .replaceAll("#44F", inks.blue)
    .replaceAll("#FC4", inks.gold)
    .replaceAll("#000", inks.black)
    .replaceAll('"red"', `"${inks.red}"`);
}
