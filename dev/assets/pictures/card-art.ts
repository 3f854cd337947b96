import * as deck from "@letele/playing-cards/dist/index.esm.js";
import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";

export type Rank = 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14;
export type Suit = 1 | 2 | 3 | 4;

const suitLetters = ["", "C", "D", "H", "S"];
const rankNames: Readonly<Record<number, string>> = { 11: "j", 12: "q", 13: "k", 14: "a" };

/** The drawing of a card, 240 × 336 around the origin, taken apart. */
export interface CardArt {
  /** The outline of the suit in a square of 1200, that of the rank in one of 1000, both around the origin. */
  readonly suit: string;
  readonly rank: string;
  /** The court's picture with what it refers to, or nothing. */
  readonly defs: string;
  readonly court: string;
}

const symbolPath = (svg: string, viewBox: string): string => {
  const [, path] = new RegExp(`viewBox="${viewBox}"[^>]*>(<path[^>]*>)`).exec(svg) ?? [];
  if (!path) throw new Error(`The card has no symbol of ${viewBox}`);
  return path;
};

const outline = (path: string): string => /\sd="([^"]+)"/.exec(path)?.[1] ?? "";

export function cardArt(suit: Suit, rank: Rank): CardArt {
  const name = `${suitLetters[suit]}${rankNames[rank] ?? rank}`;
  const svg = renderToStaticMarkup(createElement((deck as Readonly<Record<string, deck.Card>>)[name]));
  const [, defs = "", body = ""] = /<defs>(.*)<\/defs><rect[^>]*><\/rect>(.*)<\/svg>/s.exec(svg) ?? [];
  const parts = body.match(/<use[^>]*><\/use>/g) ?? [];
  return {
    suit: outline(symbolPath(svg, "-600 -600 1200 1200")),
    rank: outline(symbolPath(svg, "-500 -500 1000 1000")),
    defs,
    // The pictures of a court are those as wide as its frame.
    court: rank > 10 && rank < 14 ? parts.filter((part) => part.includes('width="164.8"')).join("") : "",
  };
}
