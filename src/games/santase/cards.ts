import { firstSlot, HAND, handOf, type Suit } from "./table.ts";

/**
 * A card has two codes. While it is dealt it is 10 × suit + 1 to 6 for 9, 10, jack, queen, king, ace. During play a
 * higher code is a stronger card of its suit: 10 × suit + its strength, and 100 + its strength for trumps.
 */

/** The faces from the weakest to the strongest, by their places in the first code. */
const order = [1, 3, 4, 5, 2, 6];

const suitOf = (code: number): Suit => Math.floor(code / 10) as Suit;

/** The code that a card has during play, 0 for no card. */
function ReturnSortCards(code: number, trumps: number): number {
  const strength = order.indexOf(code % 10) + 1;
  if (code === 0 || strength === 0) return 0;
  return (suitOf(code) === trumps ? 100 : 10 * suitOf(code)) + strength;
}

/** The card's picture, 100 × suit + 9 to 14 (the ace); before play there are no trumps. */
export function faceOf(code: number, trumps: number): number {
  if (trumps === 0) return 100 * suitOf(code) + (code % 10) + 8;
  const suit = code > 100 ? trumps : suitOf(code);
  return 100 * suit + order[(code % 10) - 1] + 8;
}

/** The slots with these cards as a seat's hand, in order and with its empty places behind them. */
export function withHand(k: readonly number[], seat: number, cards: readonly number[]): number[] {
  const sorted = [...cards].sort((a, b) => a - b);
  const hand = Array.from({ length: HAND }, (_, i) => sorted[i] ?? 0);
  return [...k.slice(0, firstSlot(seat)), ...hand, ...k.slice(firstSlot(seat) + HAND)];
}

/** The slots in the codes of play, both hands in order. */
export function SortCards(cards: readonly number[], trumps: number): readonly number[] {
  const k = cards.map((code) => ReturnSortCards(code, trumps));
  return withHand(withHand(k, 1, handOf({ k }, 1)), 2, handOf({ k }, 2));
}

/** A played card for the deal's log. */
export const AddToDetails = ({ Naddavane }: { Naddavane: number }, code: number): number =>
  code > 100 ? code - 100 + 10 * Naddavane : code;
