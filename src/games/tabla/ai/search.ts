import {
  BESIDE,
  CHECKERS,
  type Move,
  OFF,
  play,
  POINTS,
  type Position,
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

const powers = Array.from({ length: CHECKERS + 2 }, (_, n) => 2 ** n);

/** The own side as one number: in bits, a one for each checker and a zero behind each place. */
export function keyOf({ own }: Position): number {
  let key = 0;
  for (const count of own) key = (key + 1) * powers[Math.abs(count) + 1] - 2;
  return key;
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
      for (const move of movesWith(from, die)) {
        const position = play(from, move);
        const key = keyOf(position);
        if (seen.has(key)) continue;
        seen.add(key);
        next.push({ first, position });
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
