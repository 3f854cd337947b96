import { CARD_HEIGHT, CARD_WIDTH, PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../AppConstants.ts";
import type { CPoint } from "../geometry.ts";

/** A card on the table surface, where it lies or where it is flying to. */
export interface ShownCard {
  /** 100 × suit + 2 to 14. No other card has it, so each can be followed from the deck to the end of its trick. */
  readonly face: number;
  readonly x: number;
  readonly y: number;
  readonly isOpen: boolean;
  /** The cards of the own hand and of the trick are larger. */
  readonly isLarge: boolean;
  /** It vanishes on its way there. */
  readonly isGone: boolean;
  /** Higher ones cover the others. */
  readonly height: number;
}

/** Each layer of cards covers the one before. */
const layers = { deck: 0, hands: 60, trick: 120, collected: 130 };

/** A card of the pile, with so many under it. */
export const inPile = (face: number, deck: CPoint, under: number): ShownCard => ({
  face,
  x: deck.x - 0.25 * under,
  y: deck.y - 0.5 * under,
  isOpen: false,
  isLarge: false,
  isGone: false,
  height: layers.deck + under,
});

export const inHand = (
  face: number,
  { x, y }: { x: number; y: number },
  { slot, isOpen, isLarge }: { slot: number; isOpen: boolean; isLarge: boolean },
): ShownCard => ({ face, x, y, isOpen, isLarge, isGone: false, height: layers.hands + slot });

/** A large card lies around the place of a small one; the upper seat's would cover the name above it. */
export const inTrick = (face: number, { x, y }: CPoint, place: number, isUpper: boolean): ShownCard => ({
  face,
  x: x - (PLAYER_CARD_WIDTH - CARD_WIDTH) / 2,
  y: isUpper ? y : y - (PLAYER_CARD_HEIGHT - CARD_HEIGHT) / 2,
  isOpen: true,
  isLarge: true,
  isGone: false,
  height: layers.trick + place,
});

/** A card of the last trick on its way to the seat that has taken it. */
export const collected = (face: number, { x, y }: CPoint, place: number): ShownCard => ({
  face,
  x,
  y,
  isOpen: true,
  isLarge: false,
  isGone: true,
  height: layers.collected + place,
});
