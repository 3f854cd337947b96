import type { CCardGame } from "./CCardGame.ts";
import { land } from "./flight.ts";

/** More than all cards, bids and tricks of a deal, whatever has arrived. */
const MOST_STEPS = 400;

/** Takes the table on without any delay, as far as nobody has to make up his mind. */
function goOn(game: CCardGame): void {
  land(game);
  void game.Timer1();
  void game.Timer4();
  if (!game.watch && game.awaited === 1) return;
  void game.Timer2();
  void game.Timer3();
}

/**
 * The table deals anew, and here the last deal is still shown: a watcher may be slow, a new host too quick. What has
 * arrived of it is played at once, so that nobody misses its end.
 */
export function catchUp(game: CCardGame): void {
  settle(game);
  for (let step = 0; step < MOST_STEPS && game.isInPlay; step++) goOn(game);
}

/** Plays at once what has arrived and waits for its turn: somebody is about to be told how the table stands. */
export function settle(game: CCardGame): void {
  const isWaiting = (): boolean => game.message.Check() || game.amessage.Check();
  for (let step = 0; step < MOST_STEPS && isWaiting(); step++) goOn(game);
}
