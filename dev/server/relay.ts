import type { RelayAction, RelayRule } from "../../src/framework/relay.ts";
import type { GameDefinition } from "./games.ts";
import type { Person } from "./Person.ts";
import type { Table } from "./Table.ts";

/** The seat that the first field names; at a table for two there is no choice. */
const placeIn = ({ game }: Table, [place]: readonly string[]): number =>
  game.seats === 2 ? 2 : Number(place);

/** False when the message goes no further. */
const actions: Readonly<
  Record<RelayAction, (table: Table, fields: readonly string[], sender: Person) => boolean | void>
> = {
  "begin deal": (table, _, sender) => table.beginDeal(sender),
  "record result": (table, [won], sender) => table.record(sender, won === "1"),
  "answer asker": (table, fields) => table.answer(placeIn(table, fields), fields.at(-1) === "1"),
  "refuse user": (table, [user]) => table.refuse(user),
  sit: (table, fields) => table.sit(placeIn(table, fields), fields[1]),
  "check seat": (table, [place, user]) => table.isSeated(Number(place), user),
};

function fits(
  { messages = [] }: RelayRule,
  fields: readonly string[],
  { seats, widths }: GameDefinition,
): boolean {
  return messages.every(([letter, ...parts]) =>
    parts.every((part, i) => {
      if (part === "me") return true;
      if (typeof part === "number") return fields[part - 1].length <= (widths[letter]?.[i] ?? Infinity);
      return /^\d$/.test(fields[part.seat - 1]) && Number(fields[part.seat - 1]) <= seats;
    }),
  );
}

/** Passes a game message on. False when the sender may not send it, or not so. */
export function relay(table: Table, sender: Person, letter: string, fields: readonly string[]): boolean {
  const rule = table.game.rules.find(
    ({ from, letter: known, first }) =>
      known === letter && (from === "any" || sender === table.host) && (!first || first === fields[0]),
  );
  if (!rule || fields.length !== rule.count || fields.includes("") || !fits(rule, fields, table.game))
    return false;
  if (rule.isOwn && sender !== table.host && !sender[rule.isOwn]()) return false;
  if (rule.action && actions[rule.action](table, fields, sender) === false) return true;
  if (!rule.to) return true;
  for (const receiver of table.receivers(rule.to, sender, fields)) {
    const turn = (from: number): string =>
      String(from === 0 ? 0 : table.seatOf(table.placeOf(from, sender), receiver));
    for (const [delivered, ...parts] of rule.messages ?? []) {
      const values = parts.map((part) => {
        if (part === "me") return turn(1);
        return typeof part === "number" ? fields[part - 1] : turn(Number(fields[part.seat - 1]));
      });
      receiver.hear(delivered, values, sender === table.host);
      if (rule.names)
        for (const name of values[0].split("?")) if (table.hasLeft(name)) receiver.hear("g", [name]);
    }
  }
  return true;
}
