import { around, isInBase, isOnRing, pawns, progressOf } from "../places.ts";
import { CanPlayPionka, playablePawns, type Position } from "../rules.ts";
import { enemiesOn, entryDanger, HowGoodIsPos, isOwn, type View, viewOf } from "./squares.ts";

/** What enemies one to six squares away count. */
const byDistance = [20, 19, 18, 17, 16, 14];

/** Adds up the enemies ahead of a square (1) or behind it (-1). */
const enemiesNear = (view: View, square: number, direction: 1 | -1, more = 0): number =>
  byDistance.reduce(
    (sum, value, i) => (enemiesOn(view, square + direction * (i + 1)) ? sum + value + more : sum),
    0,
  );

/** On the way home only the last step counts, and only once the game is nearly won. */
function onWayHome({ die, pip, position, seat }: View, place: number): number {
  if ((place % 10) + die === 6) return pip[seat] < 30 ? 50 : 0;
  return -5 * position.PPos[seat].filter((other) => other === place + die).length;
}

/** A new pawn is worth most while the others on the ring are nearly home. */
function outOfBase(view: View): number {
  const { entry, position, seat } = view;
  const captured = enemiesOn(view, entry)?.count ?? 0;
  const onRing = position.PPos[seat].slice(1).filter((place) => isOnRing(place));
  const left = onRing.reduce((sum, square) => sum + 62 - progressOf(seat, square), 0);
  return (
    60 * captured +
    enemiesNear(view, entry, 1) -
    enemiesNear(view, entry, -1) +
    3 * Math.max(0, 80 - left) -
    (isOwn(view, entry) ? 120 : 0)
  );
}

/** Enemies are worth more the farther they have come, and most from somebody who is ahead. */
function capture(view: View, square: number): number {
  const enemies = enemiesOn(view, square);
  if (!enemies) return 0;
  const { pip, seat } = view;
  const lead = Math.max(0, pip[seat] - pip[enemies.seat]);
  return 150 + 6 * progressOf(enemies.seat, square) * enemies.count + 2 * lead;
}

function alongRing(view: View, square: number): number {
  const { die, entry, seat } = view;
  if (square < entry && square + die >= entry) return 104 + enemiesNear(view, entry, -1, 20);
  const target = around(square + die);
  return (
    4 +
    progressOf(seat, square) -
    2 * entryDanger(view, square) -
    (isOwn(view, target) ? 30 : 0) +
    capture(view, target) +
    3 * (HowGoodIsPos(view, target) - HowGoodIsPos(view, square))
  );
}

/** What the computer thinks of moving each pawn of a seat. */
export function scores(position: Position, seat: number): number[] {
  const view = viewOf(position, seat);
  return pawns.map((pawn) => {
    const place = position.PPos[seat][pawn];
    if (!CanPlayPionka(position, seat, pawn)) return -10_000;
    if (isInBase(place)) return outOfBase(view);
    return isOnRing(place) ? alongRing(view, place) : onWayHome(view, place);
  });
}

/** The pawn that the computer moves (intelect). It plays on seats 2 to 4, and the same position always the same way. */
export function Intelect(position: Position, seat: number): number {
  const values = scores(position, seat);
  return values.indexOf(Math.max(...values)) + 1;
}

/** The pawn that the clock moves for a user who has not: the first that can. */
export const PlayRnd = (position: Position, seat: number): number => playablePawns(position, seat)[0];
