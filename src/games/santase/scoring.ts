import { handOf, otherSeat, Phase, type Points, type SantaseTable, type Seat, seats } from "./table.ts";

/** A match is won with so many game points. */
export const MATCH = 11;

/** Whoever has more wins the deal. */
export const ENOUGH = 65;
const HALF = 33;

/** Somebody has enough, or there is no card left. */
export function isOver(table: SantaseTable): boolean {
  const isPlayed = table.ParviPuska === 0 && seats.every((seat) => handOf(table, seat).length === 0);
  return table.Faza >= Phase.open && (isPlayed || Math.max(...table.points) > ENOUGH);
}

/** The game points of a deal: 3 for a closing that failed or against nobody's trick, 2 against less than half, else 1. */
export function scoreDeal(deal: Pick<SantaseTable, "points" | "vz" | "close">): Points {
  const winner = winnerOf(deal);
  if (winner === 0) return [0, 0];
  const loser = otherSeat(winner);
  const isShutOut = deal.close === loser || !deal.vz.includes(loser);
  const value = isShutOut ? 3 : deal.points[loser - 1] < HALF ? 2 : 1;
  return winner === 1 ? [value, 0] : [0, value];
}

function winnerOf({ close, points }: Pick<SantaseTable, "points" | "close">): Seat | 0 {
  const winner = seats.find((seat) => points[seat - 1] > ENOUGH);
  return winner ?? (close > 0 ? otherSeat(close) : 0);
}
