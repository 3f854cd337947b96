import { bid } from "../../calls.ts";
import { codeTrumps, rankOf, suitOf } from "../../cards.ts";
import {
  type BridgeTable,
  firstSlot,
  HAND,
  nothingKnown,
  partnerOf,
  type Seat,
  type Side,
  sideOf,
  type Strain,
  TRUMPS,
} from "../../table.ts";
import { computerCard } from "./computerCard.ts";

/** Positions for tests, in words: "cAT dQ" is the ace and ten of clubs and the queen of diamonds. */

const ranks = "23456789TJQKA";
const strains = "cdhsn";

/** The seat on turn is always seat 2; the others are named as it sees them. */
const seatOf = { me: 2, next: 3, partner: 4, previous: 1 } as const;
type Player = keyof typeof seatOf;

export interface Position {
  /** Such as "4s" for four spades; else three no trump. */
  readonly contract?: string;
  /** Else the next player. */
  readonly dummy?: Player;
  readonly me: string;
  readonly next?: string;
  readonly partner?: string;
  readonly previous?: string;
  /** The cards already in the trick, in playing order. */
  readonly trick?: string;
  /** Tricks that the declaring side has won. */
  readonly won?: number;
  /** The strains that players have bid, such as "sh". */
  readonly bids?: Partial<Record<Player, string>>;
}

const strainCalled = (letter: string) => (strains.indexOf(letter) + 1) as Strain;

const codes = (words: string): number[] =>
  words
    .split(" ")
    .flatMap(([suit, ...held]) => held.map((rank) => 100 * strainCalled(suit) + ranks.indexOf(rank) + 2));

function tableOf(position: Position): BridgeTable {
  const { contract = "3n", dummy = "next", me, trick = "", won = 0, bids = {} } = position;
  const players = Object.entries(seatOf) as [Player, Seat][];
  const level = Number(contract[0]);
  const strain = strainCalled(contract[1]);
  const declarer = partnerOf(seatOf[dummy]);
  const hand = HAND - codes(me).length;

  const k = Array<number>(firstSlot(5)).fill(0);
  for (const [player, seat] of players) {
    const cards = codes(position[player] ?? "").sort((a, b) => a - b);
    k.splice(firstSlot(seat), cards.length, ...cards);
  }
  const [ParviPuska = 0, VtoriPuska = 0, TretiPuska = 0] = codeTrumps(codes(trick), strain);
  const others = (3 - sideOf(declarer)) as Side;
  return {
    k: codeTrumps(k, strain),
    Anon: players.flatMap(([player, seat]) =>
      (bids[player] ?? "").split("").map((letter) => 1000 * seat + bid(1, strainCalled(letter))),
    ),
    LastSays: [declarer, level, strain],
    level,
    Kontra: 0,
    Rekontra: 0,
    PlayerI: Array(5).fill(nothingKnown),
    Mor: seatOf[dummy],
    hand,
    hand1: Array.from({ length: hand }, (_, place) => (place < won ? sideOf(declarer) : others)),
    ParviPuska,
    VtoriPuska,
    TretiPuska,
    ChetvartiPuska: 0,
  };
}

/** The card that the computer plays there, in words. */
export function cardPlayed(position: Position): string {
  const code = computerCard(tableOf(position), seatOf.me);
  const suit = suitOf(code) === TRUMPS ? position.contract?.[1] : strains[suitOf(code) - 1];
  return suit + ranks[rankOf(code) - 2];
}
