import { ALL_TRUMPS, type Suit } from "../table.ts";
import { rankOf, suits, trump } from "./ranks.ts";
import type { Turn } from "./turn.ts";

type Holding = (turn: Turn, suit: Suit) => boolean;

/** The seat's highest card of the suit has that rank, and a higher one is in another hand. */
const beatenAt =
  (rank: number): Holding =>
  (turn, suit) =>
    rankOf(turn.highest(suit)) === rank && !turn.isTopLeft(turn.highest(suit));

/** A jack without the nine but with a low card, while nearly the whole suit is out. */
const loneJack: Holding = (turn, suit) =>
  rankOf(turn.highest(suit)) === trump.jack &&
  !turn.holds(10 * suit + trump.nine) &&
  rankOf(turn.lowest(suit)) < trump.ace &&
  turn.own(suit) < 5 &&
  turn.live(suit) > 6;

/** From which suits a low card is led, and from how many cards at least; the best first. */
const holdings: readonly (readonly [Holding, number])[] = [
  [beatenAt(trump.nine), 3],
  [beatenAt(trump.nine), 2],
  [beatenAt(trump.ace), 2],
  [loneJack, 3],
  [loneJack, 2],
  [beatenAt(trump.ten), 2],
];

/** The lowest, but the queen from a nine with queen and king. */
function cardToLead(turn: Turn, suit: Suit): number {
  const queen = 10 * suit + trump.queen;
  const king = 10 * suit + trump.king;
  const fromNine = rankOf(turn.highest(suit)) === trump.nine;
  return fromNine && turn.holds(queen) && turn.holds(king) ? queen : turn.lowest(suit);
}

/**
 * In all trumps, a low lead that drives out the higher cards of a suit in which the seat has a strong one
 * (izbivane: knocking out); 0 for none. The partner is asked to return the suit.
 */
export function CheckIzbivane(turn: Turn): number {
  if (turn.contract !== ALL_TRUMPS) return 0;
  for (const [isHeld, least] of holdings) {
    const suit = suits.find((each) => turn.own(each) >= least && isHeld(turn, each));
    if (!suit) continue;
    turn.knowledge.Piska[turn.seat][suit] = true;
    return cardToLead(turn, suit);
  }
  return 0;
}
