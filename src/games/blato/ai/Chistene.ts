import { keepScore } from "./keepScore.ts";
import type { HandView } from "./suitViews.ts";

/**
 * The card that the computer throws away when it can't follow suit (chistene: clearing): the lowest one of the suit
 * that is least worth keeping. 0 for an empty hand.
 */
export function Chistene(hand: HandView): number {
  const held = hand.suits.filter(({ own }) => own > 0);
  const scores = held.map((suit) => keepScore(suit, hand));
  return held[scores.indexOf(Math.min(...scores))]?.lowest ?? 0;
}
