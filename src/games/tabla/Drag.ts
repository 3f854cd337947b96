import type { CPoint } from "../../framework/geometry.ts";
import type { CTabla } from "./CTabla.ts";
import { carry, letGo, movableAt, onTurn, pickAt } from "./touches.ts";

/** A finger that moves less only taps. */
const FAR = 6;
/** One that is lifted so near to where it came down has slipped. */
const SLIP = 15;

const distance = (a: CPoint, b: CPoint): number => Math.hypot(a.x - b.x, a.y - b.y);

/** A checker goes along with the finger that was put on it, until it is lifted. */
export class Drag {
  readonly #game: CTabla;
  #start: CPoint | undefined;
  /** The last touch was no tap. */
  hasMoved = false;

  constructor(game: CTabla) {
    this.#game = game;
  }

  /** Whether the user's finger, or pointer, can take something along from there. */
  down(point: CPoint): boolean {
    const state = onTurn(this.#game);
    const place = state && movableAt(state, point);
    // Where the picked checker can go, it is about to be let go.
    const isOnChecker = place !== undefined && !this.#game.Marked.includes(place);
    this.#start = isOnChecker ? point : undefined;
    this.hasMoved = false;
    return isOnChecker;
  }

  move(point: CPoint): void {
    const start = this.#start;
    if (!start) return;
    if (!this.hasMoved) {
      if (distance(point, start) < FAR) return;
      const state = onTurn(this.#game);
      if (state) pickAt(this.#game, state, start);
      this.hasMoved = true;
    }
    void carry(this.#game, point);
  }

  /** False when it was a tap. */
  up(point: CPoint): boolean {
    const hasSlipped = this.#start && distance(point, this.#start) < SLIP;
    this.#start = undefined;
    if (!this.hasMoved || this.#game.movepool < 0) return this.hasMoved;
    if (hasSlipped) {
      // The checker stays picked, as after a tap.
      this.#game.poolpoint = undefined;
      this.#game.Invalidate();
    } else void letGo(this.#game, point);
    return true;
  }

  /** The device has taken the touch for itself: the checker goes back. */
  cancel(): void {
    this.#start = undefined;
    if (this.hasMoved) this.#game.putBack();
  }
}
