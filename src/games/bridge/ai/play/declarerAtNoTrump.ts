import { HAND } from "../../table.ts";
import { developAny, towardsBrokenTenace, towardsTenace } from "./develop.ts";
import { Chistene } from "./discard.ts";
import { firstOf, when } from "./rule.ts";
import { inSuits, type DeclarerRule, type DeclarerSuit, type DeclarerTurn } from "./declarer.ts";
import { isHighWorthIt, isInDanger, overDiscard, overPartner, overSecond } from "./declarerThird.ts";
import { firstInHand, isVoid, lowestOfLed, partnerWins, takeCheaply } from "./turn.ts";
import { isHighFree, toPartnersWinner } from "./winners.ts";

/** How declarer and dummy play at no trump. */

const cashOwn = (suit: DeclarerSuit): number =>
  suit.OwnWinners > 0 && (isHighFree(suit) || suit.OwnWinners > suit.OpposingCount) ? suit.OwnHigh1 : 0;

const CashStep = (suit: DeclarerSuit): number => cashOwn(suit) || toPartnersWinner(suit);

const cashOut = firstOf(inSuits(cashOwn), inSuits(toPartnersWinner));

/** The sure tricks are enough for the contract, or are all that is left. */
const isCashTime = ({ SideWinnerTotal, isMade, table }: DeclarerTurn) =>
  SideWinnerTotal > 0 && (isMade || SideWinnerTotal >= HAND - table.hand);

/** The winners draw most of the opponents' cards. */
const runSuit = inSuits((suit) => (suit.SideWinners > suit.halfOpposing ? CashStep(suit) : 0));

const runLongSuit = inSuits((suit) =>
  suit.SideWinners === suit.halfOpposing && suit.longer > Math.floor(suit.together / 2) ? CashStep(suit) : 0,
);

const develop = firstOf(runSuit, towardsTenace, runLongSuit, towardsBrokenTenace, developAny);

const cashOrDevelop: DeclarerRule = (turn) => (isCashTime(turn) ? cashOut(turn) : develop(turn));

const playFirst = firstOf(cashOrDevelop, firstInHand);

const takeWithMaster: DeclarerRule = ({ led, SideWinnerTotal, table }) =>
  led.OverPartner1 > 0 &&
  led.OverOwn1 === 0 &&
  (SideWinnerTotal > table.level + 6 || led.SideWinners > led.halfOpposing)
    ? led.OwnHigh1
    : 0;

/** The partner has one of the two best cards: a card goes that the opponents can beat. */
const coverBeforePartner: DeclarerRule = ({ led, lead }) =>
  led.OverPartner1 <= 1
    ? ([led.OwnHigh1, led.OwnHigh2, led.OwnHigh3].find((card) => card > lead && led.over(card) > 0) ?? 0)
    : 0;

const takeBeforeWeakPartner: DeclarerRule = ({ led, seat, table }) => {
  if (led.OverPartner1 < 2 || (led.OverPartner1 === 2 && seat === table.Mor)) return 0;
  if (led.OverOwn1 === 0) return led.OwnHigh1;
  return led.OverOwn2 === 1 && led.OverOwn3 === 1 ? led.OwnHigh2 : 0;
};

const playSecond = firstOf(
  when(isVoid, Chistene),
  when(({ led, lead }) => led.OwnHigh1 > lead, takeWithMaster, coverBeforePartner, takeBeforeWeakPartner),
  lowestOfLed,
);

const takeWhenStrong: DeclarerRule = (turn) =>
  (turn.isMade || turn.led.SideWinners > turn.led.halfOpposing) && isHighWorthIt(turn)
    ? turn.led.OwnHigh1
    : 0;

const playThird = firstOf(
  when(isVoid, Chistene),
  when(isInDanger, takeWhenStrong, overDiscard, overSecond, overPartner),
  lowestOfLed,
);

const playFourth = firstOf(
  when(isVoid, Chistene),
  when((turn) => !partnerWins(turn), takeCheaply),
  lowestOfLed,
);

export const declarerAtNoTrump: readonly DeclarerRule[] = [playFirst, playSecond, playThird, playFourth];
