/**
 * Plays simulated evenings on all processors until so many matches are over: `npm run simulate -- --matches 100000`.
 * `--seed 17` plays one of them again and prints everything that is sent; `--game Bridge` plays that game alone.
 */
import { randomInt } from "node:crypto";
import { availableParallelism } from "node:os";
import { parseArgs } from "node:util";
import { play } from "./simulation/play.ts";

const { values } = parseArgs({
  options: {
    matches: { type: "string", default: "1000" },
    seed: { type: "string" },
    game: { type: "string" },
  },
});

const game = values.game ? ` --game ${values.game}` : "";

function fail(seed: number, failure: string): never {
  console.error(`\nSeed ${seed}: ${failure}\nTo see it again: npm run simulate --${game} --seed ${seed}`);
  process.exit(1);
}

if (values.seed) {
  const { seed, matches, failure } = await play(Number(values.seed), { game: values.game, printSteps: true });
  if (failure) fail(seed, failure);
  console.log(`\n${matches} matches, and nothing went wrong.`);
  process.exit();
}

const wanted = Number(values.matches);
const started = performance.now();
let over = 0;
let nextSeed = randomInt(1_000_000_000);

function report(matches: number): void {
  const percent = Math.floor((100 * over) / wanted);
  over += matches;
  if (Math.floor((100 * over) / wanted) === percent) return;
  const minutes = ((performance.now() - started) / 60_000).toFixed(1);
  console.log(`${over} of ${wanted} matches after ${minutes} minutes`);
  if (over >= wanted) process.exit();
}

async function playOn(): Promise<never> {
  for (;;) {
    const { seed, matches, failure } = await play(nextSeed++, { game: values.game });
    if (failure) fail(seed, failure);
    report(matches);
  }
}
await Promise.all(Array.from({ length: availableParallelism() }, playOn));
