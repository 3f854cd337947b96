import { Drawable } from "../../framework/Drawable.ts";

/** Rows in the order in which they came, each known by its name. They follow hundreds of messages a second. */
export class Rows<Row> extends Drawable {
  readonly #rows = new Map<string, Row>();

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
}
