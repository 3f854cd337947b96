import { at, type CPoint, CRect } from "../../framework/geometry.ts";
import { POINTS } from "./board.ts";

/** Where everything lies on the table surface. Lists by seat leave out place 0. */

export const layout = {
  NamePos: [at(0, 0), at(662, 370), at(662, 130)],
  /** Where the chat bubbles begin. */
  PosNaddavane: [at(0, 0), at(622, 364), at(622, 124)],
};

/** The turn arrow: beside the seat that moves or throws, and beside the dice when the user is to throw. */
export const turnArrows = { 1: at(730, 328), 2: at(730, 88), dice: at(550, 230) };

export const pipCounts = [at(0, 0), at(660, 450), at(660, 50)];

/** The name of what is played. */
export const caption = at(660, 16);

/** Beside the board of an upright window there is no room for texts. */
export const upright = { caption: at(130, 520), pipCounts: at(130, 565) };

export const board = new CRect(130, 16, 653, 504);
export const dicePoints = [at(261, 258), at(523, 258)];
export const surrenderButton = at(657, 404);
export const helpButton = at(692, 240);

const COLUMN = 39;
const SIX = POINTS / 4;
const isUpper = (point: number): boolean => point < POINTS / 2;

/** Points are counted from the upper left corner round the board. */
function columnLeft(point: number): number {
  const column = isUpper(point) ? point : POINTS - 1 - point;
  return (column < SIX ? 144 : 406 - SIX * COLUMN) + column * COLUMN;
}

/** Where a checker is let go: the points, and behind them the areas where seats 1 and 2 take theirs off. */
export const areas: readonly CRect[] = [
  ...Array.from({ length: POINTS }, (_, point) => {
    const left = columnLeft(point);
    const [top, bottom] = isUpper(point) ? [30, 255] : [260, 488];
    return new CRect(left, top, left + COLUMN, bottom);
  }),
  new CRect(-1000, 260, 130, 1000),
  new CRect(-1000, -1000, 130, 255),
];

/** Checkers of one layer on a place; the next ones lie on them, a little higher and further to the left. */
export const ROWS = 8;
const LAYER = 2;
const ROW = 27;

/** The middle of a checker, by its place and how many lie there before it. */
export function checkerPoint(place: number, before: number): CPoint {
  const layer = Math.floor(before / ROWS) * LAYER;
  const row = (before % ROWS) * ROW;
  const upper = place < POINTS ? isUpper(place) : place === 24 || place === 27;
  const x = place < POINTS ? columnLeft(place) + 20 : place < 26 ? 114 : 64;
  return at(x - layer, (upper ? 43 + row : 473 - row) - layer);
}

/** The mark of a point to which the picked checker can go; behind the points that of the area beside the board. */
export function markPoint(place: number): CPoint {
  if (place >= POINTS) return at(94, 492);
  return at(columnLeft(place) + 12, isUpper(place) ? 17 : 492);
}

/** A picked checker that the pointer takes so far to the left goes off, if it can. */
export const FAR_OFF = 80;
