/** Lets something happen so many times within a span of milliseconds; what goes beyond is refused. */
export class Limit {
  readonly #most: number;
  readonly #span: number;
  readonly #times: number[] = [];

  constructor(most: number, span: number) {
    this.#most = most;
    this.#span = span;
  }

  /** Whether it may happen now. */
  allows(): boolean {
    const now = Date.now();
    if (now - (this.#times.at(-this.#most) ?? -Infinity) < this.#span) return false;
    this.#times.push(now);
    if (this.#times.length > this.#most) this.#times.shift();
    return true;
  }
}
