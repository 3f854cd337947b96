import { onlineTables } from "../../games/games.ts";
import { isGameEnable, isTableOffered } from "../../games/visible.ts";
import { Translation } from "../../translations/Translation.ts";

/** Tables for chips: their stakes are shown, and who creates one chooses its seats. */
const moneyGames = new Map([
  [
    "Poker Texas Hold em",
    { game: "Poker", code: "PT", key: "poker_players", types: ["2/2", "6/6", "10/10"] },
  ],
  [
    "Poker Omaha Hi",
    { game: "PokerOmaha", code: "PO", key: "pokero_players", types: ["2/2", "6/6", "10/10"] },
  ],
  ["Svara", { game: "Svara", code: "SV", key: "svara_players", types: ["2/2", "4/4", "6/6", "10/10"] }],
]);

export const isMoneyGame = (name: string): boolean => moneyGames.has(name);

export const BLATO = "Sergeant Major (3-5-8)";

interface LobbyCodes {
  readonly create: string;
  readonly join: string;
  readonly watch: string;
}

const codesOf = (code: string, create = code): LobbyCodes => ({
  create,
  join: `C${code}`,
  watch: `W${code}`,
});

/** By which codes the main window knows what to do with a game; none for one that can't be played. */
export function findCodes(name: string): LobbyCodes | undefined {
  const money = moneyGames.get(name);
  if (money) return isGameEnable(money.game) ? codesOf(money.code, name) : undefined;
  const table = onlineTables.find((table) => table.name === name);
  return table && isGameEnable(table.game) && isTableOffered(name) ? codesOf(table.code) : undefined;
}

interface TypeChoice {
  /** Where the profile keeps the choice. */
  readonly key: string;
  readonly types: readonly string[];
  readonly usual: string;
}

/** What else there is to choose for a table of this game: its seats, or the length of a match. */
export function findTypes(name: string): TypeChoice | undefined {
  if (name === BLATO) return { key: "blato_type", types: ["15", "9", "21"], usual: "15" };
  const money = moneyGames.get(name);
  return money && { ...money, usual: "10/10" };
}

/** The type of a table as people read it. */
export function TranslateGameTypeFromServer(type: string): string {
  if (type === "9" || type === "15") return `${type} ${Translation.t("Round")}`;
  return type === "21" ? Translation.t("To 21 Points") : type;
}

const stakes: readonly number[] = [0.02, 0.1, 1, 10, 100, 1000];

/** The host's rating, or what is played for: blinds and stake. */
export function betText(game: string, rating: string): string {
  const stake = Number(rating);
  if (!isMoneyGame(game) || Number.isNaN(stake)) return /^\d$/.test(rating) ? `0${rating}` : rating;
  if (game === "Svara") return `${100 * stake}, ${stake}`;
  const big = stakes.includes(stake) ? 200 * stake : 0;
  return `${big / 2}/${big}, ${stake}`;
}
