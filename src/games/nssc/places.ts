/**
 * Where a pawn stands, as one number that all clients share: 0 to 55 on the ring, 100 + 10 × seat + 1 to 5 on the
 * seat's way home, + 6 to 9 at its goal, and 200 + 10 × seat + the pawn's number in its base.
 */

export const seats = [1, 2, 3, 4] as const;
export const pawns = [1, 2, 3, 4] as const;

const RING = 56;
/** Steps from the entry square to the last place of the way home, and to the goal. */
const GOAL = RING + 5;

/** The square on which the seat's pawns enter the ring. */
export const entryOf = (seat: number): number => 14 * (seat - 1);

export const around = (square: number): number => (square + RING) % RING;

/** How far a square lies behind the seat's entry. */
export const progressOf = (seat: number, square: number): number => around(square - entryOf(seat));

export const baseOf = (seat: number, pawn: number): number => 200 + 10 * seat + pawn;

export const isInBase = (place: number): boolean => place > 200;
export const isOnRing = (place: number): boolean => place < RING;
export const isAtGoal = (place: number): boolean => !isInBase(place) && !isOnRing(place) && place % 10 > 5;

/** Steps that a pawn has made since it entered the ring. */
export const stepsOf = (seat: number, place: number): number =>
  isOnRing(place) ? progressOf(seat, place) : Math.min(RING - 1 + (place % 10), GOAL);

/** Where so many steps lead; each pawn has a place of its own at the goal. */
function placeAfter(seat: number, pawn: number, steps: number): number {
  if (steps < RING) return around(entryOf(seat) + steps);
  return 100 + 10 * seat + (steps < GOAL ? steps - RING + 1 : 5 + pawn);
}

/** The places that a pawn passes with this die, the last one being where it stops. Empty: it can't move. */
export function wayOf(seat: number, pawn: number, place: number, die: number): readonly number[] {
  if (isInBase(place)) return die === 6 ? [entryOf(seat)] : [];
  const steps = stepsOf(seat, place);
  if (steps + die > GOAL) return [];
  return Array.from({ length: die }, (_, i) => placeAfter(seat, pawn, steps + i + 1));
}

/** Whether the pawn can be there at all. */
export const isPlaceOf = (seat: number, pawn: number, place: number): boolean =>
  isOnRing(place)
    ? Number.isInteger(place) && place >= 0
    : place === baseOf(seat, pawn) || [1, 2, 3, 4, 5, 5 + pawn].includes(place - 100 - 10 * seat);

/** The same place as the person on another seat numbers it. */
export function seenFrom(viewer: number, place: number): number {
  if (isOnRing(place)) return around(place - entryOf(viewer));
  const seat = Math.floor(place / 10) % 10;
  return place + 10 * (seatSeenFrom(viewer, seat) - seat);
}

export const seatSeenFrom = (viewer: number, seat: number): number => ((seat - viewer + 4) % 4) + 1;
