import { Drawable } from "../../framework/Drawable.ts";

/** Milliseconds between two drawings: nobody reads faster, and scrolling needs the time. */
const PAUSE = 100;

/** Rows in the order in which they came, each known by its name. Dozens of messages a second change them. */
export class Rows<Row> extends Drawable {
  readonly #rows = new Map<string, Row>();
  #drawn = 0;
  #isWaiting = false;

  get(name: string): Row | undefined {
    return this.#rows.get(name);
  }

  all(): Iterable<Row> {
    return this.#rows.values();
  }

  /** Takes the place of an older row of this name. */
  set(name: string, row: Row): void {
    this.#rows.set(name, row);
    this.Invalidate();
  }

  delete(name: string): void {
    if (this.#rows.delete(name)) this.Invalidate();
  }

  clear(): void {
    this.#rows.clear();
    this.Invalidate();
  }

  override Invalidate(): void {
    if (this.#isWaiting) return;
    this.#isWaiting = true;
    const draw = (): void => {
      this.#isWaiting = false;
      this.#drawn = Date.now();
      super.Invalidate();
    };
    // The device's clock may have been set back meanwhile.
    const rest = Math.min(PAUSE, this.#drawn + PAUSE - Date.now());
    setTimeout(draw, Math.max(0, rest));
  }
}
