import { ranksOf } from "../cards.ts";
import type { MatchType } from "../scoring.ts";
import { type Choice, choices, handOf, NO_TRUMPS, PASS, type Seat, suits } from "../table.ts";

/** What the choice of a game rests on: the hands in their first codes, and the match so far. */
interface ChoiceTable {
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

/** What a high card counts for every game, what it adds in its own suit, and with how many cards it stops the suit. */
const honours = [
  { rank: 14, points: 60, trumps: 50, stopsWith: 1 },
  { rank: 13, points: 35, trumps: 35, stopsWith: 2 },
  { rank: 12, points: 20, trumps: 20, stopsWith: 3 },
  { rank: 11, points: 10, trumps: 10, stopsWith: 4 },
  { rank: 10, points: 5, trumps: 5, stopsWith: Infinity },
];

/** A short suit is better ruffed than played: what it costs itself, gives the others, and costs no trumps. */
const shortSuits: Readonly<Record<number, { own: number; others: number; noTrumps: number }>> = {
  1: { own: 120, others: 80, noTrumps: 60 },
  2: { own: 60, others: 40, noTrumps: 30 },
};
const notShort = { own: 0, others: 0, noTrumps: 0 };

const USED = -1000;

/** The weight of each choice, by its number. */
function weighChoices({ k, LastResult, Obiavi, type }: ChoiceTable, seat: Seat): number[] {
  const hand = handOf(k, seat);
  const weights = choices.map(() => 0);
  for (const suit of suits) {
    const ranks = ranksOf(hand, suit);
    const held = ranks.length;
    const high = honours.filter(({ rank }) => ranks.includes(rank));
    const short = shortSuits[held] ?? notShort;
    const points = high.reduce((sum, honour) => sum + honour.points, 0);
    for (const trumps of suits) weights[trumps] += points + (trumps === suit ? -short.own : short.others);
    weights[suit] += high.reduce((sum, honour) => sum + honour.trumps, lengths[held] ?? LONGEST);

    weights[NO_TRUMPS] += 2 * points - short.noTrumps + 30 * Math.max(0, held - 5);
    if (!high.some(({ stopsWith }) => held >= stopsWith)) weights[NO_TRUMPS] -= 50;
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
