import { at, type CPoint, CRect } from "../../framework/geometry.ts";
import { isInBase, isOnRing, wayOf } from "./places.ts";

/** Where everything lies on the table surface. Lists by seat leave out place 0. */

const STEP = 29;

/** Places in a row, from the first one on. */
const row = (count: number, x: number, y: number, dx: number, dy: number): CPoint[] =>
  Array.from({ length: count }, (_, i) => at(x + STEP * dx * i, y + STEP * dy * i));

/** The squares of the ring, from the entry of seat 1 on, clockwise. */
const pplace: readonly CPoint[] = [
  ...row(6, 599, 286, -1, 0),
  at(454, 320),
  ...row(6, 421, 320, 0, 1),
  at(379, 465),
  ...row(6, 338, 465, 0, -1),
  at(304, 320),
  ...row(6, 304, 287, -1, 0),
  at(159, 245),
  ...row(6, 159, 204, 1, 0),
  at(304, 170),
  ...row(6, 337, 170, 0, -1),
  at(379, 25),
  ...row(6, 420, 25, 0, 1),
  at(454, 170),
  ...row(6, 454, 204, 1, 0),
  at(599, 245),
];

/** Each seat's way home, and behind it the four places at its goal. */
const pplacef: readonly (readonly CPoint[])[] = [
  [],
  [...row(5, 570, 245, -1, 0), at(424, 245), at(399, 245), at(424, 220), at(424, 270)],
  [...row(5, 379, 436, 0, -1), at(379, 290), at(379, 265), at(354, 290), at(404, 290)],
  [...row(5, 188, 245, 1, 0), at(334, 245), at(359, 245), at(334, 220), at(334, 270)],
  [...row(5, 379, 54, 0, 1), at(379, 200), at(379, 225), at(354, 200), at(404, 200)],
];

/** A place's point is where a pawn is drawn from; the middle of its square lies a little lower. */
export const middleOf = ({ x, y }: CPoint): CPoint => at(x + 15, y + 15);

/** The first pawn's place in each base, and the others' from there. */
const bases = [at(0, 0), at(573, 417), at(223, 417), at(223, 33), at(573, 33)];
const inBase = [at(0, 0), at(0, 0), at(-38, 0), at(-38, 38), at(0, 38)];

/** The middle of each base. */
export const baseCentres = bases.map(({ x, y }) => middleOf(at(x - 19, y + 19)));

export function pointOf(seat: number, place: number): CPoint {
  if (isOnRing(place)) return pplace[place];
  if (!isInBase(place)) return pplacef[seat][(place % 10) - 1];
  const { x, y } = inBase[place % 10];
  return at(bases[seat].x + x, bases[seat].y + y);
}

/** So much lower lies each further pawn of a seat on one square. */
const STACKED = 3;

/** Where a pawn is drawn, which may share its square. */
export function ppoint(PPos: readonly (readonly number[])[], seat: number, pawn: number): CPoint {
  const place = PPos[seat][pawn];
  const { x, y } = pointOf(seat, place);
  const below = PPos[seat].slice(1, pawn).filter((other) => other === place).length;
  return at(x, y + STACKED * below);
}

/** So high a pawn hops between two places. */
const HEIGHT = 12;
const top = (from: CPoint, to: CPoint): CPoint => at((from.x + to.x) / 2, (from.y + to.y) / 2 - HEIGHT);

/** The course of a pawn to where it stands now: it hops over each square, or goes back to its base at once. */
export function hopsOf(seat: number, pawn: number, from: number, place: number, die: number): CPoint[] {
  if (from === place) return [pointOf(seat, place)];
  const way = wayOf(seat, pawn, from, die);
  const points = [from, ...(way.at(-1) === place ? way : [place])].map((passed) => pointOf(seat, passed));
  return points.flatMap((point, i) => (i === 0 ? [point] : [top(points[i - 1], point), point]));
}

/** The colour in which a seat plays when seat 1 has this one; both count from 1 to 4. */
export const colourOf = (first: number, seat: number): number => ((seat + first - 2) % 4) + 1;

export const layout = {
  /** The die lies there while the seat is on turn. */
  dice_point: [at(0, 0), at(478, 378), at(278, 378), at(278, 98), at(478, 98)],
  NamePos: [at(0, 0), at(650, 454), at(36, 454), at(36, 85), at(650, 85)],
  PosNaddavane: [at(0, 0), at(645, 447), at(36, 447), at(36, 75), at(645, 75)],
  pause_rect: new CRect(650, 484, 674, 498),
};
