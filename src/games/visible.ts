import { pageQuery } from "../platform/device";
import { GAME } from "../platform/manifest";
import { Translation } from "../translations/Translation.ts";
import { games, onlineTables } from "./games.ts";

/** A page can ask for the games that are not played here, too. */
const GetShowAllGames = (): boolean => pageQuery().get("showAllGames") === "true";

/** By its name in the manifest or in the main window. */
const find = (game: string) => games.find(({ id, build }) => game === id || game === build);

/** Whether the game can be played. */
export const isGameEnable = (game: string): boolean => find(game) !== undefined || GetShowAllGames();

/** Whether this build shows the game. */
export const isGameVisible = (game: string): boolean =>
  GAME === "All" ? isGameEnable(game) : find(game)?.build === GAME;

/** Whether such tables are offered. */
export const isTableOffered = (name: string): boolean =>
  GetShowAllGames() || !onlineTables.some((table) => table.name === name && table.isHidden);

/** The order of the lobby; other games follow. */
const lobbyOrder = [
  "Belote 4 Players",
  "Belote 3 Players",
  "Belote 2 Players",
  "Schnapsen (66)",
  "Sergeant Major (3-5-8)",
  "Bridge Rubber",
  "Duplicate Bridge",
  "Poker Texas Hold em",
  "Poker Omaha Hi",
  "Monopoly",
  "Backgammon",
  "Backgammon - Tapa",
  "Backgammon - Gulbara",
  "Backgammon 3 in 1",
  "Domino 2 Players",
  "OKEY",
  "Ludo",
];

/** The lobby's list of games: the name that the server knows, and its translation. */
export function getVisibleGames(): { readonly label: string; readonly name: string }[] {
  const names = new Set([...lobbyOrder, ...onlineTables.map(({ name }) => name)]);
  const isVisible = (name: string): boolean =>
    isTableOffered(name) && isGameVisible(onlineTables.find((table) => table.name === name)?.game ?? name);
  return [...names].filter(isVisible).map((name) => ({ label: Translation.t(name), name }));
}
