import { RandNumber } from "../../framework/chance.ts";
import type { Move } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { InitRezDlg } from "./gameEnd.ts";
import { tellMove, tellThrow } from "./sending.ts";
import {
  moveChecker,
  passBlocked,
  placeFor,
  type State,
  THROWS,
  throwDice,
  topChecker,
  winnerOf,
} from "./state.ts";

const DICE_SOUND = 1111;
const CHECKER_SOUND = 0;

/** The seat on turn throws, if it plays here. */
export function ThrowDice(game: CTabla, state: State): void {
  const value = RandNumber(THROWS);
  showThrow(game, state, value);
  tellThrow(game, value);
  if (state.seat === 1) game.tellStart();
}

export function showThrow(game: CTabla, state: State, value: number): void {
  game.win.m_sndSound.Play(DICE_SOUND);
  game.change(throwDice(state, value));
}

/** The seat on turn moves a checker, if it plays here (puskane na pul: letting a checker go). */
export async function PuskPool(game: CTabla, state: State, { from, to }: Move): Promise<void> {
  const { seat, variant } = state;
  const checker = topChecker(state, seat, placeFor(variant, seat, from));
  const next = moveChecker(state, checker, placeFor(variant, seat, to));
  tellMove(game, state, next, checker);
  await showMove(game, next);
}

/** A checker has moved, and may have won the game. */
export async function showMove(game: CTabla, next: State): Promise<void> {
  game.win.m_sndSound.Play(CHECKER_SOUND);
  game.change(next);
  const winner = winnerOf(next);
  if (winner) await InitRezDlg(game, winner);
}

/** A turn without a move left is passed. Nobody tells the others of it: they see it themselves. */
export function settle(game: CTabla): void {
  const next = game.state && passBlocked(game.state);
  if (next && next !== game.state) game.change(next);
}
