import { plainSuit } from "../cards.ts";
import { seatAfter } from "../table.ts";
import { Chistene } from "./Chistene.ts";
import { mayBeRuffed, type Second, unruffed } from "./secondReasons.ts";
import type { BlatoTable, HandView, SuitView } from "./suitViews.ts";

/** The card that the computer plays as the second of a trick, `lead` being the first one. */
export function secondCard(table: BlatoTable, hand: HandView, lead: number): number {
  const suit = hand.suits[plainSuit(lead) - 1];
  if (suit.own === 0) return ruff(hand, suit) ?? Chistene(hand);
  if (lead > suit.c0) return suit.lowest;

  const { hasNone, seat, trumps } = hand;
  const third = seatAfter(seat);
  const isSafe = !trumps || suit === trumps || trumps.own === trumps.total;
  if (hasNone(third, suit.suit)) return beforeVoidSeat(suit, lead, isSafe);

  const second: Second = {
    suit,
    lead,
    isLong: suit.out >= 3 && suit.own >= (trumps ? suit.out / 2 + 1 : 2 * suit.out + 2),
    isBold: seat === 2 || !isSafe,
    leaderHas: knownCards(table, table.KoiPuskaParvi, suit),
    thirdHas: knownCards(table, third, suit),
  };
  for (const reason of isSafe ? unruffed : mayBeRuffed) {
    const card = reason(second);
    if (card !== undefined) return card;
  }
  return suit.lowest;
}

const knownCards =
  ({ SureCards }: BlatoTable, holder: number, { suit }: SuitView) =>
  (low: number, high = 100 * (suit + 1)): number =>
    SureCards.filter(({ card, seat }) => seat === holder && card > low && card < high).length;

/** The seat can't follow. It ruffs unless the next one would ruff higher; seat 3 only while somebody has the suit. */
function ruff({ hasNone, seat, trumps }: HandView, suit: SuitView): number | undefined {
  if (!trumps || suit === trumps || trumps.own === 0) return undefined;
  const third = seatAfter(seat);
  const isLast = !hasNone(third, suit.suit) || hasNone(third, trumps.suit) || trumps.total === trumps.own;
  return isLast && (seat === 2 || suit.total > 0) ? trumps.lowest : undefined;
}

/** The third seat has none of the suit: the lowest card that beats the led one is enough, or may be ruffed. */
function beforeVoidSeat({ c0, cards, h0, lowest, out }: SuitView, lead: number, isSafe: boolean): number {
  const card = cards.findLast((own) => own > lead) ?? lowest;
  const isWasted = !isSafe && card === c0 && h0 === 0 && out >= 2;
  return isWasted ? lowest : card;
}
