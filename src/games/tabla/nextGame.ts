import type { CTabla } from "./CTabla.ts";
import { SendKoiENaRed } from "./sending.ts";
import { tableSnapshot } from "./snapshot.ts";

/** The host begins a game when both players are ready, or when it has taken over a table without one. */
export function startNext(game: CTabla): void {
  const { endgame, PG, POP, Server, state } = game;
  const isReady = endgame && PG[1] && (PG[2] || !POP[2]);
  if (!Server || (state && !isReady)) return;
  // Before the new game: he gets to know the match from the old one.
  if (game.wait_opplayers[2]) letSitDown(game);
  PG[1] = false;
  PG[2] = !POP[2];
  game.InitGame();
  SendKoiENaRed(game);
}

/** Whoever was accepted takes the computer's seat, and plays on from there. */
export function letSitDown(game: CTabla): void {
  game.nameSeat(2, game.wait_opnames[2]);
  game.wait_opplayers[2] = false;
  game.wait_opnames[2] = "";
  game.POP[2] = game.PG[2] = true;
  if (game.HaveWatch) game.tell("$|s|1");
  game.tell(`$|c|${tableSnapshot(game)}`);
  if (!game.endgame) game.tell("$|y");
  game.restartClock();
}
