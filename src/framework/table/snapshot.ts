import { _ttoi, IntToString } from "../numbers.ts";

/** The whole table for somebody who begins to watch: one field of texts and numbers, each with a "?" behind it. */

type Item = string | number | boolean;

const write = (item: Item): string => (typeof item === "string" ? item : IntToString(Number(item)));

export const writeSnapshot = (items: readonly Item[]): string =>
  items.map((item) => `${write(item)}?`).join("");

/** Takes one item after the other. A snapshot may hold anything. */
export class SnapshotReader {
  readonly #items: string[];

  constructor(snapshot: string) {
    this.#items = snapshot.split("?");
  }

  text(): string {
    return this.#items.shift() ?? "";
  }

  /** A whole number from 0 to `most`; anything else counts as 0. */
  upTo(most: number): number {
    const number = _ttoi(this.#items.shift());
    return Number.isInteger(number) && number >= 0 && number <= most ? number : 0;
  }

  flag(): boolean {
    return this.text() === "1";
  }
}
