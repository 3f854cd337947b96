import type { GameDefinition } from "./games.ts";
import type { Person } from "./Person.ts";
import type { Table } from "./Table.ts";

/** A seat in the sender's numbering: each receiver gets it in his own. */
interface SeatField {
  readonly seat: number;
}
export const seat = (field: number): SeatField => ({ seat: field });

/** What arrives: a letter, and fields as they came (by their number), as seats, or the sender's own seat. */
type Delivered = readonly [letter: string, ...fields: (number | SeatField | "me")[]];

/**
 * Who gets a message. 2 to 4: who sits there, counted from the sender. "@": the same for the seat in the first
 * field, where 1 stands for all watchers. "#": the watcher whose index is the first field. "new": newcomers.
 */
export type Receivers = 2 | 3 | 4 | "@" | "#" | "all" | "watchers" | "host" | "new";

/** What happens before a message is delivered; false when it goes no further. */
export type Action = (table: Table, fields: readonly string[], sender: Person) => boolean;

export interface Rule {
  /** What players may send, the host may, too: he may have sent it before he learnt of his role. */
  readonly from: "host" | "any";
  readonly letter: string;
  readonly count: number;
  /** The rule holds only for this first field. */
  readonly first?: string;
  readonly action?: Action;
  readonly to?: Receivers;
  readonly messages?: readonly Delivered[];
  /** The message tells the name of a player, who may have left while it was on its way. */
  readonly names?: true;
}

/** The widths that the clients read: a longer field would be taken for the next message. */
export type Widths = Readonly<Record<string, readonly number[]>>;

function fits(
  { messages = [] }: Rule,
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
  if (rule.action && !rule.action(table, fields, sender)) return true;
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
      if (rule.names && table.hasLeft(values[0])) receiver.hear("g", values);
    }
  }
  return true;
}
