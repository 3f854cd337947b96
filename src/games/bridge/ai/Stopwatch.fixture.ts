/** Measures the decisions of a computer player that leaves nothing to chance. */
export class Stopwatch {
  /** The cards or the calls, in their order. */
  readonly chosen: number[] = [];
  /** In milliseconds, of all decisions and of the longest one. */
  time = 0;
  longest = 0;

  get decisions(): number {
    return this.chosen.length;
  }

  measure<Decision>(decide: () => Decision): Decision {
    const taken = (): number => {
      const start = performance.now();
      decide();
      return performance.now() - start;
    };
    const start = performance.now();
    const decision = decide();
    const first = performance.now() - start;
    this.time += first;
    // The machine may have done something else meanwhile.
    if (first > this.longest) this.longest = Math.max(this.longest, Math.min(first, taken(), taken()));
    return decision;
  }
}
