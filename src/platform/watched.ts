/** A value of the device that a test sets and the app watches. */
export class Watched<T> {
  #value: T;
  readonly #reports = new Set<(value: T) => void>();

  constructor(value: T) {
    this.#value = value;
  }

  set(value: T): void {
    this.#value = value;
    for (const report of this.#reports) report(value);
  }

  /** Reports the value now and after each change, until the returned function is called. */
  watch(report: (value: T) => void): () => void {
    this.#reports.add(report);
    report(this.#value);
    return () => void this.#reports.delete(report);
  }
}
