import { PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { at, type CPoint, CRect } from "../../framework/geometry.ts";
import { TALON } from "./table.ts";

/** Where everything lies on the table surface. Lists by seat leave out place 0. */

/** A row of places from its first card on. */
const row = (count: number, x: number, y: number, dx: number, dy: number): CPoint[] =>
  Array.from({ length: count }, (_, i) => at(x + dx * i, y + dy * i));

/** The place of a seat's card in the trick follows those of hands and talon. */
export const trickSlot = (seat: number): number => 52 + seat;

const deck = at(181, 179);

export const layout = {
  CardsPos: [
    deck,
    ...row(16, 59, 418, 36, 0),
    ...row(16, 710, 370, 0, -20),
    ...row(16, 45, 22, 33, 0),
    ...row(4, 20, 140, 25, 0),
    at(335, 270),
    at(410, 219),
    at(335, 170),
  ],
  NamePos: [at(0, 0), at(366, 388), at(585, 255), at(362, 138)],
  StrelkaPos: [at(0, 0), at(550, 350), at(650, 280), at(480, 130)],
  /** Of the chosen game, clear of what the seat has to make and draws. */
  PosNaddavane: [at(0, 0), at(340, 350), at(590, 199), at(340, 110)],
  /** So far from the user's hand that a finger on its last card doesn't pause. */
  pause_rect: new CRect(705, 484, 729, 504),
};

/** Where each seat's tricks end, its score in this deal and the cards that it draws or gives. */
export const PosTricks = [at(0, 0), at(318, 385), at(700, 222), at(318, 135)];

/** The open talon lies in the middle, large enough for a finger, over the button that ends the swap with it. */
const OPEN_TALON = { x: 180, y: 192, step: PLAYER_CARD_WIDTH + 8 };
export const START_BUTTON = { x: 323, y: 334, width: 102, height: 44 };

export const openTalonPlace = (slot: number): CPoint =>
  at(OPEN_TALON.x + (slot - TALON) * OPEN_TALON.step, OPEN_TALON.y);

/** The user's hand moves together as it gets shorter, and its cards show more of themselves. */
const LEFT = 59;
const RIGHT = 599;
const WIDEST = PLAYER_CARD_WIDTH - 24;

export function ownCardX(place: number, count: number): number {
  const step = Math.min(WIDEST, (RIGHT - LEFT) / Math.max(1, count - 1));
  return (LEFT + RIGHT) / 2 + (place - (count + 1) / 2) * step;
}
