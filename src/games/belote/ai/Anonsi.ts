import { CheckTerci } from "../declarations.ts";
import type { BeloteKnowledge } from "../knowledge.ts";
import { DOUBLE, REDOUBLE, type Seat } from "../table.ts";
import { type BiddingTable, contracts, isOpponents, type Strengths, strengths, totals } from "./strengths.ts";

/** What a contract's strength must exceed to be bid. */
const least: Strengths = { 1: 225, 2: 230, 3: 235, 4: 240, 5: 255, 6: 245 };

/** The highest contract that is strong enough, stronger than all lower ones and above the one on the table. */
function bestContract(sums: Strengths, onTable: number): number {
  const isBid = (contract: (typeof contracts)[number]) =>
    contract > onTable &&
    sums[contract] > least[contract] &&
    contracts.every((lower) => lower >= contract || sums[lower] < sums[contract]);
  return contracts.findLast(isBid) ?? 0;
}

/** Below `ours` the seat answers a contract: with that strength, or after a pass when the others are over `theirs`. */
interface Answer {
  readonly ours: number;
  readonly theirs: number;
  readonly strength: number;
}
type Answers = Readonly<Record<(typeof contracts)[number], Answer>>;

const inColours = (ours: number, theirs: number, clubs: number) => ({
  1: { ours, theirs, strength: clubs },
  2: { ours, theirs, strength: clubs + 5 },
  3: { ours, theirs, strength: clubs + 10 },
  4: { ours, theirs, strength: clubs + 15 },
});

const doubles: Answers = {
  ...inColours(136, 140, 240),
  5: { ours: 126, theirs: 137, strength: 275 },
  6: { ours: 126, theirs: 135, strength: 265 },
};
const redoubles: Answers = {
  ...inColours(119, 118, 260),
  5: { ours: 99, theirs: 98, strength: 275 },
  6: { ours: 99, theirs: 94, strength: 265 },
};
/** The seat opposite the user is more careful. */
const redoublesOfSeat3: Answers = {
  ...inColours(120, 118, 260),
  5: { ours: 100, theirs: 98, strength: 290 },
  6: { ours: 100, theirs: 98, strength: 285 },
};

function doubleOrRedouble(table: BiddingTable, seat: Seat, sums: Strengths): number {
  const contract = table.Naddavane;
  if (contract === 0) return 0;
  const answers = ({ ours, theirs, strength }: Answer) => {
    const score = totals(table, seat);
    const isDesperate = score.theirs > theirs && table.BrPas > 0;
    return score.ours < ours && (isDesperate || sums[contract] > strength);
  };
  const isDoubled = table.Kontra > 0;
  if (!isDoubled && table.Rekontra === 0)
    return isOpponents(table, seat) && answers(doubles[contract]) ? DOUBLE : 0;
  const isOurs = isDoubled && table.Kontra % 2 !== seat % 2;
  return isOurs && answers((seat === 3 ? redoublesOfSeat3 : redoubles)[contract]) ? REDOUBLE : 0;
}

/**
 * What the computer bids for the seat on turn: 0 pass, 1 to 4 a colour, 5 no trumps, 6 all trumps, 7 double,
 * 8 redouble. The table applies it like any other bid; that the bidder of a colour wants it led is noted here.
 */
export function Anonsi(table: BiddingTable, knowledge: BeloteKnowledge, seat: Seat): number {
  const sums = strengths(table, seat, CheckTerci(table, seat, false));
  const bid = doubleOrRedouble(table, seat, sums) || bestContract(sums, table.Naddavane);
  if (bid === 1 || bid === 2 || bid === 3 || bid === 4) knowledge.Piska[seat][bid] = true;
  return bid;
}
