import { belote } from "./games/belote.ts";
import type { Rule, Widths } from "./relay.ts";

/** What the server knows of a game: nothing of its play, only who tells whom what. */
export interface GameRules {
  readonly rules: readonly Rule[];
  readonly widths: Widths;
  /** Cards that every client gets in a deal. Whoever lacks some of them can't go on without the host. */
  readonly cards: number;
  /** Letters other than a deal's by which a player gets to know the whole table. */
  readonly showsTable?: readonly string[];
  /**
   * The question for a watcher's snapshot and the letter in which he gets it. Some hosts have nothing to show
   * until some milliseconds after the start of a deal.
   */
  readonly snapshot: { readonly ask: string; readonly answer: string; readonly after?: number };
  /** Whoever the host accepts plays at once and doesn't wait for the next deal. */
  readonly sitsAtOnce?: boolean;
  /** Whether a new host is told who is ready for the next deal: usually once, when it takes over. */
  readonly tellsReady?: "never" | "twice";
}

export interface GameDefinition extends GameRules {
  readonly name: string;
  readonly seats: 2 | 3 | 4;
}

/** A game that can't be played here yet. */
const notYet: GameRules = { rules: [], widths: {}, cards: 0, snapshot: { ask: "", answer: "" } };

const games: readonly GameDefinition[] = [
  { name: "Belote 4 Players", seats: 4, ...belote },
  { name: "Bridge Rubber", seats: 4, ...notYet },
  { name: "Duplicate Bridge", seats: 4, ...notYet },
  { name: "Ludo", seats: 4, ...notYet },
  { name: "Sergeant Major (3-5-8)", seats: 3, ...notYet },
  { name: "Schnapsen (66)", seats: 2, ...notYet },
  { name: "Backgammon", seats: 2, ...notYet },
  { name: "Backgammon - Tapa", seats: 2, ...notYet },
  { name: "Backgammon - Gulbara", seats: 2, ...notYet },
  { name: "Backgammon 3 in 1", seats: 2, ...notYet },
];

/** A game that can be played here. */
export const findGame = (name: string): GameDefinition | undefined =>
  games.find((game) => game.name === name && game.rules.length > 0);
