/** The games that the server knows; those that are not played here are inert. */
export type GameId =
  | "Belot4"
  | "Belot3"
  | "Belot2"
  | "Santase"
  | "Bridge"
  | "Blato"
  | "Tabla"
  | "NSSC"
  | "Domino2"
  | "Domino3"
  | "Domino4"
  | "Svara"
  | "Poker"
  | "PokerOmaha"
  | "DrawPoker"
  | "OKEY"
  | "Monopoly"
  | "BJ";

const boardGames: ReadonlySet<GameId> = new Set(["Tabla", "NSSC", "OKEY", "Monopoly"]);
export const isCardGame = (game: GameId | ""): boolean => game !== "" && !boardGames.has(game);

/** Games with a bidding, which the side bar can list. */
const biddingGames: ReadonlySet<GameId> = new Set(["Belot4", "Belot3", "Belot2", "Bridge", "Blato"]);
export const hasBidding = (game: GameId | ""): boolean => game !== "" && biddingGames.has(game);
