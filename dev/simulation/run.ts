/** The process of one simulated evening: `run.ts seed minutes`, with "steps" to print all that is sent. */
import "./clock.ts";
import "./copies.ts";
import type { Result } from "./play.ts";

// Only what is loaded from now on finds the simulated clock and the stand-ins.
const { Simulation } = await import("./Simulation.ts");
const { loadPlay } = await import("./app.ts");
const { games } = await import("../../src/games/games.ts");

// Nobody waits for the result any more.
process.once("disconnect", () => process.exit());
const [seed, minutes, steps] = process.argv.slice(2);
/** Each evening has its game. */
const ready = games.filter(({ load }) => load);
const game = ready[Number(seed) % ready.length];
const simulation = new Simulation(game, await loadPlay(game), steps ? (line) => console.log(line) : () => {});
const failure = await simulation.run(Number(seed), Number(minutes)).then(
  () => undefined,
  (error: unknown) => String(error),
);
const { matches, agreed } = simulation.witness;
const result: Result = { seed: Number(seed), matches, agreed, failure, sent: simulation.fingerprint };
process.send?.(result, () => process.exit());
