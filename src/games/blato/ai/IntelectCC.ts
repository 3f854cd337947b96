import { plainCode, plainSuit, rankOf } from "../cards.ts";
import { noRequests, type Requests } from "../exchange.ts";
import { handOf, type Seat, seats, type Suit, suits } from "../table.ts";

/** The ranks of a suit from the highest to the lowest. */
type Ranks = readonly number[];

const KING = 13;
const QUEEN = 12;
const JACK = 11;
const TEN = 10;

const isBetween = (n: number, least: number, most: number): boolean => n >= least && n <= most;
/** Twice at most, whatever the suit holds. */
const TWICE = 2;

interface Pass {
  readonly suits: (ranks: Ranks) => boolean;
  /** So often at most, and never for more cards than the suit holds. */
  readonly most?: number;
  /** Only when both others have to give cards. */
  readonly both?: true;
}

/** Weak suits gain most: in this order each of them gets one more card, until enough are asked for. */
const passes: readonly Pass[] = [
  { suits: (ranks) => ranks[0] <= QUEEN && ranks.length > 5, most: TWICE },
  { suits: (ranks) => ranks[0] === KING && ranks.length > 5, most: TWICE },
  { suits: (ranks) => ranks[0] <= QUEEN && isBetween(ranks.length, 3, 5), most: TWICE },
  { suits: (ranks) => ranks[2] <= TEN && ranks.length > 5, most: TWICE, both: true },
  { suits: (ranks) => ranks[2] <= JACK && ranks.length > 5, most: TWICE, both: true },
  { suits: (ranks) => ranks[0] <= QUEEN && ranks.length > 2, most: TWICE, both: true },
  { suits: (ranks) => ranks[0] === KING && isBetween(ranks.length, 2, 5), most: TWICE },
  { suits: (ranks) => ranks[0] === KING && ranks.length >= 2, most: TWICE, both: true },
  { suits: (ranks) => ranks[0] === KING && ranks.length >= 5 },
  { suits: (ranks) => ranks[0] === KING && ranks.length >= 5, both: true },
  { suits: () => true, most: 3 },
  { suits: () => true },
];

/** How many cards of each suit a computer draws. */
function planDraws(ranks: readonly Ranks[], trumps: Suit, most: number, bothOwe: boolean): number[] {
  const planned = ranks.map(() => 0);
  let left = most;
  for (const pass of passes.filter(({ both }) => !both || bothOwe))
    for (const suit of suits) {
      const limit = Math.min(ranks[suit].length, pass.most ?? Infinity);
      if (suit === trumps || left === 0 || planned[suit] >= limit || !pass.suits(ranks[suit])) continue;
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
  const ranks = [0, ...suits].map((suit) =>
    hand
      .filter((card) => plainSuit(card) === suit)
      .map(rankOf)
      .sort((a, b) => b - a),
  );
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
