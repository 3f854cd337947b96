/**
 * The widths that clients read, by the head of the message: the rest of a longer field would be taken for
 * the next message.
 */
const widths: ReadonlyMap<string, readonly number[]> = new Map([
  ["P", [20]],
  ["M", [2]],
  ["H", [20]],
  ["R", [4000]],
  ["X", [30, 20, 30, 30]],
  ["C", [12, 30, 5, 11, 30, 1, 2, 50, 150, 50]],
  ["D", [12, 30, 5, 11, 30, 1, 2, 50, 150, 50]],
  ["E", [20]],
  ["W", [200]],
  ["L", [11]],
  ["N", [11]],
  ["Y", [10]],
  ["F", [12]],
  ["S", [300]],
  ["*C", [20]],
  ["*D", [20, 100, 100, 100, 100, 1, 5, 200, 10, 512, 30, 30, 30, 30, 30, 30]],
  ["*E", [30, 30, 30, 30, 512, 30, 30, 30, 30, 1024, 5, 5, 30, 30]],
  ["*F", [255, 20, 1, 10, 10]],
  ["*G", [30, 5, 5, 50, 30]],
  ["*H", [1]],
  ["*J", [12]],
  ["*K", [50, 50]],
  ["*M", [1]],
  ["*P", [33_000]],
  ["*Q", [33_000]],
  ["*R", [1, 20]],
]);

/** Writes a message. A field never is empty, since its reader would take the next one for it. */
export function write(head: string, fields: readonly string[]): string {
  const limits = widths.get(head);
  const written = fields.map((field, i) => field.replaceAll("|", "").slice(0, limits?.[i]) || "-");
  return `${[...(head.startsWith("*") ? ["*", head.slice(1)] : [head]), ...written].join("|")}|`;
}

/** The fields of a client's message. Empty ones at its end say nothing. */
export function read(text: string): string[] {
  const fields = text.split("|");
  while (fields.length > 1 && fields.at(-1) === "") fields.pop();
  return fields;
}
