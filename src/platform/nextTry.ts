/** Together some minutes, in which a line comes back. */
const MOST_TRIES = 20;
const LONGEST_PAUSE = 15_000;

/** A file has not come, as often before: the line may have failed for a moment, and it is asked for again. */
export function nextTry(tries: number, ask: () => void): void {
  if (tries < MOST_TRIES) setTimeout(ask, Math.min(1000 * 2 ** tries, LONGEST_PAUSE));
}
