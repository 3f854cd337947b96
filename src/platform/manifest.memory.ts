import { GAME as built } from "./manifest.ts";

export * from "./manifest.ts";

/** Takes the place of the value that was built in. */
export let GAME = built;

export function setGame(game: typeof GAME): void {
  GAME = game;
}
