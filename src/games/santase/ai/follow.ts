import { CheckCard, CheckTeste } from "../hands.ts";
import { GetCardPoint, partnerOf, suitOf, TRUMPS } from "../rules.ts";
import { ENOUGH } from "../scoring.ts";
import { handOf, OPEN_TRUMP, otherSeat } from "../table.ts";
import type { Rule, Turn } from "./turn.ts";

/** How the computer answers a card. */

/** Trumps. */
const [NINE, JACK, QUEEN, KING, TEN, ACE] = [101, 102, 103, 104, 105, 106];

/** Its highest card of the suit led, if that takes the trick; else 0. */
function taker(turn: Turn): number {
  const card = turn.highest(suitOf(turn.led));
  return card > turn.led ? card : 0;
}

/** The trick, this card and the marriage are enough to win the deal. */
const wins = (turn: Turn, ...cards: readonly number[]): boolean =>
  [turn.led, ...cards].reduce((sum, card) => sum + GetCardPoint(card), turn.points + turn.meld) > ENOUGH;

const winWithTrump: Rule = (turn) => (turn.highTrump > 0 && wins(turn, turn.highTrump) ? turn.highTrump : 0);

const winInSuit: Rule = (turn) => (wins(turn, taker(turn)) ? taker(turn) : 0);

/** With the next trick, which the master trump takes. */
const winWithTwoTricks: Rule = (turn) =>
  taker(turn) > 0 && turn.isMaster(turn.highTrump) && wins(turn, taker(turn), turn.highTrump)
    ? turn.highTrump
    : 0;

/** In clubs even tens and aces are taken in their suit. */
const takeClubs: Rule = (turn) => {
  const card = taker(turn);
  if (suitOf(turn.led) !== 1 || card === 0) return 0;
  if (partnerOf(card) === 0) return card;
  if (turn.led === 11 && turn.holds(12)) return 12;
  return turn.isSingle(card) ? card : 0;
};

/** From here on the trump queen, once led from her marriage, wins the deal. */
const MARRIAGE_WINS = 23;

/** Tens and aces are worth a trump: the nine if it will do no more, or else one without a marriage. */
const trumpHighCard: Rule = (turn) => {
  const { highTrump, holds, isInPlay, isSingle, led, points, table } = turn;
  if (GetCardPoint(led) < 10) return 0;
  const won = points + GetCardPoint(led);
  const later = won + (turn.isMaster(highTrump) ? GetCardPoint(highTrump) : 0);
  const isNineFree =
    table.k[OPEN_TRUMP] === JACK || won > ENOUGH || (holds(QUEEN) && isInPlay(KING) && later > MARRIAGE_WINS);
  if (isNineFree && holds(NINE)) return NINE;
  return [JACK, ACE, TEN].find(holds) ?? [KING, QUEEN].find((card) => holds(card) && isSingle(card)) ?? 0;
};

const discardLoser: Rule = (turn) => (taker(turn) === 0 ? turn.discard : 0);

/** It takes the trick unless that spoils a marriage. */
const takeInSuit: Rule = (turn) => {
  const card = taker(turn);
  const partner = partnerOf(card);
  if (card === 0 || partner === 0) return card;
  if (turn.isSingle(card)) return card;
  if (turn.led % 10 === 1 && turn.holds(turn.led + 1)) return turn.led + 1;
  const isLost = CheckCard(turn.table, partner, otherSeat(turn.seat));
  return isLost || spoilsMore(turn) ? card : 0;
};

/** The discard would cost another marriage. */
function spoilsMore({ discard, holds, led, table }: Turn): boolean {
  const partner = partnerOf(discard);
  return partner > 0 && suitOf(discard) !== suitOf(led) && (holds(partner) || CheckTeste(table, partner));
}

export const followOpen: readonly Rule[] = [
  winWithTrump,
  winInSuit,
  winWithTwoTricks,
  takeClubs,
  trumpHighCard,
  discardLoser,
  takeInSuit,
];

/** The highest trump when it wins the deal, and mostly when it is one of two that would both fall; else the lowest. */
const ruff: Rule = (turn) => {
  const { highTrump, led, lowTrump, points } = turn;
  if (turn.count(suitOf(led)) > 0) return 0;
  const isEnough = points + GetCardPoint(highTrump) + GetCardPoint(led) > ENOUGH;
  const isLosing = suitOf(led) !== 4 && turn.count(TRUMPS) === 2 && !turn.isMaster(highTrump);
  return (isEnough || isLosing ? highTrump : lowTrump) || handOf(turn.table, turn.seat)[0];
};

const followLow: Rule = (turn) => turn.lowest(suitOf(turn.led));

export const followClosed: readonly Rule[] = [ruff, taker, followLow];

/** The lowest trump, unless only a higher one takes the trick or has to be feared for. */
const answerTrump: Rule = (turn) => {
  const { highTrump, led, lowTrump } = turn;
  const takesAnyway = turn.isMaster(highTrump) && lowTrump > led;
  return takesAnyway || highTrump < led ? lowTrump : highTrump;
};

export const followTrumpClosed: readonly Rule[] = [answerTrump];
