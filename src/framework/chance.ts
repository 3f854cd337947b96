import { random } from "../platform/chance.ts";

/** A whole number from 0 to n - 1. */
export const RandNumber = (n: number): number => Math.floor(random() * n);

/** A whole number from 1 to n, such as a seat that starts. */
export const RandKoiZapochva = (n: number): number => RandNumber(n) + 1;

/** Shuffles the list in place and returns it. */
export function randomShuffle<T>(list: T[]): T[] {
  for (let i = list.length - 1; i > 0; i--) {
    const j = RandNumber(i + 1);
    [list[i], list[j]] = [list[j], list[i]];
  }
  return list;
}
