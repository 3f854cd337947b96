import {
  BESIDE,
  CHECKERS,
  type Move,
  OFF,
  play,
  POINTS,
  type Position,
  type Side,
  TAPA,
  target,
  type Variant,
} from "../board.ts";

/** A position that the computer can reach in this turn, and the first move of the way there. */
export interface Reached {
  readonly first: Move;
  readonly position: Position;
}

export type Evaluate = (position: Position) => number;

/** A search that pauses at every `yield`, so that the table can be drawn meanwhile. */
export type Search<T> = Generator<void, T>;

const points = Array.from({ length: POINTS }, (_, point) => point);
const foremostFirst = [...[...points].reverse(), BESIDE];
const secondHalfFirst = [...points.slice(12), ...points.slice(0, 12), BESIDE];

/** Where the computer looks for a move: of equally good ones it makes the first. */
const sources: Readonly<Record<Variant, readonly number[]>> = [foremostFirst, foremostFirst, secondHalfFirst];

/** What can be played with a die. In Tapa bearing off has rules of its own. */
export function movesWith(position: Position, die: number): Move[] {
  const moves: Move[] = [];
  for (const from of sources[position.variant]) {
    const to = target(position, from, die);
    if (to !== undefined && (to !== OFF || position.variant !== TAPA)) moves.push({ from, to, die });
  }
  return moves;
}

/** Beside the board, the points, and off: each checker only ever gets to a later place. */
const rankOf = (place: number): number => (place === BESIDE ? 0 : place + 1);
const bits = Array.from({ length: BESIDE + 1 + CHECKERS }, (_, n) => 2 ** n);

/**
 * Tells the numbers of the sides that are one move further on; no two sides have the same. Written in bits, a side
 * is a one for each checker and a zero for the end of each place. A move takes a one out and puts it in higher up,
 * and what lies between comes down by a bit.
 */
export function keysAfter(side: Side): (move: Move) => number {
  /** How many checkers stand up to the end of each place, and their bits. */
  const counts: number[] = [];
  const sums: number[] = [];
  let count = 0;
  let sum = 0;
  for (let rank = 0; rank <= BESIDE; rank++) {
    const here = Math.max(0, side[rank === 0 ? BESIDE : rank - 1]);
    sum += bits[rank + count + here] - bits[rank + count];
    count += here;
    counts.push(count);
    sums.push(sum);
  }
  return ({ from, to }) => {
    const start = rankOf(from);
    const end = rankOf(to);
    const between = sums[end] - sums[start];
    return sum - bits[start + counts[start] - 1] - between / 2 + bits[end + counts[end] - 1];
  };
}

/** The positions after each move with a die. */
export const start = (position: Position, die: number): Reached[] =>
  movesWith(position, die).map((first) => ({ first, position: play(position, first) }));

/** Every position one move further on. */
export function* extended(reached: readonly Reached[], die: number): Search<Reached[]> {
  const found: Reached[] = [];
  for (const { first, position } of reached) {
    for (const move of movesWith(position, die)) found.push({ first, position: play(position, move) });
    yield;
  }
  return found;
}

/**
 * The positions after as many equal dice as any way allows, each of them once: where the own checkers stand then
 * tells as well whom they have hit.
 */
export function* playedOut(position: Position, dice: readonly number[]): Search<Reached[]> {
  let reached = start(position, dice[0]);
  for (const die of dice.slice(1)) {
    const next: Reached[] = [];
    const seen = new Set<number>();
    for (const { first, position: from } of reached) {
      const keyAfter = keysAfter(from.own);
      for (const move of movesWith(from, die)) {
        const key = keyAfter(move);
        if (seen.has(key)) continue;
        seen.add(key);
        next.push({ first, position: play(from, move) });
      }
      yield;
    }
    if (next.length === 0) break;
    reached = next;
  }
  return reached;
}

/** The first of those that are worth most. */
export function* best(reached: readonly Reached[], evaluate: Evaluate): Search<Reached> {
  let [found] = reached;
  let highest = -Infinity;
  for (const one of reached) {
    const score = evaluate(one.position);
    if (score > highest) {
      highest = score;
      found = one;
    }
    yield;
  }
  return found;
}
