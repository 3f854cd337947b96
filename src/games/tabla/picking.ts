import { legalMoves, type Move } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { findPlace, placeFor, positionFor, type State, topChecker } from "./state.ts";

/** The user's checker between his first touch and his move. */

export const usersMoves = (state: State): Move[] => legalMoves(positionFor(state, 1), state.mdice);

/** The places to which his uppermost checker can go from there; with two dice the larger one comes last. */
export function FindMarked(state: State, place: number): number[] {
  const targets = usersMoves(state)
    .filter(({ from }) => placeFor(state.variant, 1, from) === place)
    .map(({ to }) => placeFor(state.variant, 1, to));
  return [...new Set(targets)];
}

export function pick(game: CTabla, state: State, place: number): void {
  game.movepool = topChecker(state, 1, place);
  game.Marked = FindMarked(state, place);
  game.sit_out_count = 0;
  game.Invalidate();
}

/** The move that takes the picked checker to a place, if he may make it. */
export const moveTo = (game: CTabla, state: State, place: number | undefined): Move | undefined =>
  usersMoves(state).find(
    ({ from, to }) =>
      placeFor(state.variant, 1, to) === place &&
      placeFor(state.variant, 1, from) === findPlace(state, game.movepool),
  );
