import { availableParallelism } from "node:os";
import { expect, test } from "vitest";
import { games } from "../../src/games/games.ts";
import { play, type Result } from "./play.ts";

/** Some evenings of each game, which take about a minute; the first one is played twice. */
const seeds = [1, ...Array.from({ length: 24 }, (_, i) => i + 1)];

test("people come and go, all see the same deals, and no table stands still", async () => {
  const results: Result[] = [];
  const playOn = async (): Promise<void> => {
    for (let seed = seeds.pop(); seed; seed = seeds.pop()) results.push(await play(seed));
  };
  await Promise.all(Array.from({ length: availableParallelism() }, playOn));
  expect(results.flatMap(({ seed, failure }) => (failure ? [{ seed, failure }] : []))).toEqual([]);
  for (const { id } of games) {
    const evenings = results.filter(({ game }) => game === id);
    for (const count of [
      ({ matches }: Result) => matches,
      ({ agreed }: Result) => agreed.players,
      ({ agreed }: Result) => agreed.watchers,
      ({ agreed }: Result) => agreed.tables,
    ])
      expect(evenings.reduce((sum, evening) => sum + count(evening), 0)).toBeGreaterThan(0);
  }
  const [once, again] = results.filter(({ seed }) => seed === 1);
  expect(again, "The same seed plays the same").toEqual(once);
}, 600_000);
