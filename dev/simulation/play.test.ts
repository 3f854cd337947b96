import { expect, test } from "vitest";
import { play } from "./play.ts";

test("people come and go, all see the same deals, and no table stands still", async () => {
  const results = await Promise.all([1, 2, 3, 4, 5, 6, 7, 1].map((seed) => play(seed)));
  expect(results.flatMap(({ seed, failure }) => (failure ? [{ seed, failure }] : []))).toEqual([]);
  for (const { matches, agreed } of results) expect(Math.min(matches, agreed.players)).toBeGreaterThan(0);
  expect(results[7], "The same seed plays the same").toEqual(results[0]);
}, 600_000);
