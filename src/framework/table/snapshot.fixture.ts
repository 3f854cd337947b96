import { seeded } from "../../platform/chance.fixture.ts";

/** So many snapshots, each of up to `longest` items: these numbers of the game, and what fits nowhere. */
export function anySnapshots(count: number, longest: number, numbers: readonly number[]): string[] {
  const random = seeded(1);
  const items = ["", "-1", "x", "1e9", "0.5", "1", "2", "3", ...numbers];
  return Array.from({ length: count }, () =>
    Array.from({ length: longest * random() }, () => items[Math.floor(items.length * random())]).join("?"),
  );
}
