import { POINTS, type Side } from "../board.ts";

/** Points as bits, counted along the way of the seat whose checkers are in danger: its enemies come from ahead. */
export type Points = number;

/** Rolls that carry a checker over a distance of more than one die, if it can rest on the points between. */
interface Combination {
  readonly rolls: number;
  /** As steps back from the target. A double rests on each of them, two different dice on either. */
  readonly rests: Points;
  readonly needsAll: boolean;
}

const FARTHEST = 4 * 6;

const combinations: readonly Combination[][] = Array.from({ length: FARTHEST + 1 }, () => []);
for (let die = 1; die <= 6; die++) {
  for (let other = die + 1; other <= 6; other++)
    combinations[die + other].push({ rolls: 2, rests: (1 << die) | (1 << other), needsAll: false });
  let rests = 0;
  for (let distance = 2 * die; distance <= 4 * die; distance += die) {
    rests |= 1 << (distance - die);
    combinations[distance].push({ rolls: 1, rests, needsAll: true });
  }
}

/**
 * The rolls of the other seat that reach a point, each checker counted for itself.
 * `direct` is what a checker counts that one die brings there.
 */
export function shotsAt(point: number, enemies: Points, open: Points, direct: number): number {
  const ahead = enemies >> point;
  const rests = open >> point;
  let rolls = 0;
  for (let distance = 1; ahead >> distance > 0; distance++) {
    if (((ahead >> distance) & 1) === 0) continue;
    if (distance <= 6) rolls += direct;
    for (const way of combinations[distance]) {
      const usable = rests & way.rests;
      if (way.needsAll ? usable === way.rests : usable > 0) rolls += way.rolls;
    }
  }
  return rolls;
}

/** Where the other seat's free checkers stand, seen from the side that meets them. */
export function enemiesOf(other: Side): Points {
  let points = 0;
  for (let point = 0; point < POINTS; point++) if (other[POINTS - 1 - point] > 0) points |= 1 << point;
  return points;
}
