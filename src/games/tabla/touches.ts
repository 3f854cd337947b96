import { CPoint } from "../../framework/geometry.ts";
import type { Move } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { checkerAt, isOnDie, onSurface, placeAt } from "./hits.ts";
import { FAR_OFF } from "./layout.ts";
import { PuskPool, ThrowDice } from "./moves.ts";
import { FindMarked, moveTo, pick } from "./picking.ts";
import { findPlace, isOff, type State } from "./state.ts";

/** The game, if the user can throw or move now. */
export const onTurn = (game: CTabla): State | undefined =>
  game.isUsersTurn && !game.watch ? game.state : undefined;

/** The place of the user's checkers that is touched, if one of them can move. */
export function movableAt(state: State, point: CPoint): number | undefined {
  const place = checkerAt(state, 1, onSurface(point));
  return place !== undefined && FindMarked(state, place).length > 0 ? place : undefined;
}

/** A tap throws the dice, picks a checker or lets it go. */
export async function tap(game: CTabla, point: CPoint): Promise<void> {
  const state = onTurn(game);
  if (!state) return;
  if (game.movepool >= 0) await letGo(game, point);
  else if (state.mdice.length > 0) pickAt(game, state, point);
  else if (isOnDie(onSurface(point))) {
    game.sit_out_count = 0;
    ThrowDice(game, state);
  }
}

export function pickAt(game: CTabla, state: State, point: CPoint): void {
  const place = movableAt(state, point);
  if (place !== undefined) pick(game, state, place);
}

/** In screen units: in an upright window a point of the board is narrower than a finger. */
const BESIDE = 10;

/** The move to the touched place. A finger that meets nothing there means the marked place beside it. */
function moveAt(game: CTabla, state: State, point: CPoint): Move | undefined {
  const moveBeside = (distance: number): Move | undefined =>
    moveTo(game, state, placeAt(onSurface(new CPoint(point.x + distance, point.y))));
  const move = moveBeside(0);
  if (move || checkerAt(state, 1, onSurface(point)) !== undefined) return move;
  const [left, right] = [moveBeside(-BESIDE), moveBeside(BESIDE)];
  // Between two it is not clear.
  return left && right ? undefined : (left ?? right);
}

/** The picked checker goes where the point lies, or back. */
export async function letGo(game: CTabla, point: CPoint): Promise<void> {
  const state = onTurn(game);
  const move = state && moveAt(game, state, point);
  if (move) await PuskPool(game, state, move);
  else game.putBack();
}

/** The second tap on a checker moves it: of two places to the one that the larger die reaches. False elsewhere. */
export async function doubleTap(game: CTabla, point: CPoint): Promise<boolean> {
  const state = onTurn(game);
  const isSame = state && game.movepool >= 0 && movableAt(state, point) === findPlace(state, game.movepool);
  const move = isSame && moveTo(game, state, game.Marked.at(-1));
  if (!move) return false;
  await PuskPool(game, state, move);
  return true;
}

/** The picked checker follows the pointer; far beside the board it goes off by itself. */
export async function carry(game: CTabla, point: CPoint): Promise<void> {
  if (game.movepool < 0 || !onTurn(game)) return;
  game.poolpoint = onSurface(point);
  game.Invalidate();
  if (game.poolpoint.x < FAR_OFF && game.Marked.some(isOff)) await letGo(game, point);
}

/** What the pointer can do there. */
export function cursorAt(game: CTabla, point: CPoint): string {
  const state = onTurn(game);
  if (!state) return "default";
  if (game.movepool >= 0) return "grabbing";
  if (state.mdice.length === 0) return isOnDie(onSurface(point)) ? "pointer" : "default";
  return movableAt(state, point) === undefined ? "default" : "grab";
}
