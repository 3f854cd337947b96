import { PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { CPoint } from "../../framework/geometry.ts";
import { HAND } from "./table.ts";

/** Where everything lies on the table surface. Lists by seat leave out place 0; seat 2 sits on the left. */

const at = (x: number, y: number): CPoint => new CPoint(x, y);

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
  /** By the arrow's direction: down, right, up, left. */
  StrelkaPos: [at(0, 0), at(310, 384), at(538, 250), at(310, 138), at(236, 250)],
  /** Of a seat's last call. */
  PosNaddavane: [at(0, 0), at(335, 370), at(85, 250), at(335, 110), at(600, 250)],
} as const;

/** The middle of the surface's width, on which rows of cards are centred. */
const MIDDLE = 389;

/** What is seen of a large card under the next one, and the room between two suits. */
const STRIP = 54;
const BETWEEN_SUITS = 10;

/** The left edges of large cards in a row, with so many changes of suit before each. */
export function inRow(changes: readonly number[]): number[] {
  const places = changes.map((count, i) => STRIP * i + BETWEEN_SUITS * count);
  const width = (places.at(-1) ?? 0) + PLAYER_CARD_WIDTH;
  return places.map((x) => x + MIDDLE - width / 2);
}

/** The lines of the dummy's suits at the side of the table. */
const LINE = { top: 166, height: 58, step: 31, width: 245, left: 4, right: 775 };

/** Where a card of a suit lies in the lines of a seat at the side: so many cards has the suit. */
export function inLine(
  line: number,
  place: number,
  cards: number,
  isRight: boolean,
): { x: number; y: number } {
  const step = Math.min(LINE.step, (LINE.width - PLAYER_CARD_WIDTH) / Math.max(1, cards - 1));
  const left = isRight ? LINE.right - PLAYER_CARD_WIDTH - step * (cards - 1) : LINE.left;
  return { x: left + step * place, y: LINE.top + LINE.height * line };
}
