import { handOf, otherSeat, type SantaseTable, type Seat, seats } from "./table.ts";

/** The own points first. */
export type Points = readonly [ours: number, theirs: number];

/** A match is won with so many game points. */
export const MATCH = 11;

/** Whoever has more wins the deal. */
const ENOUGH = 65;
const HALF = 33;

/** A deal that is over. */
export interface PlayedDeal {
  readonly points: Points;
  /** Who took each trick. */
  readonly vz: readonly number[];
  /** The seat that closed the talon, 0 for none. */
  readonly close: number;
}

/** Somebody has enough, or there is no card left. */
export const isOver = (
  table: SantaseTable & { readonly points: Points; readonly strelka: number },
): boolean =>
  Math.max(...table.points) > ENOUGH ||
  (table.strelka === 0 && table.ParviPuska === 0 && seats.every((seat) => handOf(table, seat).length === 0));

/** The game points of a deal: 3 for a closing that failed or against nobody's trick, 2 against less than half, else 1. */
export function scoreDeal({ points, vz, close }: PlayedDeal): Points {
  const winner = points[0] > ENOUGH ? 1 : points[1] > ENOUGH ? 2 : close > 0 ? otherSeat(close) : 0;
  if (winner === 0) return [0, 0];
  const value = valueOf(winner, { points, vz, close });
  return winner === 1 ? [value, 0] : [0, value];
}

function valueOf(winner: Seat, { points, vz, close }: PlayedDeal): number {
  const loser = otherSeat(winner);
  if (close === loser || !vz.includes(loser)) return 3;
  return points[loser - 1] < HALF ? 2 : 1;
}
