/** Measures the decisions of a computer player that leaves nothing to chance. */
export class Stopwatch {
  decisions = 0;
  /** In milliseconds, of all decisions and of the longest one. */
  time = 0;
  longest = 0;

  measure<Decision>(decide: () => Decision): Decision {
    const taken = (): number => {
      const start = performance.now();
      decide();
      return performance.now() - start;
    };
    const start = performance.now();
    const decision = decide();
    const first = performance.now() - start;
    this.decisions++;
    this.time += first;
    // The machine may have done something else meanwhile.
    if (first > this.longest) this.longest = Math.max(this.longest, Math.min(first, taken(), taken()));
    return decision;
  }
}
