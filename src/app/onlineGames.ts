import type { GameId } from "./games.ts";

export interface OnlineGame {
  readonly game: GameId;
  /** The server's name for it. */
  readonly name: string;
  readonly seats: 2 | 3 | 4;
  readonly variant?: number;
}

/** The lobby's code for a game and its variant. In front of it "C" stands for joining a table, "W" for watching. */
export const onlineGames: ReadonlyMap<string, OnlineGame> = new Map<string, OnlineGame>([
  ["B4", { game: "Belot4", name: "Belote 4 Players", seats: 4 }],
  ["Br1", { game: "Bridge", name: "Bridge Rubber", seats: 4, variant: 1 }],
  ["Br2", { game: "Bridge", name: "Duplicate Bridge", seats: 4, variant: 2 }],
  ["358", { game: "Blato", name: "Sergeant Major (3-5-8)", seats: 3 }],
  ["S", { game: "Santase", name: "Schnapsen (66)", seats: 2 }],
  ["Ba1", { game: "Tabla", name: "Backgammon", seats: 2, variant: 0 }],
  ["Ba2", { game: "Tabla", name: "Backgammon - Tapa", seats: 2, variant: 1 }],
  ["Ba3", { game: "Tabla", name: "Backgammon - Gulbara", seats: 2, variant: 2 }],
  ["Ba31", { game: "Tabla", name: "Backgammon 3 in 1", seats: 2, variant: 3 }],
  ["Ludo", { game: "NSSC", name: "Ludo", seats: 4 }],
  ["B3", { game: "Belot3", name: "Belote 3 Players", seats: 3 }],
  ["B2", { game: "Belot2", name: "Belote 2 Players", seats: 2 }],
  ["Do2", { game: "Domino2", name: "Domino 2 Players", seats: 2 }],
  ["OKEY", { game: "OKEY", name: "OKEY", seats: 4 }],
  ["Monopoly", { game: "Monopoly", name: "Monopoly", seats: 4 }],
]);
