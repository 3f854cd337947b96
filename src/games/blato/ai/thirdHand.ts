import { plainSuit } from "../cards.ts";
import { Chistene } from "./Chistene.ts";
import type { HandView, SuitView } from "./suitViews.ts";

/** The card that the computer plays as the last of a trick, whose other two are given. */
export function thirdCard(hand: HandView, lead: number, answer: number): number {
  const suit = hand.suits[plainSuit(lead) - 1];
  const { trumps } = hand;
  const isRuffed = trumps !== undefined && trumps !== suit && plainSuit(answer) === trumps.suit;
  if (suit.own === 0) return withoutSuit(hand, suit, isRuffed ? answer : 0);

  const best = plainSuit(answer) === suit.suit ? Math.max(lead, answer) : lead;
  if (isRuffed || best > suit.c0 || keepsMaster(hand, suit, best)) return suit.lowest;
  return suit.cards.findLast((card) => card > best) ?? suit.lowest;
}

/** It can ruff, too: with its lowest trump that takes the trick. Without one 0 leaves the choice open. */
function withoutSuit(hand: HandView, suit: SuitView, ruff: number): number {
  const { trumps } = hand;
  if (!trumps || suit === trumps || trumps.own === 0) return Chistene(hand);
  return trumps.cards.findLast((card) => card > ruff) ?? 0;
}

/** Only the master would win, and it is worth more later. */
function keepsMaster({ trumps }: HandView, suit: SuitView, best: number): boolean {
  const { c1, h0, h1, out, own } = suit;
  const isWorthIt = own >= 2 && h0 === 0 && c1 < best && out >= 3 && (out >= 6 || own >= 4);
  const isSideSuit = trumps !== undefined && suit !== trumps;
  return isWorthIt && (!isSideSuit || (trumps.out < trumps.own && h1 > 0));
}
