import { ALL_TRUMPS, type Contract, firstSlot, NO_TRUMPS, type Seat, seatAfter } from "../table.ts";
import type { PlayTable } from "./turn.ts";

/** What the computer reads of a table to bid. */
export interface BiddingTable extends PlayTable {
  /** Passes since the last bid that was none. */
  readonly BrPas: number;
  /** The seats that doubled and redoubled, 0 for none. */
  readonly Kontra: number;
  readonly Rekontra: number;
  /** The match scores of seats 1 and 3 and of seats 2 and 4. */
  readonly m_orez: { readonly m_rez1: number; readonly m_rez2: number };
}

export const contracts = [1, 2, 3, 4, NO_TRUMPS, ALL_TRUMPS] as const;

/** How strong a seat's first five cards are for each contract. */
export type Strengths = Record<(typeof contracts)[number], number>;

/** The totals of the seat's side and of the other one. */
export function totals(table: BiddingTable, seat: Seat): { readonly ours: number; readonly theirs: number } {
  const { m_rez1, m_rez2 } = table.m_orez;
  return seat % 2 === 1 ? { ours: m_rez1, theirs: m_rez2 } : { ours: m_rez2, theirs: m_rez1 };
}

/** An opponent bid the contract on the table. */
export const isOpponents = (table: BiddingTable, seat: Seat): boolean =>
  table.Naddavane > 0 && [1, 3].some((places) => table.Pkazal[seatAfter(seat, places)][table.Naddavane]);

const isPartners = (table: BiddingTable, seat: Seat): boolean =>
  table.Naddavane > 0 && table.Pkazal[seatAfter(seat, 2)][table.Naddavane];

/** By the card's rank, which during the bidding runs 7, 8, 9, 10, jack, queen, king, ace. */
const weights = {
  trumps: [20, 25, 80, 50, 120, 30, 40, 70],
  sideSuit: [0, 0, 0, 30, 0, 0, 0, 60],
  noTrumps: [0, 0, 0, 60, 0, 0, 20, 90],
  allTrumps: [0, 0, 60, 0, 90, 0, 0, 20],
};

function weight(card: number, contract: Contract): number {
  const rank = (card % 10) - 1;
  if (contract === NO_TRUMPS) return weights.noTrumps[rank];
  if (contract === ALL_TRUMPS) return weights.allTrumps[rank];
  return (Math.floor(card / 10) === contract ? weights.trumps : weights.sideSuit)[rank];
}

/** Cards count only for contracts that can still be bid, and for the one on the table. */
function cardStrengths(table: BiddingTable, seat: Seat): Strengths {
  const cards = table.k.slice(firstSlot(seat), firstSlot(seat) + 5);
  const sum = (contract: Contract) =>
    contract < table.Naddavane ? 0 : cards.reduce((total, card) => total + weight(card, contract), 0);
  return { 1: sum(1), 2: sum(2), 3: sum(3), 4: sum(4), 5: sum(5), 6: sum(6) };
}

/** For clubs, diamonds, hearts, spades, no trumps and all trumps. */
type Bonus = readonly [number, number, number, number, number, number];

const even = (colour: number, noTrumps: number, allTrumps: number): Bonus => [
  colour,
  colour,
  colour,
  colour,
  noTrumps,
  allTrumps,
];

const fourOfAKind: Readonly<Record<number, Bonus>> = {
  31: even(100, 40, 0),
  32: even(100, 40, 0),
  33: even(120, 0, 50),
  34: even(150, 120, 50),
  35: [150, 170, 160, 150, 0, 100],
  36: even(150, 0, 200),
};

function declarationBonus(declaration: number): Bonus {
  if (declaration > 30) return fourOfAKind[declaration];
  if (declaration > 20) return even(100, 0, 100);
  if (declaration > 10) return even(70, 0, 40);
  return declaration > 0 ? even(30, 0, 30) : even(0, 0, 0);
}

function scoreBonuses(table: BiddingTable, seat: Seat): readonly Bonus[] {
  const { ours, theirs } = totals(table, seat);
  const bonuses: Bonus[] = [];
  if (ours > 135 && theirs > 60 && theirs < 120) bonuses.push(even(-20, -30, -30));
  if (theirs > 140 && ours < 132) {
    const lead = theirs - 140;
    bonuses.push(even(-8 * lead, -12 * lead, -12 * lead));
  }
  const bothNearEnd = theirs > 140 && ours > 140 && ours < 149;
  if (bothNearEnd && table.Naddavane < ALL_TRUMPS && isOpponents(table, seat))
    bonuses.push([0, 20, 20, 20, 20, 20]);
  return bonuses;
}

function leaderBonus(leader: number, seat: Seat): Bonus {
  if (leader === seat) return even(20, 40, 40);
  return leader === seatAfter(seat, 2) ? even(10, 30, 30) : even(-10, -30, -30);
}

/** The higher contracts gain when an opponent's one doesn't suit the seat, and lose when its own side's does. */
function contractBonus(table: BiddingTable, seat: Seat, sums: Strengths): Bonus {
  const contract = table.Naddavane;
  if (contract === 0 || contract === ALL_TRUMPS) return even(0, 0, 0);
  const suits = sums[contract];
  /** The same for each colour above the contract. */
  const above = (colour: number, noTrumps: number, allTrumps: number): Bonus => [
    0,
    contract < 2 ? colour : 0,
    contract < 3 ? colour : 0,
    contract < 4 ? colour : 0,
    noTrumps,
    allTrumps,
  ];
  if (isOpponents(table, seat)) {
    if (contract === NO_TRUMPS) return even(0, 0, suits < 100 ? 30 : suits > 150 ? -30 : 0);
    const change = suits < 80 ? 20 : suits > 120 ? -20 : 0;
    return above(change, change, -20);
  }
  if (!isPartners(table, seat)) return even(0, 0, 0);
  if (contract === NO_TRUMPS) return even(0, 0, suits > 50 ? -50 : -30);
  const allTrumps = seat === 4 ? 40 : 50;
  return suits > 50 ? above(-20, -50, allTrumps) : above(0, 0, allTrumps);
}

export function strengths(table: BiddingTable, seat: Seat, declaration: number): Strengths {
  const sums = cardStrengths(table, seat);
  const add = (bonus: Bonus) => {
    for (const contract of contracts) sums[contract] += bonus[contract - 1];
  };
  const { ours, theirs } = totals(table, seat);
  if (theirs < 145 || theirs - ours < 12) add(declarationBonus(declaration));
  for (const bonus of scoreBonuses(table, seat)) add(bonus);
  add(leaderBonus(table.KoiPuskaParvi, seat));
  add(contractBonus(table, seat, sums));
  return sums;
}
