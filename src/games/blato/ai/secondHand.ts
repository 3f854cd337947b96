import { plainSuit } from "../cards.ts";
import { seatAfter } from "../table.ts";
import { Chistene } from "./Chistene.ts";
import type { Reason, Second } from "./second.ts";
import { mayBeRuffed, unruffed } from "./secondWithTrumps.ts";
import { withoutTrumps } from "./secondWithoutTrumps.ts";
import type { BlatoTable, HandView, SuitView } from "./suitViews.ts";

/** The card that the computer plays as the second of a trick, `lead` being the first one. */
export function secondCard(table: BlatoTable, hand: HandView, lead: number): number {
  const suit = hand.suits[plainSuit(lead) - 1];
  const { trumps } = hand;
  if (suit.own === 0) return ruffs(hand, suit) ? (trumps?.lowest ?? 0) : Chistene(hand);
  if (lead > suit.c0) return suit.lowest;
  if (hand.hasNone(seatAfter(hand.seat), suit.suit)) return beforeVoidSeat(hand, suit, lead);

  const second = look(table, hand, suit, lead);
  for (const reason of reasonsOf(hand, suit)) {
    const card = reason(second);
    if (card !== undefined) return card;
  }
  return suit.lowest;
}

function look(table: BlatoTable, { seat }: HandView, suit: SuitView, lead: number): Second {
  const known = table.SureCards.filter(({ card }) => plainSuit(card) === suit.suit);
  const has =
    (other: number) =>
    (low: number, high = Infinity): number =>
      known.filter(({ card, seat: holder }) => holder === other && card > low && card < high).length;
  return {
    suit,
    lead,
    isSeat2: seat === 2,
    leaderHas: has(table.KoiPuskaParvi),
    thirdHas: has(seatAfter(seat)),
  };
}

/** Nobody else can ruff the suit. */
const isSafe = ({ trumps }: HandView, suit: SuitView): boolean =>
  !trumps || suit === trumps || trumps.own === trumps.total;

function reasonsOf(hand: HandView, suit: SuitView): readonly Reason[] {
  if (!hand.trumps) return withoutTrumps;
  return isSafe(hand, suit) ? unruffed : mayBeRuffed;
}

/** The third seat has none of the suit: the lowest card that beats the led one is enough, or may be ruffed. */
function beforeVoidSeat(hand: HandView, suit: SuitView, lead: number): number {
  const card = suit.cards.findLast((own) => own > lead) ?? suit.lowest;
  const isWasted = !isSafe(hand, suit) && card === suit.c0 && suit.h0 === 0 && suit.out >= 2;
  return isWasted ? suit.lowest : card;
}

/** The seat can't follow, and ruffs unless the third seat would ruff higher. */
function ruffs({ hasNone, seat, trumps }: HandView, suit: SuitView): boolean {
  if (!trumps || suit === trumps || trumps.own === 0) return false;
  const third = seatAfter(seat);
  const isSafe = !hasNone(third, suit.suit) || hasNone(third, trumps.suit) || trumps.total === trumps.own;
  return isSafe && (seat === 2 || suit.total > 0);
}
