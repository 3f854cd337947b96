import { expect, test } from "vitest";
import type { Variant } from "../board.ts";
import { playGames } from "./selfPlay.fixture.ts";

test.each<readonly [Variant, games: number]>([
  [0, 100],
  [1, 50],
  [2, 3],
])(
  "computers play variant %i by the rules until somebody wins",
  (variant, games) => expect(() => playGames(variant, games)).not.toThrow(),
  60_000,
);
