import type { CBelot4Players } from "./CBelot4Players.ts";
import { Phase } from "./phases.ts";

/** Seconds left when the user is warned. */
const WARNING = 5;
const NO_TIME_SOUND = 1113;

/** A second of the move clock. It runs when somebody else plays here, and acts for a user who does not. */
export function clockStep(game: CBelot4Players): void {
  if (!game.OP || game.watch || !game.hasCompany) return;
  // In the background a step comes with each message only.
  const seconds = game.win.isAppActive ? 1 : Math.floor(game.online_timer_time / 3);
  if (game.online_timer > 0) game.online_timer -= seconds;
  if (game.online_timer === WARNING && game.isUsersTurn) game.win.m_sndSound.Play(NO_TIME_SOUND);
  if (game.online_timer <= 0) closeForgotten(game);
  game.Invalidate();
}

/** A forgotten bid is a pass, and a forgotten score has been read. */
function closeForgotten(game: CBelot4Players): void {
  const isScoring = game.Faza === Phase.scoring;
  if (game.m_n.shown) game.m_n.say(0);
  else if (isScoring && game.m_rez.shown) game.m_rez.OnOK();
  else if (isScoring && game.m_orez.shown) game.m_orez.OnOK();
  else return;
  game.restartClock();
}
