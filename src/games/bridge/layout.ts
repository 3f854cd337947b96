import { PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { at, type CPoint, CRect } from "../../framework/geometry.ts";
import { HAND, type Seat } from "./table.ts";

/** Where everything lies on the table surface. Lists by seat leave out place 0; seat 2 sits on the left. */

/** A hand's places from its first card on. */
const hand = (x: number, y: number, dx: number, dy: number): CPoint[] =>
  Array.from({ length: HAND }, (_, i) => at(x + dx * i, y + dy * i));

/** The place of a seat's card in the trick follows those of the hands. */
export const trickSlot = (seat: number): number => 52 + seat;

export const layout = {
  CardsPos: [
    at(361, 190),
    ...hand(20, 424, 54, 0),
    ...hand(15, 168, 0, 17),
    ...hand(240, 14, 20, 0),
    ...hand(707, 168, 0, 17),
    at(361, 270),
    at(286, 222),
    at(361, 172),
    at(436, 222),
  ],
  NamePos: [at(0, 0), at(345, 397), at(15, 145), at(345, 145), at(676, 145)],
  /** The own hand takes the whole width below. */
  pause_rect: new CRect(480, 390, 504, 410),
  /** By the arrow's direction: down, right, up, left. */
  StrelkaPos: [at(0, 0), at(310, 384), at(634, 140), at(310, 138), at(140, 140)],
  /** Of a seat's last call. */
  PosNaddavane: [at(0, 0), at(335, 370), at(85, 250), at(335, 110), at(600, 250)],
} as const;

/** Rows of large cards at the bottom and at the top, around the middle of the table. */
const ROW = { middle: 389, bottom: 424, top: 8, strip: 54, betweenSuits: 10 };

/** A line for each suit at the sides. */
const LINE = { left: 4, right: 775, top: 166, height: 58, strip: 31, width: 245 };

interface Place {
  readonly x: number;
  readonly y: number;
}

/** Where the open cards of a seat lie, given by their suits. */
export const laidOut = (suits: readonly number[], seat: Seat): Place[] =>
  seat % 2 === 1 ? inRow(suits, seat === 1 ? ROW.bottom : ROW.top) : inLines(suits, seat === 4);

function inRow(suits: readonly number[], y: number): Place[] {
  const lefts = suits.map((_, i) => {
    const others = new Set(suits.slice(0, i + 1)).size - 1;
    return ROW.strip * i + ROW.betweenSuits * others;
  });
  const width = (lefts.at(-1) ?? 0) + PLAYER_CARD_WIDTH;
  return lefts.map((left) => ({ x: ROW.middle - width / 2 + left, y }));
}

/** A long suit lies closer. */
function inLines(suits: readonly number[], isRight: boolean): Place[] {
  return suits.map((suit, i) => {
    const others = suits.filter((other) => other === suit).length - 1;
    const strip = Math.min(LINE.strip, (LINE.width - PLAYER_CARD_WIDTH) / Math.max(1, others));
    const left = isRight ? LINE.right - PLAYER_CARD_WIDTH - strip * others : LINE.left;
    return { x: left + strip * (i - suits.indexOf(suit)), y: LINE.top + LINE.height * (4 - suit) };
  });
}
