import { allInBase, type Position } from "./rules.ts";

/** A die that was thrown, and the pawns that have left their bases: by seat, the places of its first ones. */
export function position(
  die: number,
  places: Readonly<Record<number, readonly number[]>>,
  KoiENaRed = 1,
): Position {
  const PPos = allInBase().map((row, seat) => row.map((base, pawn) => places[seat]?.[pawn - 1] ?? base));
  return { PPos, KoiENaRed, dice1: die, mdice1: die };
}
