import { RandNumber } from "../../../framework/chance.ts";
import { NO_TRUMPS } from "../table.ts";
import { PuskDrBMaxCard } from "./highDiscard.ts";
import { PuskDrBMinCard } from "./lowDiscard.ts";
import { second, suits, top } from "./ranks.ts";
import type { Rule, Turn } from "./turn.ts";

/** Following in no trumps and all trumps, where no suit can ruff another. */

export const masterOfLedSuit: Rule = (turn) => {
  const highest = turn.highest(turn.led);
  return highest > 0 && turn.isMaster(highest) ? highest : 0;
};

/** Without the led suit: a high card onto a trick that the partner should take, else a low one. */
export const discard: Rule = (turn) => {
  if (turn.own(turn.led) > 0) return 0;
  const isPartners = turn.place === 3 ? turn.isMaster(turn.lead) : turn.partnerWins;
  return isPartners ? PuskDrBMaxCard(turn) : PuskDrBMinCard(turn);
};

/**
 * Second to play, with the second-best card and one more, after the leader who bid the contract and still has the best:
 * it would fall to him later. In all trumps the seat does so only at times.
 */
export const saveSecondBest: Rule = (turn) => {
  const suit = 10 * turn.led;
  return turn.hasBid(turn.previous, turn.contract) &&
    turn.own(turn.led) === 2 &&
    (turn.contract === NO_TRUMPS || RandNumber(100) > 40) &&
    turn.holds(suit + second) &&
    turn.seatHolds(turn.previous, suit + top)
    ? suit + second
    : 0;
};

/** The seat has nothing but one suit, and no other hand has any of it. */
const onlySuitLeft: Rule = (turn) => {
  const suit = suits.find((each) => turn.own(each) === 8 - turn.hand) ?? 0;
  const elsewhere = turn.live(suit) - turn.own(suit);
  const isSecond = Math.floor(turn.previousCard / 10) === suit;
  return elsewhere === 0 || (elsewhere === 1 && isSecond) ? turn.highest(suit) : 0;
};

/** Before the last two tricks, from two cards of a suit that is nearly gone. */
export const lastPair: Rule = (turn) => {
  if (turn.hand !== 6 || turn.own(turn.led) > 0) return 0;
  return turn.highest(suits.find((suit) => turn.own(suit) === 2 && turn.live(suit) < 4) ?? 0);
};

/** Of two cards under the partner's master: the higher unless it will take a trick of its own. */
const oneOfTwo = (turn: Turn): number => {
  const higher = turn.highest(turn.led);
  const lower = turn.lowest(turn.led);
  return turn.nextBelow(higher) === lower || !turn.isTopLeft(higher) ? higher : lower;
};

/** Third to play under the partner's master card; `fromLength` tells what to give from three cards or more. */
export const underPartnersMaster =
  (fromLength: Rule): Rule =>
  (turn) => {
    if (!turn.isMaster(turn.lead)) return 0;
    const own = turn.own(turn.led);
    if (own === 0) return onlySuitLeft(turn) || lastPair(turn);
    return own === 2 ? oneOfTwo(turn) : own > 2 ? fromLength(turn) : 0;
  };
