import { ALL_TRUMPS, type BeloteTable, NO_TRUMPS, type Seat, seatAfter } from "./table.ts";

/** What a card counts, by its strength in its suit. */
const plainPoints = [0, 0, 0, 0, 2, 3, 4, 10, 11];
const trumpPoints = [0, 0, 0, 3, 4, 10, 11, 14, 20];
const LAST_TRICK = 10;

const trick = (table: BeloteTable): number[] => [
  table.ParviPuska,
  table.VtoriPuska,
  table.TretiPuska,
  table.ChetvartiPuska,
];

/** A trump takes a trick before any card of the led suit; other suits never take it. */
export function strengthIn(lead: number, code: number): number {
  return code > 100 || Math.floor(code / 10) === Math.floor(lead / 10) ? code : 0;
}

/** The seat whose card is the best of the trick so far. */
function best(table: BeloteTable): Seat {
  const strengths = trick(table).map((code) => strengthIn(table.ParviPuska, code));
  return seatAfter(table.KoiPuskaParvi, strengths.indexOf(Math.max(...strengths)));
}

/** Who takes a full trick, and what it counts (strelka: the arrow that shows it). No trumps count double. */
export function Strelka(table: BeloteTable): { readonly winner: Seat; readonly points: number } {
  const { Naddavane } = table;
  const pointsOf = (code: number): number =>
    (code > 100 || Naddavane === ALL_TRUMPS ? trumpPoints : plainPoints)[code % 10];
  const cards = trick(table).reduce((sum, code) => sum + pointsOf(code), 0);
  const isLast = table.hand === 7;
  return {
    winner: best(table),
    points: (cards + (isLast ? LAST_TRICK : 0)) * (Naddavane === NO_TRUMPS ? 2 : 1),
  };
}

/** The seat on turn leads, or its partner's card is the best so far (vziatka: trick). */
export const Vziatka = (table: BeloteTable): boolean =>
  table.ParviPuska === 0 || best(table) === seatAfter(table.KoiENaRed, 2);
