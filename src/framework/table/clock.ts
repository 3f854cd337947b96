import type { CMain } from "../CMain.ts";
import { NO_TIME_SOUND } from "../signals.ts";

/** Seconds left when the user is warned. */
const WARNING = 5;

/** A step of the move clock. It runs when somebody else plays here, and acts for a user who does not. */
export function clockStep(game: CMain, seconds: number): void {
  if (!game.OP || game.watch || !game.hasCompany) return;
  // Whoever comes back after a long time still has some for his move.
  const passed = Math.min(seconds, Math.floor(game.online_timer_time / 3));
  game.online_timer = Math.max(0, game.online_timer - passed);
  if (game.online_timer === WARNING && game.isWarned) game.win.m_sndSound.Play(NO_TIME_SOUND);
  // What he has left open is closed for him.
  if (game.online_timer <= 0 && game.closeForgotten()) game.restartClock();
  game.Invalidate();
}

/** The clock may make this move for the user. Several times in a row, and he leaves the table. */
export function mayMoveForUser(game: CMain): boolean {
  game.sit_out_count++;
  if (game.sit_out_count < game.sit_out_drop) return true;
  game.win.connection.AutoSitOut();
  return false;
}
