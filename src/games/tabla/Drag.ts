import type { CPoint } from "../../framework/geometry.ts";
import type { CTabla } from "./CTabla.ts";
import { carry, letGo, movableAt, onTurn, pickAt } from "./touches.ts";

/** A finger that moves less only taps. */
const FAR = 6;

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
      if (Math.hypot(point.x - start.x, point.y - start.y) < FAR) return;
      const state = onTurn(this.#game);
      if (state) pickAt(this.#game, state, start);
      this.hasMoved = true;
    }
    void carry(this.#game, point);
  }

  /** False when it was a tap. */
  up(point: CPoint): boolean {
    this.#start = undefined;
    if (this.hasMoved && this.#game.movepool >= 0) void letGo(this.#game, point);
    return this.hasMoved;
  }

  /** The device has taken the touch for itself: the checker goes back. */
  cancel(): void {
    this.#start = undefined;
    if (this.hasMoved) this.#game.putBack();
  }
}
