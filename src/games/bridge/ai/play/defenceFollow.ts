import { suitOf } from "../../cards.ts";
import { beats } from "../../rules.ts";
import { NO_TRUMP, TRUMPS } from "../../table.ts";
import type { DefenceRule, DefenceTurn } from "./defence.ts";
import { Chistene } from "./discard.ts";
import { firstOf, when } from "./rule.ts";
import { isVoid, lowestOfLed, lowestTrump, partnerWins, ruffOpponents, takeCheaply } from "./turn.ts";

/** How defenders follow, in every contract. At no trump nobody holds trumps, so the rules for them find no card. */

/** Above what the dummy, third and without the suit, can ruff with. */
const ruffAboveDummy: DefenceRule = ({ led, trumps, DummyOnRight }) =>
  !DummyOnRight && led.DummyHigh1 === 0 ? trumps.lowestAbove(trumps.DummyHigh1) : 0;

/** Above the lead, and above the best or the second best card that the hidden hands have. */
const overDummysLead: DefenceRule = ({ led, lead, DummyOnRight }) =>
  DummyOnRight ? led.lowestAbove(lead, led.HiddenHigh1) || led.lowestAbove(lead, led.HiddenHigh2) : 0;

const overDeclarersLead: DefenceRule = ({ led, lead, DummyOnRight }) =>
  DummyOnRight ? 0 : led.lowestAbove(lead);

const playSecond = firstOf(
  when(isVoid, ruffAboveDummy, lowestTrump, Chistene),
  overDummysLead,
  overDeclarersLead,
  lowestOfLed,
);

const ruffBeforeDeclarer: DefenceRule = ({ led, trumps, lead, second, DummyOnRight }) =>
  DummyOnRight && led.HiddenHigh1 > lead ? trumps.lowestAbove(second) : 0;

const ruffBeforeDummy: DefenceRule = ({ led, trumps, lead, second, DummyOnRight }) => {
  if (DummyOnRight) return 0;
  const isBeaten = beats(second, lead);
  const aboveDummy = led.DummyHigh1 === 0 ? trumps.lowestAbove(second, trumps.DummyHigh1) : 0;
  return aboveDummy || (isBeaten || led.DummyHigh1 > lead ? trumps.lowestAbove(second) : 0);
};

/** The dummy has played: its card is beaten with the second best if that does as well against the hidden hands. */
const overDummy: DefenceRule = ({ led, lead, second, DummyOnRight }) => {
  if (!DummyOnRight || !beats(second, lead)) return 0;
  const { OwnHigh1, OwnHigh2, hiddenOver } = led;
  if (OwnHigh2 > second && hiddenOver(OwnHigh2) === hiddenOver(OwnHigh1)) return OwnHigh2;
  return OwnHigh1 > second ? OwnHigh1 : 0;
};

/** The declarer, last, has fewer cards above the seat's best than above the lead. */
const raiseLead: DefenceRule = ({ led, lead, DummyOnRight }) =>
  DummyOnRight && led.hiddenOver(led.OwnHigh1) < led.hiddenOver(lead) ? led.OwnHigh1 : 0;

/** The dummy plays last. */
const overDeclarer: DefenceRule = ({ led, lead, second, DummyOnRight }) =>
  !DummyOnRight && beats(second, lead) ? led.lowestAbove(second, led.DummyCover) : 0;

const aboveDummysCover: DefenceRule = ({ led, lead, DummyOnRight }) =>
  !DummyOnRight && led.DummyCover > lead ? led.lowestAbove(lead, led.DummyCover) : 0;

const playThird = firstOf(
  when(isVoid, ruffBeforeDeclarer, ruffBeforeDummy, Chistene),
  when(
    ({ lead, second }) => suitOf(lead) === TRUMPS || suitOf(second) !== TRUMPS,
    overDummy,
    raiseLead,
    overDeclarer,
    aboveDummysCover,
  ),
  lowestOfLed,
);

/** In a side suit of a suit contract a discard of the partner's from a higher suit counts as the better card. */
const isPartnerBeaten = (turn: DefenceTurn): boolean => {
  const { table, lead, second, third } = turn;
  const led = suitOf(lead);
  if (table.LastSays[2] === NO_TRUMP || led === TRUMPS) return !partnerWins(turn);
  return (suitOf(second) === led && second < lead) || (suitOf(third) === led && second < third);
};

const playFourth = firstOf(
  when(isVoid, ruffOpponents, Chistene),
  when(isPartnerBeaten, takeCheaply),
  lowestOfLed,
);

export const defenceFollow: readonly DefenceRule[] = [playSecond, playThird, playFourth];
