import { expect, test } from "vitest";
import { playMatch } from "./deals.fixture.ts";

test("Computers choose, draw, swap and play whole matches by the rules", () => {
  const matches = Array.from({ length: 18 }, (_, seed) => playMatch(seed, ([9, 15, 21] as const)[seed % 3]));
  for (const { rows } of matches)
    for (const [first, second, third] of rows) expect(first + second + third).toBe(0);
  const chosen = matches.flatMap(({ games }) => games);
  expect(new Set(chosen), "Every game is chosen").toEqual(new Set([0, 1, 2, 3, 4, 5]));
  expect(matches.some(({ drawn }) => drawn > 0)).toBe(true);
});
