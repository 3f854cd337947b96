import { CARD_WIDTH, PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { at, type CPoint } from "../../framework/geometry.ts";
import { OPEN_TRUMP } from "./table.ts";

/** Where everything lies on the table surface. Lists by seat leave out place 0. */

/** A hand's places from its first card on. */
const hand = (x: number, y: number, dx: number): CPoint[] =>
  Array.from({ length: 6 }, (_, i) => at(x + dx * i, y));

/** The talon: the cards are dealt and drawn from here. */
const deck = at(66, 200);

/** The place of a seat's card in the trick. */
export const trickSlot = (seat: number): number => 32 + seat;

const CardsPos = [deck, ...hand(222, 418, 58), ...hand(512, 22, -58), ...Array<CPoint>(11).fill(deck)];
CardsPos[OPEN_TRUMP] = at(127, 200);
for (let slot = OPEN_TRUMP + 1; slot < 33; slot++) CardsPos[slot] = deck;
CardsPos[trickSlot(1)] = at(360, 270);
CardsPos[trickSlot(2)] = at(360, 170);

export const layout = {
  CardsPos,
  NamePos: [at(0, 0), at(360, 388), at(360, 136)],
  StrelkaPos: [at(0, 0), at(550, 350), at(220, 130), at(220, 130)],
  PosNaddavane: [at(0, 0), at(330, 368), at(330, 112)],
};

/** Where a marriage is announced, by its seat, and what can be done with the talon. */
export const marriageLabels = [at(0, 0), at(330, 354), at(330, 98)];
export const talonLabel = at(150, 168);

/** The user's cards are larger than the places of his hand, and lie around its middle. */
const STEP = PLAYER_CARD_WIDTH - CARD_WIDTH;
export const ownCardX = (slot: number, x: number): number => x - (4.5 - slot) * STEP;
