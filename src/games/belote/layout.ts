import { CARD_WIDTH, PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { at, type CPoint } from "../../framework/geometry.ts";

/** Where everything lies on the table surface. Lists by seat leave out place 0. */

/** A hand's places from its first card on. */
const hand = (x: number, y: number, dx: number, dy: number): CPoint[] =>
  Array.from({ length: 8 }, (_, i) => at(x + dx * i, y + dy * i));

/** The cards are dealt from here, whoever starts. */
const deck = at(230, 180);

/** The place of a seat's card in the trick follows those of the hands. */
export const trickSlot = (seat: number): number => 32 + seat;

export const layout = {
  CardsPos: [
    deck,
    ...hand(167, 418, 57, 0),
    ...hand(710, 275, 0, -25),
    ...hand(505, 22, -40, 0),
    ...hand(22, 100, 0, 25),
    at(360, 270),
    at(435, 220),
    at(360, 170),
    at(285, 220),
  ],
  NamePos: [at(0, 0), at(360, 388), at(608, 259), at(360, 138), at(110, 259)],
  StrelkaPos: [at(0, 0), at(550, 350), at(650, 280), at(220, 130), at(110, 150)],
  /** Of a seat's last bid. */
  PosNaddavane: [at(0, 0), at(340, 350), at(590, 230), at(340, 110), at(130, 230)],
} as const;

/** Where a belote is announced. */
export const PosBelot = [at(0, 0), at(330, 360), at(540, 230), at(330, 110), at(90, 230)];

/** Where a seat's declarations are announced. */
export const PosTerci = [at(0, 0), at(389, 363), at(598, 230), at(389, 110), at(148, 230)];

/** The user's cards are larger than the places of his hand, and share the difference. */
const OWN_STEP = (PLAYER_CARD_WIDTH - CARD_WIDTH) / 8;

export const ownCardX = (slot: number, x: number): number => x - (8 - slot) * OWN_STEP;
