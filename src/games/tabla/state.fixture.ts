import { CHECKERS, type Checkers, type Variant } from "./board.ts";
import { begin, placeFor, seats, type State } from "./state.ts";

/** A game in which both seats' checkers stand there along their own way; with `turn` also whose turn it is. */
export function stateWith(
  variant: Variant,
  ways: readonly [Checkers, Checkers],
  turn: Partial<State> = {},
): State {
  const places = Array.from({ length: 28 }, (): number[] => []);
  for (const seat of seats) {
    let checker = CHECKERS * (seat - 1);
    for (const [way, count] of Object.entries(ways[seat - 1]))
      for (let n = 0; n < count; n++) places[placeFor(variant, seat, Number(way))].push(checker++);
  }
  return { ...begin(variant, 1), places, ...turn };
}
