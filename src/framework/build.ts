import { pageQuery } from "../platform/device";
import { GAME } from "../platform/manifest";
import { Translation } from "../translations/Translation.ts";

/** The games that are played here, by the names under which a build offers them. */
const played: ReadonlySet<string> = new Set([
  "Belote",
  "Belot4",
  "Bridge",
  "NSSC",
  "Tabla",
  "Blato",
  "Santase",
]);

/** A page can ask for the games that are not played here, too. */
const GetShowAllGames = (): boolean => pageQuery().get("showAllGames") === "true";

/** Whether this build shows the game. */
export function isGameVisible(game: string): boolean {
  if (GAME === "All") return played.has(game) || GetShowAllGames();
  return GAME === game || (GAME === "Belote" && game === "Belot4");
}

/** Whether the game can be played. */
export const isGameEnable = (game: string): boolean => played.has(game) || GetShowAllGames();

/** The games of the lobby in its order, and what makes each visible. */
const lobbyGames = [
  ["Belote 4 Players", "Belot4"],
  ["Belote 3 Players", "Belot3"],
  ["Belote 2 Players", "Belot2"],
  ["Schnapsen (66)", "Santase"],
  ["Sergeant Major (3-5-8)", "Blato"],
  ["Bridge Rubber", "Bridge"],
  ["Duplicate Bridge", "Duplicate Bridge"],
  ["Poker Texas Hold em", "Poker"],
  ["Poker Omaha Hi", "PokerOmaha"],
  ["Monopoly", "Monopoly"],
  ["Backgammon", "Tabla"],
  ["Backgammon - Tapa", "Tabla"],
  ["Backgammon - Gulbara", "Tabla"],
  ["Backgammon 3 in 1", "Tabla"],
  ["Domino 2 Players", "Domino2"],
  ["OKEY", "OKEY"],
  ["Ludo", "NSSC"],
] as const;

/** The lobby's list of games: the name that the server knows, and its translation. */
export function getVisibleGames(): { readonly label: string; readonly name: string }[] {
  return lobbyGames
    .filter(([, game]) => isGameVisible(game))
    .map(([name]) => ({ label: Translation.t(name), name }));
}

/** The build offers games with cards; games with dice. */
export const IsCardApp = (): boolean => GAME !== "Tabla" && GAME !== "NSSC";
export const ShowDiceOption = (): boolean => GAME === "All" || GAME === "Tabla" || GAME === "NSSC";

const designs = new Map([
  ["dice", 4],
  ["pools", 5],
  ["board", 3],
]);

/** The number of the next design of dice, checkers or boards; the first follows the last. */
export const GetNextDesign = (design: number, kind: string): number =>
  (design % (designs.get(kind) ?? 1)) + 1;
