import { type Suit, suitSign } from "./suits.ts";

type Place = readonly [column: number, row: number];

const pair = (row: number): readonly Place[] => [
  [-1, row],
  [1, row],
];
const corners = [...pair(-1), ...pair(1)];
const centre: Place = [0, 0];

/** Where the signs of a number stand, from -1 to 1 across and down. */
const places: Readonly<Record<number, readonly Place[]>> = {
  2: [
    [0, -1],
    [0, 1],
  ],
  3: [[0, -1], centre, [0, 1]],
  4: corners,
  5: [...corners, centre],
  6: [...corners, ...pair(0)],
  7: [...corners, ...pair(0), [0, -0.5]],
  8: [...corners, ...pair(0), [0, -0.5], [0, 0.5]],
  9: [...corners, ...pair(-1 / 3), ...pair(1 / 3), centre],
  10: [...corners, ...pair(-1 / 3), ...pair(1 / 3), [0, -2 / 3], [0, 2 / 3]],
};

/** The signs of a number card around the origin; those of the lower half stand on their heads. */
export const pips = (suit: Suit, rank: number, colour: string): string =>
  places[rank]
    .map(([column, row]) => {
      const sign = suitSign(suit, 0, 0, rank > 8 ? 50 : 56, colour);
      return `<g transform="translate(${45 * column} ${106 * row})${row > 0 ? " rotate(180)" : ""}">${sign}</g>`;
    })
    .join("");
