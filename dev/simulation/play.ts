import { fork } from "node:child_process";
import { fileURLToPath } from "node:url";

export interface Result {
  readonly seed: number;
  /** What was played. */
  readonly game: string;
  /** Matches played to their end. */
  readonly matches: number;
  /** How often a player, or a watcher, has seen a deal as another player did, and a table as its host did. */
  readonly agreed: { readonly players: number; readonly watchers: number; readonly tables: number };
  /** What went wrong. */
  readonly failure: string | undefined;
  /** Stands for all that was sent, and when. */
  readonly sent: string;
}

/** How long an evening is. */
const MINUTES = 60;

interface Options {
  /** The game's id; usually each evening has another one, by its seed. */
  readonly game?: string;
  readonly printSteps?: boolean;
}

/** Plays one evening in a process of its own: the same seed always plays the same. */
export function play(seed: number, { game = "", printSteps = false }: Options = {}): Promise<Result> {
  const args = [String(seed), String(MINUTES), game, ...(printSteps ? ["steps"] : [])];
  const run = fork(fileURLToPath(new URL("run.ts", import.meta.url)), args, { execArgv: [] });
  return new Promise((resolve, reject) => {
    run.once("message", (result) => resolve(result as Result));
    run.once("error", reject);
    run.once("exit", (code, signal) =>
      reject(new Error(`The process of seed ${seed} ended with ${signal ?? code}`)),
    );
  });
}
