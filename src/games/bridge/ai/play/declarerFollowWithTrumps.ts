import { suitOf } from "../../cards.ts";
import { TRUMPS } from "../../table.ts";
import { Chistene } from "./discard.ts";
import { firstCard, firstOf, when } from "./rule.ts";
import type { DeclarerRule, DeclarerTurn } from "./declarer.ts";
import { isHighWorthIt, isInDanger, overDiscard, overPartner, overSecond } from "./declarerThird.ts";
import { isVoid, lowestOfLed, lowestTrump, partnerWins, ruffOpponents, takeCheaply } from "./turn.ts";

/** How declarer and dummy follow in a suit contract. */

const isTrumpLed = ({ lead }: DeclarerTurn) => suitOf(lead) === TRUMPS;
const isSuitLed = (turn: DeclarerTurn) => !isTrumpLed(turn);

/** The partner, who plays last, has the best card of the suit. */
const hasPartnerMaster = ({ led, lead }: DeclarerTurn) => led.OverPartner1 === 0 && led.PartnerHigh1 > lead;

/** The partner can ruff as well, and has no more trumps than the seat. */
const canPartnerRuff = ({ led, trumps }: DeclarerTurn) =>
  led.PartnerCount === 0 && trumps.PartnerCount > 0 && trumps.PartnerCount <= trumps.OwnCount;

const ruffSecond = when(
  (turn: DeclarerTurn) => !hasPartnerMaster(turn) && !canPartnerRuff(turn),
  lowestTrump,
);

/** The partner will take or ruff: a card that one opposing card can beat, or else two. */
const forceOutHigh: DeclarerRule = (turn) => {
  const { led, lead } = turn;
  const canPartnerTake = hasPartnerMaster(turn) || (isSuitLed(turn) && led.PartnerCount === 0);
  if (!canPartnerTake) return 0;
  const higher = [led.OwnHigh1, led.OwnHigh2, led.OwnHigh3].filter((card) => card > lead);
  return firstCard([1, 2], (count) => higher.find((card) => led.over(card) === count) ?? 0);
};

/** The side has the suit's tricks even when it is split badly. */
const isSolid = ({ led }: DeclarerTurn) => led.SideWinners >= led.SuitLeft - Math.floor(led.together / 2);

const takeWithMaster: DeclarerRule = (turn) => {
  const { led, lead, isMade } = turn;
  if (led.OverPartner1 === 0 || led.OverOwn1 > 0 || led.OwnHigh1 < lead) return 0;
  const isShort = isSuitLed(turn) && Math.min(led.PartnerCount, led.OwnCount) <= 2;
  return isMade || isSolid(turn) || led.OverPartner1 > 1 || isShort ? led.OwnHigh1 : 0;
};

const playSecond = firstOf(when(isVoid, ruffSecond, Chistene), forceOutHigh, takeWithMaster, lowestOfLed);

/** A discard of a higher suit counts as a better card, too. */
const ruffThird: DeclarerRule = ({ led, trumps, lead, second }) =>
  led.over(lead) > 0 || second > lead ? trumps.lowestAbove(second) : 0;

const takeTrumps: DeclarerRule = (turn) => {
  const isStrong = turn.isMade || isSolid(turn);
  return isStrong && (isHighWorthIt(turn) || turn.led.OverOwn1 === 0) ? turn.led.OwnHigh1 : 0;
};

const takeSuit: DeclarerRule = (turn) => {
  const isStrong = turn.isMade || isSolid(turn) || turn.led.PartnerCount === 0;
  return isStrong && isHighWorthIt(turn) ? turn.led.OwnHigh1 : 0;
};

const playThird = firstOf(
  when(isVoid, ruffThird, Chistene),
  when(
    isInDanger,
    when(isTrumpLed, takeTrumps),
    when(isSuitLed, takeSuit),
    overDiscard,
    overSecond,
    overPartner,
  ),
  lowestOfLed,
);

const takeTrumpTrick: DeclarerRule = (turn) => {
  const { led, lead, third } = turn;
  const toBeat = Math.max(lead, third);
  const isWorthIt =
    led.OwnHigh2 > toBeat || led.OverOwn1 > 0 || led.PartnerHigh1 === 0 || led.OpposingCount <= 2;
  return !partnerWins(turn) && isWorthIt ? takeCheaply(turn) : 0;
};

/** The partner's card doesn't count where the third is above the lead. */
const takeSuitTrick: DeclarerRule = ({ led, lead, second, third }) => {
  const isThirdBetter = third > lead && suitOf(third) === suitOf(lead);
  const isOpen = suitOf(second) !== suitOf(lead) || lead > second || isThirdBetter;
  if (suitOf(second) === TRUMPS || !isOpen) return 0;
  return led.lowestAbove(isThirdBetter || suitOf(third) === TRUMPS ? third : lead);
};

const playFourth = firstOf(
  when(isVoid, ruffOpponents, Chistene),
  when(isTrumpLed, takeTrumpTrick),
  when(isSuitLed, takeSuitTrick),
  lowestOfLed,
);

export const declarerFollowWithTrumps: readonly DeclarerRule[] = [playSecond, playThird, playFourth];
