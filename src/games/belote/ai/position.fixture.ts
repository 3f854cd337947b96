import { setRandom } from "../../../platform/chance.ts";
import { freshKnowledge } from "../knowledge.ts";
import { type Contract, firstSlot, type Seat } from "../table.ts";
import { computerCard } from "./computerCard.ts";
import { side, trump } from "./ranks.ts";
import type { PlayTable } from "./turn.ts";

/** Positions for tests, in words: "cAT dQ" is the ace and ten of clubs and the queen of diamonds. */

const ranks = {
  7: "seven",
  8: "eight",
  9: "nine",
  T: "ten",
  J: "jack",
  Q: "queen",
  K: "king",
  A: "ace",
} as const;
const suitLetters = "cdhs";
const contracts = { clubs: 1, diamonds: 2, hearts: 3, spades: 4, noTrumps: 5, allTrumps: 6 } as const;

/** The seat on turn is always seat 2; the others are named as it sees them. */
const seatOf = { me: 2, next: 3, partner: 4, previous: 1 } as const;

export interface Position {
  readonly contract: keyof typeof contracts;
  readonly me: string;
  readonly next?: string;
  readonly partner?: string;
  readonly previous?: string;
  /** The cards already in the trick, in playing order. */
  readonly trick?: string;
  /** Who has bid what. */
  readonly bids?: Partial<Record<keyof typeof seatOf, keyof typeof contracts>>;
  /** What a draw from 0 to 99 gives. */
  readonly draw?: number;
}

function codeOf(suitLetter: string, rank: string, contract: Contract): number {
  const suit = suitLetters.indexOf(suitLetter) + 1;
  const name = ranks[rank as keyof typeof ranks];
  if (suit === contract) return 100 + trump[name];
  return 10 * suit + (contract === 6 ? trump : side)[name];
}

const codes = (words: string, contract: Contract): number[] =>
  words
    .split(" ")
    .flatMap(([suit, ...held]) => held.map((rank) => codeOf(suit, rank, contract)))
    .sort((a, b) => a - b);

export function tableOf(position: Position): PlayTable {
  const contract = contracts[position.contract];
  const k = Array<number>(33).fill(0);
  for (const [player, seat] of Object.entries(seatOf) as [keyof typeof seatOf, Seat][]) {
    const hand = codes(position[player] ?? "", contract);
    k.splice(firstSlot(seat), hand.length, ...hand);
  }
  const trick = (position.trick ?? "").split(" ").flatMap((word) => codes(word, contract));
  const Pkazal = [0, 1, 2, 3, 4].map(() => Array<boolean>(7).fill(false));
  for (const [player, bid] of Object.entries(position.bids ?? {}))
    Pkazal[seatOf[player as keyof typeof seatOf]][contracts[bid]] = true;
  const [ParviPuska = 0, VtoriPuska = 0, TretiPuska = 0] = trick;
  return {
    k,
    hand: 8 - codes(position.me, contract).length,
    Naddavane: contract,
    KoiPuskaParvi: ((seatOf.me - 1 - trick.length + 4) % 4) + 1,
    KoiENaRed: seatOf.me,
    ParviPuska,
    VtoriPuska,
    TretiPuska,
    ChetvartiPuska: 0,
    Pkazal,
  };
}

/** The card that the computer plays there, in words. */
export function cardPlayed(position: Position, knowledge = freshKnowledge()): string {
  const table = tableOf(position);
  if (position.draw !== undefined) setRandom(() => (Number(position.draw) + 0.5) / 100);
  const slot = computerCard(table, knowledge, seatOf.me);
  setRandom();
  const deck = suitLetters.split("").flatMap((suit) => Object.keys(ranks).map((rank) => suit + rank));
  return deck.find(([suit, rank]) => codeOf(suit, rank, table.Naddavane) === table.k[slot]) ?? "none";
}

/** A case of a table: why, which card, and where. */
export type Case = readonly [why: string, card: string, position: Omit<Position, "contract">];
