import { belote } from "./belote/game.ts";
import { blato } from "./blato/game.ts";
import { bridge } from "./bridge/game.ts";
import { elsewhere } from "./elsewhere.ts";
import type { Game, KnownGame, OnlineTable } from "./Game.ts";
import { nssc } from "./nssc/game.ts";
import { santase } from "./santase/game.ts";
import { tabla } from "./tabla/game.ts";

/** The games that are played here, in the order of the game chooser. A new one is a folder and a line here. */
const played = [belote, bridge, tabla, nssc, blato, santase] as const;

export type GameId = (typeof played | typeof elsewhere)[number]["id"];

/** A game that is played here. */
export type PlayedGame = Game & { readonly id: GameId };

export const games: readonly PlayedGame[] = played;

const known: ReadonlyMap<string, KnownGame> = new Map(
  [...played, ...elsewhere].map((game) => [game.id, game]),
);

/** What is known of a game; nothing while there is none. */
export const findGame = (id: GameId | ""): KnownGame | undefined => known.get(id);

/** A kind of table, and its game. */
export type KnownTable = OnlineTable & { readonly game: GameId };

export const onlineTables: readonly KnownTable[] = [...played, ...elsewhere].flatMap(({ id, online }) =>
  online.map((table: OnlineTable) => ({ ...table, game: id })),
);
