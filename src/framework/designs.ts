/** How many designs of dice, checkers and boards there are. */
export const designs = new Map([
  ["dice", 4],
  ["pools", 5],
  ["board", 3],
]);

/** The number of the next design; the first follows the last. */
export const GetNextDesign = (design: number, kind: string): number =>
  (design % (designs.get(kind) ?? 1)) + 1;
