import { beloteRules, beloteWidths } from "./games/belote.ts";
import type { Rule, Widths } from "./relay.ts";

export interface GameDefinition {
  readonly name: string;
  readonly seats: 2 | 3 | 4;
  /** What its clients send each other; games without rules can't be played yet. */
  readonly rules: readonly Rule[];
  readonly widths: Widths;
  /** Cards that every client gets in a deal. */
  readonly cards: number;
}

const notYet = (name: string, seats: 2 | 3 | 4): GameDefinition => ({
  name,
  seats,
  rules: [],
  widths: {},
  cards: 0,
});

const games: readonly GameDefinition[] = [
  { name: "Belote 4 Players", seats: 4, rules: beloteRules, widths: beloteWidths, cards: 32 },
  notYet("Bridge Rubber", 4),
  notYet("Duplicate Bridge", 4),
  notYet("Ludo", 4),
  notYet("Sergeant Major (3-5-8)", 3),
  notYet("Schnapsen (66)", 2),
  notYet("Backgammon", 2),
  notYet("Backgammon - Tapa", 2),
  notYet("Backgammon - Gulbara", 2),
  notYet("Backgammon 3 in 1", 2),
];

const byName = new Map(games.map((game) => [game.name, game]));
export const findGame = (name: string): GameDefinition | undefined => byName.get(name);
