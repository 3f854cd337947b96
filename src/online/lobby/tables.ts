import type { TableRow } from "../rows.ts";

/** Every seat is taken, as in "4/4". */
export function isFull(players: string): boolean {
  const [people, seats] = players.split("/");
  return people === seats;
}

/** Which of the twelve pictures shows the table's state: waiting or in play; watchers or none; open, locked or full. */
export function statusIcon({ players, state, watch, password }: TableRow): number {
  const entry = password === "0" ? (isFull(players) ? 2 : 0) : 1;
  return (state === "Play" ? 6 : 0) + (watch === "1" ? 3 : 0) + entry;
}

interface Filter {
  readonly search: string;
  /** Only tables of these users; all tables without it. */
  readonly friends?: readonly string[];
}

/** The tables that the user wants to see. */
export function filterTables(tables: Iterable<TableRow>, { search, friends }: Filter): readonly TableRow[] {
  const rows = [...tables];
  const text = search.toLowerCase();
  const owners = friends && new Set(friends.map((name) => name.toLowerCase()));
  if (text === "" && !owners) return rows;
  return rows.filter(
    ({ owner, others }) =>
      (owner.toLowerCase().includes(text) || others.toLowerCase().includes(text)) &&
      (!owners || owners.has(owner.toLowerCase())),
  );
}

/** The selected table as the main window reads it, its owner first. */
export const selectionOf = (row: TableRow): readonly string[] => [
  row.owner,
  row.players,
  row.state,
  row.rating,
  row.watch,
  row.password,
  row.others,
  row.type,
];

export const NO_TABLE: readonly string[] = Array<string>(8).fill("");
