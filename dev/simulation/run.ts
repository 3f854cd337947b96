/** The process of one simulated evening: `run.ts seed minutes game`, with "steps" to print all that is sent. */
import "./clock.ts";
import "./copies.ts";
import type { Result } from "./play.ts";

// Only what is loaded from now on finds the simulated clock and the stand-ins.
const { Simulation } = await import("./Simulation.ts");
const { loadPlay } = await import("./app.ts");
const { games } = await import("../../src/games/games.ts");

// Nobody waits for the result any more.
process.once("disconnect", () => process.exit());
const [seed, minutes, id, steps] = process.argv.slice(2);
/** Each evening has its game, and each evening of a game the next of its variants. */
const ready = games.filter((game) => id === "" || game.id === id);
if (ready.length === 0) throw new Error(`"${id}" is none of ${games.map((game) => game.id).join(", ")}`);
const game = ready[Number(seed) % ready.length];
const option = game.options[Math.floor(Number(seed) / ready.length) % game.options.length];
const tell = steps ? (line: string) => console.log(line) : () => {};
const simulation = new Simulation({ game, option, play: await loadPlay(game) }, tell);
const failure = await simulation.run(Number(seed), Number(minutes)).then(
  () => undefined,
  (error: unknown) => String(error),
);
const { matches, agreed } = simulation.witness;
const result: Result = {
  seed: Number(seed),
  game: game.id,
  matches,
  agreed,
  failure,
  sent: simulation.fingerprint,
};
process.send?.(result, () => process.exit());
