/**
 * A message of the server, declared once: how wide each of its fields may be and what is done with them.
 * The reader takes all fields before it calls the handler, so no handler ever touches the receive buffer.
 */
export interface Message {
  /** The most characters of each field; `WHOLE` takes it up to its end, however long. */
  readonly fields: readonly number[];
  readonly handle: (...fields: string[]) => unknown;
}

export type Messages = ReadonlyMap<string, Message>;

export const WHOLE = Number.POSITIVE_INFINITY;

/** Heads come from outside, so they are looked up in a map. */
export const messageTable = (table: Readonly<Record<string, Message>>): Messages =>
  new Map(Object.entries(table));

/** A message with many fields, which its handler gets as a record: their names in their order, with their widths. */
export function recordMessage<Name extends string>(
  widths: Readonly<Record<Name, number>>,
  handle: (record: Readonly<Record<Name, string>>) => unknown,
): Message {
  const names = Object.keys(widths) as Name[];
  return {
    fields: names.map((name) => widths[name]),
    handle: (...fields) =>
      handle(Object.fromEntries(names.map((name, i) => [name, fields[i]])) as Record<Name, string>),
  };
}
