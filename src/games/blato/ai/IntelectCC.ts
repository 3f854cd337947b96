import { plainCode, ranksOf } from "../cards.ts";
import { noRequests, type Requests } from "../exchange.ts";
import { handOf, type Seat, seats, type Suit, suits } from "../table.ts";

/** The ranks of a suit, the highest first. */
type Ranks = readonly number[];

interface Pass {
  readonly fits: (ranks: Ranks) => boolean;
  /** So many cards at most, and never more than the suit holds. */
  readonly most?: number;
  /** Only when both others have to give cards. */
  readonly both?: true;
}

const hasKing = (ranks: Ranks): boolean => ranks[0] === 13;
const isLow = (ranks: Ranks): boolean => ranks[0] < 13;

/** Weak suits gain most: in this order each of them gets one more card, until enough are asked for. */
const passes: readonly Pass[] = [
  { fits: (ranks) => isLow(ranks) && ranks.length > 5, most: 2 },
  { fits: (ranks) => hasKing(ranks) && ranks.length > 5, most: 2 },
  { fits: (ranks) => isLow(ranks) && ranks.length >= 3 && ranks.length <= 5, most: 2 },
  { fits: (ranks) => ranks[2] <= 10 && ranks.length > 5, most: 2, both: true },
  { fits: (ranks) => ranks[2] <= 11 && ranks.length > 5, most: 2, both: true },
  { fits: (ranks) => isLow(ranks) && ranks.length > 2, most: 2, both: true },
  { fits: (ranks) => hasKing(ranks) && ranks.length >= 2 && ranks.length <= 5, most: 2 },
  { fits: (ranks) => hasKing(ranks) && ranks.length >= 2, most: 2, both: true },
  { fits: (ranks) => hasKing(ranks) && ranks.length >= 5 },
  { fits: (ranks) => hasKing(ranks) && ranks.length >= 5, both: true },
  { fits: () => true, most: 3 },
  { fits: () => true },
];

/** How many cards of each suit a computer draws. */
function planDraws(ranks: readonly Ranks[], trumps: Suit, most: number, bothOwe: boolean): number[] {
  const planned = ranks.map(() => 0);
  let left = most;
  for (const { fits, most: limit = Infinity } of passes.filter(({ both }) => bothOwe || !both))
    for (const suit of suits) {
      const isFull = planned[suit] >= Math.min(ranks[suit].length, limit);
      if (suit === trumps || left === 0 || isFull || !fits(ranks[suit])) continue;
      planned[suit]++;
      left--;
    }
  return planned;
}

/** The cards that a computer draws from the others, who made too few tricks in the last deal. */
export function IntelectCC(
  { k, LastResult }: { readonly k: readonly number[]; readonly LastResult: readonly number[] },
  seat: Seat,
  trumps: Suit,
): Requests {
  const hand = handOf(k, seat).map((code) => plainCode(code, trumps));
  const ranks = [[], ...suits.map((suit) => ranksOf(hand, suit))];
  const givers = seats.filter((other) => other !== seat);
  const owed = LastResult.map((result) => Math.max(0, -result));
  const bothOwe = givers.every((giver) => owed[giver] > 0);
  const planned = planDraws(ranks, trumps, LastResult[seat], bothOwe);

  const requests = noRequests();
  while (planned.some((count) => count > 0) && givers.some((giver) => owed[giver] > 0))
    for (const giver of givers)
      for (const suit of suits) {
        if (planned[suit] === 0 || owed[giver] === 0) continue;
        requests[suit][giver]++;
        planned[suit]--;
        owed[giver]--;
      }
  return requests;
}
