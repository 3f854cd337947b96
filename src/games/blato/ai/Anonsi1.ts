import { plainSuit, rankOf } from "../cards.ts";
import type { MatchType } from "../scoring.ts";
import { type Choice, choices, handOf, NO_TRUMPS, PASS, type Seat, suits } from "../table.ts";

/** What the choice of a game rests on: the hands in their first codes, and the match so far. */
export interface ChoiceTable {
  readonly k: readonly number[];
  /** The games that each seat has chosen in this match. */
  readonly Obiavi: readonly (readonly boolean[])[];
  readonly type: MatchType;
  /** What each seat made too many or too few in the last deal. */
  readonly LastResult: readonly number[];
}

/** What a suit of so many cards is worth as trumps. */
const lengths = [0, 0, 0, 0, 10, 60, 110, 180, 280];
const LONGEST = 400;

/** What a high card counts in its suit and without trumps, and with how many cards it stops the suit. */
const honours: Readonly<Record<number, { suit: number; noTrumps: number; stopsWith: number }>> = {
  14: { suit: 50, noTrumps: 60, stopsWith: 1 },
  13: { suit: 35, noTrumps: 35, stopsWith: 2 },
  12: { suit: 20, noTrumps: 20, stopsWith: 3 },
  11: { suit: 10, noTrumps: 10, stopsWith: 4 },
  10: { suit: 5, noTrumps: 5, stopsWith: Infinity },
};

/** A short suit is better ruffed than played: what it costs itself, gives the others, and costs no trumps. */
const shortSuits: Readonly<Record<number, { own: number; others: number; noTrumps: number }>> = {
  1: { own: 120, others: 80, noTrumps: 60 },
  2: { own: 60, others: 40, noTrumps: 30 },
};

const USED = -1000;

/** The weight of each choice, by its number. */
export function weighChoices(table: ChoiceTable, seat: Seat): number[] {
  const { Obiavi, type, LastResult } = table;
  const hand = handOf(table.k, seat);
  const weights = choices.map(() => 0);
  const held = [0, ...suits.map((suit) => hand.filter((card) => plainSuit(card) === suit).length)];
  const isStopped = suits.map(() => false);

  for (const suit of suits) weights[suit] += lengths[held[suit]] ?? LONGEST;
  for (const card of hand) {
    const honour = honours[rankOf(card)];
    if (!honour) continue;
    const suit = plainSuit(card);
    weights[suit] += honour.suit;
    weights[NO_TRUMPS] += honour.noTrumps;
    if (held[suit] >= honour.stopsWith) isStopped[suit - 1] = true;
  }
  for (const suit of suits) weights[suit] += weights[NO_TRUMPS];
  weights[NO_TRUMPS] *= 2;

  for (const suit of suits) {
    const short = shortSuits[held[suit]];
    if (short) {
      for (const other of suits) weights[other] += other === suit ? -short.own : short.others;
      weights[NO_TRUMPS] -= short.noTrumps;
    }
    if (!isStopped[suit - 1]) weights[NO_TRUMPS] -= 50;
    if (held[suit] >= 6) weights[NO_TRUMPS] += 30 * (held[suit] - 5);
  }

  const used = type === 21 ? [] : [...suits, NO_TRUMPS].filter((game) => Obiavi[seat][game]);
  for (const game of used) weights[game] = USED;
  weights[PASS] = Obiavi[seat][PASS] ? USED : 140 + 23 * (5 - used.length);

  weights[NO_TRUMPS] = 0.88 * weights[NO_TRUMPS] - 22 * LastResult[seat];
  for (const suit of suits) weights[suit] += 22 * LastResult[seat];
  return weights;
}

/** The game that a computer chooses when it starts the deal; of two that are as good, the later one. */
export function Anonsi1(table: ChoiceTable, seat: Seat): Choice {
  const weights = weighChoices(table, seat);
  return weights.lastIndexOf(Math.max(...weights)) as Choice;
}
