import { Translation } from "../../translations/Translation.ts";

/** What the server puts between "<" and ">". */
const phrases = [
  ["<Create a game", "Create a game", ""],
  ["<Connect to", "Connect to", ""],
  ["<Login>", "Login", ">"],
  ["<Logout>", "Logout", ">"],
  ["<Begin Game>", "Begin Game", ">"],
  ["<Watch Table>", "Watch Table", ">"],
] as const;

/** Longer names before those with which they begin. */
const games = [
  "Belote 4 Players",
  "Belote 3 Players",
  "Belote 2 Players",
  "Domino 4 Players",
  "Domino 3 Players",
  "Domino 2 Players",
  "Schnapsen (66)",
  "Backgammon - Tapa",
  "Backgammon - Gulbara",
  "Bridge Rubber",
  "Duplicate Bridge",
  "Chess",
  "Poker",
  "OKEY",
  "Ludo",
  "Sergeant Major (3-5-8)",
  "Backgammon",
];

/** A chat line with the server's own phrases in the current language. */
export function TranslateMessage(line: string): string {
  let text = line;
  for (const [phrase, key, end] of phrases) text = text.replace(phrase, () => `<${Translation.t(key)}${end}`);
  for (const game of games) text = text.replace(`: ${game}`, () => `: ${Translation.t(game)}`);
  return text;
}
