import { PointTerci } from "./declarations.ts";
import { type Contract, seats } from "./table.ts";

/** Seats 1 and 3 against seats 2 and 4. */
type Sides = readonly [ours: number, theirs: number];
const OURS = 0;
const THEIRS = 1;
const sideOf = (seat: number): 0 | 1 => (seat % 2 === 1 ? OURS : THEIRS);

/** A deal that has been played. */
export interface PlayedDeal {
  readonly Naddavane: Contract;
  /** The seat that bid the contract, and those that doubled and redoubled; 0 for none. */
  readonly bidder: number;
  readonly Kontra: number;
  readonly Rekontra: number;
  /** What the cards of each side's tricks count. */
  readonly cardPoints: Sides;
  /** Who took each trick. */
  readonly vz: readonly number[];
  /** The belotes that each seat has announced, and its declarations. */
  readonly Belot: readonly number[];
  readonly PTerci: readonly (readonly number[])[];
  /** Points of earlier deals that nobody has got yet. */
  readonly Visiashti: number;
}

export interface DealScore {
  /** Cards, belotes, declarations and capot. */
  readonly points: Sides;
  /** What goes into the match score. */
  readonly gamePoints: Sides;
  /** Which declarations count, by seat and place. */
  readonly counts: readonly (readonly boolean[])[];
  /** Hanging points that this deal's winner gets, and those that hang after it. */
  readonly received: number;
  readonly Visiashti: number;
  readonly capot: boolean;
  /** The side that bid has not made its contract. */
  readonly inside: boolean;
  readonly level: boolean;
}

const BELOTE = 20;
const CAPOT = 90;
const FIRST_FOUR = 31;

const isFour = (code: number): boolean => code >= FIRST_FOUR;
const isRun = (code: number): boolean => code > 0 && code < FIRST_FOUR;

/**
 * Which declarations count: the side with the best four of a kind scores all of its own, and so does, apart from
 * that, the side with the best run. When the best runs are equal, none counts.
 */
function countingDeclarations(PTerci: PlayedDeal["PTerci"]): boolean[][] {
  const winner = (kind: (code: number) => boolean): 0 | 1 | undefined => {
    const best = [0, 0];
    for (const seat of seats)
      for (const code of PTerci[seat].filter(kind)) best[sideOf(seat)] = Math.max(best[sideOf(seat)], code);
    if (best[OURS] === best[THEIRS]) return undefined;
    return best[OURS] > best[THEIRS] ? OURS : THEIRS;
  };
  const fours = winner(isFour);
  const runs = winner(isRun);
  return PTerci.map((codes, seat) =>
    codes.map((code) => code > 0 && sideOf(seat) === (isFour(code) ? fours : runs)),
  );
}

/** What is added before a tenth is taken: for the side that bid, for the other one, and for all points together. */
const colour = { bidder: 3, other: 4, all: -2 };
const rounding = {
  1: colour,
  2: colour,
  3: colour,
  4: colour,
  5: { bidder: 4, other: 5, all: 0 },
  6: { bidder: 5, other: 6, all: 2 },
};

const tenth = (points: number): number => Math.floor(points / 10);
const otherSide = (side: 0 | 1): 0 | 1 => (side === OURS ? THEIRS : OURS);
const forSide = (side: 0 | 1, value: number, other = 0): Sides =>
  side === OURS ? [value, other] : [other, value];

/** The side that took every trick. */
function capotSide(vz: readonly number[]): 0 | 1 | undefined {
  const taken = vz.filter((seat) => seat > 0).map(sideOf);
  return taken.every((side) => side === taken[0]) ? taken[0] : undefined;
}

/**
 * A contract that is made is shared; otherwise everything goes to the side with more points. In a level deal the
 * side that bid, or called last, gets nothing, and what the other one gets hangs once more.
 */
function share(deal: PlayedDeal, points: Sides, isCapot: boolean): Sides {
  const { bidder, other, all } = rounding[deal.Naddavane as Exclude<Contract, 0>];
  const total = points[OURS] + points[THEIRS] + all;
  const isLevel = points[OURS] === points[THEIRS];
  const better = points[OURS] > points[THEIRS] ? OURS : THEIRS;

  const caller = deal.Rekontra || deal.Kontra;
  if (caller > 0) {
    const factor = isCapot ? 1 : deal.Rekontra > 0 ? 4 : 2;
    return isLevel
      ? forSide(otherSide(sideOf(caller)), tenth((factor * total) / 2))
      : forSide(better, tenth(factor * total));
  }
  const bidding = sideOf(deal.bidder);
  const defending = otherSide(bidding);
  const defended = tenth(points[defending] + other);
  if (isLevel) return forSide(defending, defended);
  return better === bidding
    ? forSide(bidding, tenth(points[bidding] + bidder), defended)
    : forSide(defending, tenth(total));
}

export function scoreDeal(deal: PlayedDeal): DealScore {
  const counts = countingDeclarations(deal.PTerci);
  const capot = capotSide(deal.vz);
  const points: [number, number] = [...deal.cardPoints];
  for (const seat of seats) {
    points[sideOf(seat)] += BELOTE * deal.Belot[seat];
    for (const [place, code] of deal.PTerci[seat].entries())
      if (counts[seat][place]) points[sideOf(seat)] += PointTerci(code);
  }
  if (capot !== undefined) points[capot] += CAPOT;

  const level = points[OURS] === points[THEIRS];
  const better = points[OURS] > points[THEIRS] ? OURS : THEIRS;
  const [ours, theirs] = share(deal, points, capot !== undefined);
  const received = level ? 0 : deal.Visiashti;
  return {
    points,
    gamePoints: better === OURS ? [ours + received, theirs] : [ours, theirs + received],
    counts,
    received,
    Visiashti: level ? deal.Visiashti + ours + theirs : 0,
    capot: capot !== undefined,
    inside: deal.Kontra + deal.Rekontra === 0 && !level && better !== sideOf(deal.bidder),
    level,
  };
}
