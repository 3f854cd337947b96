/** A row this long breaks at its next blank. */
const LONG = 25;
const MOST_ROWS = 4;
/** A longer word would reach out of the window. */
const LONGEST_WORD = /[\p{L}\p{N}]{30}/gu;

/** The rows in which a chat line stands in its bubble. */
export function chatRows(text: string): string[] {
  const rows = [text.replace(LONGEST_WORD, "$& ")];
  while (rows.length < MOST_ROWS) {
    const last = rows[rows.length - 1];
    const blank = last.indexOf(" ", LONG);
    if (blank < 0) break;
    rows.splice(-1, 1, last.slice(0, blank), last.slice(blank + 1));
  }
  return rows;
}
