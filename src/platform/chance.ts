let source: () => number = Math.random;

/** A number from 0 up to, but not including, 1. */
export const random = (): number => source();

/** Replaces chance, such as by a seeded sequence; without a source it is chance again. */
export function setRandom(next: () => number = Math.random): void {
  source = next;
}
