import { opponentsBest } from "./follow.ts";
import { discard, lastPair, masterOfLedSuit, saveSecondBest, underPartnersMaster } from "./followPlain.ts";
import { cashMasters, driveOut, firstMaster, updatePlan } from "./leadPlan.ts";
import { PuskIskanaKarta } from "./partnerSuit.ts";
import { side } from "./ranks.ts";
import { firstOf, lowestOfAll, type Rule, type Turn } from "./turn.ts";

const lowestOfLedSuit: Rule = (turn) => turn.lowest(turn.led);

const bestAgainstOpponents: Rule = (turn) =>
  !turn.partnerWins && turn.own(turn.led) > 1 ? masterOfLedSuit(turn) : 0;

/** From three cards or more the highest, unless the seat is to keep it: then one with its neighbour behind it. */
const pointsFromLength: Rule = (turn) => {
  const highest = turn.highest(turn.led);
  const isForPartner = turn.hasBid(turn.partner, 5) || (turn.led > 0 && turn.hasBid(turn.partner, turn.led));
  if (!turn.isTopLeft(highest) || isForPartner || turn.hand > 5) return highest;
  const suit = 10 * turn.led;
  return (
    [side.ten, side.king, side.queen, side.jack]
      .map((rank) => suit + rank)
      .find((card) => turn.holds(card) && turn.isBacked(card)) ?? 0
  );
};

const lead = firstOf(cashMasters, driveOut, firstMaster, PuskIskanaKarta, lowestOfAll);

const second = firstOf(bestAgainstOpponents, discard, saveSecondBest, lowestOfLedSuit, lowestOfAll);

const third = firstOf(
  bestAgainstOpponents,
  underPartnersMaster(pointsFromLength),
  discard,
  lowestOfLedSuit,
  lowestOfAll,
);

const oneOfTwoForPartner: Rule = (turn) => {
  if (!turn.partnerWins || turn.own(turn.led) !== 2) return 0;
  const highest = turn.highest(turn.led);
  return turn.isTopLeft(highest) ? turn.lowest(turn.led) : highest;
};

const lastPairForPartner: Rule = (turn) => (turn.partnerWins ? lastPair(turn) : 0);

/** The second-highest card when it takes the trick too and is not as good as the highest. */
const cheapestBest: Rule = (turn) => {
  const highest = bestAgainstOpponents(turn);
  if (highest === 0) return 0;
  const below = turn.cards[turn.cards.indexOf(highest) - 1];
  return below > opponentsBest(turn) && below < highest - 1 ? below : highest;
};

const fourth = firstOf(
  oneOfTwoForPartner,
  lastPairForPartner,
  cheapestBest,
  discard,
  lowestOfLedSuit,
  lowestOfAll,
);

const places = [lead, second, third, fourth];

/** The card that a seat plays in no trumps. */
export function IntelectBe(turn: Turn): number {
  if (turn.place === 1) updatePlan(turn);
  return places[turn.place - 1](turn);
}
