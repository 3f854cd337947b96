import { beatOrLowest } from "./follow.ts";
import { fourthInAllTrumps } from "./allTrumpsFourth.ts";
import { discard, masterOfLedSuit, saveSecondBest, underPartnersMaster } from "./followPlain.ts";
import { cashMasters, driveOut, returnPartnersSuit, updatePlan } from "./leadPlan.ts";
import { PuskDrBMinCard } from "./lowDiscard.ts";
import { PuskIskanaKarta } from "./partnerSuit.ts";
import { trump } from "./ranks.ts";
import { firstOf, lowestOfAll, type Rule, type Turn } from "./turn.ts";

const lead = firstOf(cashMasters, returnPartnersSuit, driveOut, PuskIskanaKarta, PuskDrBMinCard, lowestOfAll);

const masterFromLength: Rule = (turn) => (turn.own(turn.led) > 1 ? masterOfLedSuit(turn) : 0);

const second = firstOf(masterFromLength, discard, saveSecondBest, beatOrLowest, lowestOfAll);

/** With queen and king of the suit, the king. */
const kingOfPair: Rule = (turn) => {
  const king = 10 * turn.led + trump.king;
  return turn.holds(king) && turn.holds(king - 1) ? king : 0;
};

const third = firstOf(masterOfLedSuit, underPartnersMaster(kingOfPair), discard, beatOrLowest, lowestOfAll);

const places = [lead, second, third, fourthInAllTrumps];

/** The card that a seat plays in all trumps. */
export function IntelectVs(turn: Turn): number {
  if (turn.place === 1) updatePlan(turn);
  return places[turn.place - 1](turn);
}
