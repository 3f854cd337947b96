import { expect, test } from "vitest";
import type { Variant } from "../board.ts";
import { playGames } from "./selfPlay.fixture.ts";

test.each<readonly [Variant, games: number]>([
  [0, 200],
  [1, 100],
  [2, 5],
])("computers play variant %i by the rules until somebody wins, and fast", (variant, games) => {
  const { time, moves } = playGames(variant, games);
  expect(time / moves).toBeLessThan(10);
});
