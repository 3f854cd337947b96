import type { CCardGame } from "./CCardGame.ts";
import { land } from "./flight.ts";

/** More than all cards and tricks of a deal, whatever has arrived. */
const MOST_STEPS = 200;

/**
 * The table deals anew, and here the last deal is still shown: a watcher may be slow, a new host too quick. What has
 * arrived of it is played at once, so that nobody misses its end.
 */
export function catchUp(game: CCardGame): void {
  for (let step = 0; step < MOST_STEPS && game.isInPlay; step++) {
    land(game);
    void game.Timer1();
    void game.Timer4();
    if (game.watch || game.awaited !== 1) void game.Timer3();
  }
}
