export type Level = "GUEST" | "NOVIP" | "VIP";

interface Room {
  readonly name: string;
  readonly description?: string;
  readonly tournament: string;
  /** The lowest level that may enter, chat, set a password and decide about watchers. */
  readonly access: Level;
  readonly chat: Level;
  readonly password: Level;
  readonly watch: Level;
}

export const rooms: readonly Room[] = [
  {
    name: "General Room",
    tournament: "NONE",
    access: "GUEST",
    chat: "GUEST",
    password: "GUEST",
    watch: "GUEST",
  },
  {
    name: "Free Room",
    description: "Play for free",
    tournament: "OPTION",
    access: "GUEST",
    chat: "NOVIP",
    password: "NOVIP",
    watch: "NOVIP",
  },
  {
    name: "Vip Room",
    description: "Only for vip Players",
    tournament: "NONE",
    access: "VIP",
    chat: "VIP",
    password: "VIP",
    watch: "VIP",
  },
  {
    name: "Tournaments",
    tournament: "REQUIRED",
    access: "NOVIP",
    chat: "VIP",
    password: "VIP",
    watch: "VIP",
  },
];

const levels: readonly Level[] = ["GUEST", "NOVIP", "VIP"];
export const isAtLeast = (level: Level, least: Level): boolean =>
  levels.indexOf(level) >= levels.indexOf(least);

interface Tournament {
  readonly name: string;
  readonly price: number;
  readonly free: "0" | "1";
}

/** Free for all, and for VIP users only. */
const tournaments = new Map<string, Tournament>([
  ["Belote 4 Players", { name: "Winter Cup", price: 500, free: "1" }],
  ["Bridge Rubber", { name: "Masters", price: 1000, free: "0" }],
]);

export const findTournament = (game: string): Tournament | undefined => tournaments.get(game);
