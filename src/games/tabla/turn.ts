import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { mayMoveForUser } from "../../framework/table/clock.ts";
import type { CTabla } from "./CTabla.ts";
import { placeAt } from "./hits.ts";
import { PuskPool, settle, ThrowDice } from "./moves.ts";
import { moveTo, usersMoves } from "./picking.ts";
import type { State } from "./state.ts";
import { startThinking } from "./thinking.ts";

/** A step of the game, about once a second: whoever can't move loses his turn, and the computer plays. */
export async function turnStep(game: CTabla): Promise<void> {
  const { state } = game;
  if (!state || game.endgame) return;
  settle(game);
  if (game.state !== state) return;
  if (!game.plays(state.seat)) await helpUser(game, state);
  else if (state.mdice.length === 0) ThrowDice(game, state);
  else startThinking(game, state);
}

/** The dice can throw themselves, but for the first throw at an online table. The clock acts for a user who doesn't. */
async function helpUser(game: CTabla, state: State): Promise<void> {
  if (!game.isUsersTurn || game.watch) return;
  const hasToThrow = state.mdice.length === 0;
  const isAutomatic = CGlobalSettings.automatic_td && (game.SP || game.op_start || game.hasScore);
  const isLate = game.OP && game.online_timer <= 0;
  if (hasToThrow && isAutomatic) ThrowDice(game, state);
  else if (!isLate || !mayMoveForUser(game)) return;
  else if (hasToThrow) ThrowDice(game, state);
  else await PuskPool(game, state, moveTo(game, state, heldOver(game)) ?? usersMoves(state)[0]);
}

/** Where the user holds a checker, he may as well let it go. */
const heldOver = ({ poolpoint }: CTabla): number | undefined => poolpoint && placeAt(poolpoint);
