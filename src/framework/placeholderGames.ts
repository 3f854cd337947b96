import type { CCardGamesView } from "../app/CCardGamesView.ts";
import type { GameId } from "../app/games.ts";
import { CMain } from "./CMain.ts";

/** A game that the server knows and that is not played here: it accepts every call and does nothing. */
class CPlaceholder extends CMain {}

const placeholders = [
  "Belot3",
  "Belot2",
  "Domino2",
  "Domino3",
  "Domino4",
  "Svara",
  "Poker",
  "PokerOmaha",
  "DrawPoker",
  "OKEY",
  "Monopoly",
  "BJ",
  "Santase",
  "Bridge",
  "Blato",
  "Tabla",
  "NSSC",
] as const satisfies readonly GameId[];

export function placeholderGames(win: CCardGamesView): Record<(typeof placeholders)[number], CMain> {
  return Object.fromEntries(placeholders.map((game) => [game, new CPlaceholder(win)])) as ReturnType<
    typeof placeholderGames
  >;
}
