import type { CBelot4Players } from "./CBelot4Players.ts";
import { land } from "../../framework/cards/flight.ts";
import { Phase } from "./phases.ts";
import { playStep } from "./play.ts";
import { closeTrick, collectStep } from "./trickEnd.ts";

/** More than all cards and tricks of a deal, whatever has arrived. */
const MOST_STEPS = 100;

/**
 * The table deals anew, and here the last deal is still shown: a watcher may be slow, a new host too quick. What has
 * arrived of it is played at once, so that nobody misses its end.
 */
export function catchUp(game: CBelot4Players): void {
  for (let step = 0; step < MOST_STEPS && game.Faza === Phase.play; step++) {
    land(game);
    closeTrick(game);
    if (game.strelka > 0) void collectStep(game);
    else if (game.watch || game.KoiENaRed > 1) void playStep(game);
  }
}
