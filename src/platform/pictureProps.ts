/** In screen units. Without a place the picture stands in the flow of its siblings. */
export interface PictureProps {
  readonly address: string;
  readonly x?: number;
  readonly y?: number;
  readonly width: number;
  readonly height: number;
  readonly opacity?: number;
  readonly color?: string;
}

/** Together some minutes, in which a line comes back. */
const MOST_TRIES = 20;
const LONGEST_PAUSE = 15_000;

/** A picture has not come, as often before: the line may have failed for a moment. */
export function nextTry(tries: number, ask: () => void): void {
  if (tries < MOST_TRIES) setTimeout(ask, Math.min(1000 * 2 ** tries, LONGEST_PAUSE));
}
