import { onNextFrame } from "../platform/frames";

/**
 * An object that plays and is drawn elsewhere. It knows nothing of its drawings but that they follow it:
 * after `Invalidate()` they read it again with the next frame, however many changes there were.
 */
export class Drawable {
  #version = 0;
  #pending = false;
  readonly #drawings = new Set<() => void>();

  Invalidate(): void {
    if (this.#pending) return;
    if (this.#drawings.size === 0) {
      // A drawing that has read it but doesn't follow it yet will see that it is out of date.
      this.#version++;
      return;
    }
    this.#pending = true;
    onNextFrame(() => {
      this.#pending = false;
      this.#version++;
      for (const redraw of this.#drawings) redraw();
    });
  }

  /** For `useDrawable`: calls back after each change, until the returned function is called. */
  readonly follow = (redraw: () => void): (() => void) => {
    this.#drawings.add(redraw);
    return () => this.#drawings.delete(redraw);
  };

  /** For `useDrawable`: differs whenever the object has to be drawn again. */
  readonly version = (): number => this.#version;
}
