import { chooseMove } from "./ai/chooseMove.ts";
import type { Move } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { PuskPool } from "./moves.ts";
import { choiceOf, type State } from "./state.ts";

/** The computer on its way to a move. */
export interface Search {
  readonly state: State;
  readonly steps: Generator<void, Move>;
}

/** Milliseconds between two frames in which the computer may think. */
const SLICE = 5;

export function startThinking(game: CTabla, state: State): void {
  if (game.search?.state !== state) game.search = { state, steps: chooseMove(choiceOf(state)) };
}

/** Thinks a little further. The move counts only if the game still stands as it did, and the seat is a computer's. */
export async function think(game: CTabla): Promise<void> {
  const { search, state } = game;
  if (!search) return;
  game.search = undefined;
  if (search.state !== state || game.endgame || !game.plays(state.seat)) return;
  const end = Date.now() + SLICE;
  let step = search.steps.next();
  // In the background nobody waits for a frame, and the next step may be far.
  while (!step.done && (Date.now() < end || !game.win.isAppActive)) step = search.steps.next();
  if (step.done) await PuskPool(game, state, step.value);
  else game.search = search;
}
