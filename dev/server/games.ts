import type { Relay } from "../../src/framework/relay.ts";
import { games } from "../../src/games/games.ts";

export interface GameDefinition extends Relay {
  readonly name: string;
  readonly seats: 2 | 3 | 4;
}

/** Each game brings its own rules. */
async function definitions(): Promise<GameDefinition[]> {
  const relays = games.map(async ({ build, online }) => {
    const { relay } = await import(`../../src/games/${build.toLowerCase()}/relay.ts`);
    return online.map(({ name, seats }) => ({ name, seats, ...(relay as Relay) }));
  });
  return (await Promise.all(relays)).flat();
}

const known = await definitions();

/** A game that can be played here. */
export const findGame = (name: string): GameDefinition | undefined =>
  known.find((game) => game.name === name);
