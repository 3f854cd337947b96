import type { Person, Table } from "./Table.ts";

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

export interface Rule {
  /** Players have rules that hold for the host, too. */
  readonly from: "host" | "any";
  readonly letter: string;
  readonly count: number;
  /** The rule holds only for this first field. */
  readonly first?: string;
  readonly to?: Receivers;
  readonly messages?: readonly Delivered[];
  /** What happens before the message is delivered. */
  readonly action?: Action;
}

/** The host answers an asker, refuses a user, seats a newcomer, names who sits there; or the server only takes note. */
export type Action = "answer" | "refuse" | "sit" | "name" | "record";

/** The widths that the clients read: a longer field would be taken for the next message. */
export type Widths = Readonly<Record<string, readonly number[]>>;

/** Passes a game message on. False when the sender may not send it, or not so. */
export function relay(table: Table, sender: Person, letter: string, fields: readonly string[]): boolean {
  const isHost = sender === table.host;
  const rule = table.game.rules.find(
    (rule) =>
      rule.letter === letter && (rule.from === "any" || isHost) && (!rule.first || rule.first === fields[0]),
  );
  if (!rule || fields.length !== rule.count || fields.includes("")) return false;
  if (rule.action && !table.act(rule.action, sender, letter, fields)) return true;
  if (!rule.to) return true;
  for (const receiver of table.receivers(rule.to, sender, fields)) {
    for (const [delivered, ...parts] of rule.messages ?? []) {
      const turn = (from: string): string =>
        from === "0" ? from : String(table.seatOf(table.placeOf(Number(from), sender), receiver));
      const values = parts.map((part) => {
        if (part === "me") return String(table.seatOf(sender.place, receiver));
        return typeof part === "number" ? fields[part - 1] : turn(fields[part.seat - 1]);
      });
      const widths = table.game.widths[delivered] ?? [];
      if (values.some((value, i) => value.length > (widths[i] ?? Infinity))) return false;
      table.deliver(receiver, sender, delivered, values);
    }
  }
  return true;
}
