export type Level = "GUEST" | "NOVIP" | "VIP";

const levels: readonly Level[] = ["GUEST", "NOVIP", "VIP"];
export const isAtLeast = (level: Level, least: Level): boolean =>
  levels.indexOf(level) >= levels.indexOf(least);

interface Room {
  readonly name: string;
  readonly description: string;
  /** Whether its tables count for a tournament. */
  readonly tournament: "NONE" | "OPTION" | "REQUIRED";
  /** The lowest level that may enter, chat, set a password and decide about watchers. */
  readonly access: Level;
  readonly chat: Level;
  readonly password: Level;
  readonly watch: Level;
}

type Rights = Pick<Room, "access" | "chat" | "password" | "watch">;

const allFrom = (level: Level): Rights => ({ access: level, chat: level, password: level, watch: level });

export const rooms: readonly Room[] = [
  { name: "General Room", description: "-", tournament: "NONE", ...allFrom("GUEST") },
  {
    name: "Free Room",
    description: "Play for free",
    tournament: "OPTION",
    ...allFrom("NOVIP"),
    access: "GUEST",
  },
  { name: "Vip Room", description: "Only for vip Players", tournament: "NONE", ...allFrom("VIP") },
  { name: "Tournaments", description: "-", tournament: "REQUIRED", ...allFrom("VIP"), access: "NOVIP" },
];

/** The rooms have fixed names; whoever names another one is in the first. */
export const findRoom = (name: string): Room => rooms.find((room) => room.name === name) ?? rooms[0];
