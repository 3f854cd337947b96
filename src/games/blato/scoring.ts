import { type Seat, seats } from "./table.ts";

/** 15 or 9 deals, or to 21 points. */
export type MatchType = 9 | 15 | 21;

/** The points of each deal, seat 1 first. */
export type Rows = readonly (readonly number[])[];

export const totalsOf = (rows: Rows): number[] =>
  seats.map((seat) => rows.reduce((sum, row) => sum + row[seat - 1], 0));

/** Deals that were passed leave no row. To 21 points somebody has to be alone in front. */
export function IsGameFinished(type: MatchType, rows: Rows): boolean {
  if (type !== 21) return rows.length >= type;
  const [first, second] = totalsOf(rows).sort((a, b) => b - a);
  return first >= 21 && first > second;
}

/** Those who have won a match: two or three may share it. */
export function winnersOf(totals: readonly number[]): Seat[] {
  const best = Math.max(...totals);
  return seats.filter((seat) => totals[seat - 1] === best);
}

/** The user's place; who has as much as he doesn't push him down. */
export const GetPlayerPosition = ([own, ...others]: readonly number[]): number =>
  1 + others.filter((total) => total > own).length;
