import { around, baseOf, entryOf, isOnRing, pawns, progressOf, seats } from "../places.ts";
import { FindPip, type Position } from "../rules.ts";

/** Pawns of one seat on one square; pawns of two seats never share one. */
interface Stack {
  readonly seat: number;
  readonly count: number;
}

/** What the computer sees of a position while it decides for one seat. */
export interface View {
  readonly seat: number;
  readonly entry: number;
  readonly die: number;
  readonly position: Position;
  /** What each seat has left, by seat. */
  readonly pip: readonly number[];
  /** Who stands on a square of the ring. */
  readonly stacks: ReadonlyMap<number, Stack>;
}

export function viewOf(position: Position, seat: number): View {
  const stacks = new Map<number, Stack>();
  for (const owner of seats)
    for (const place of position.PPos[owner].slice(1))
      if (isOnRing(place)) stacks.set(place, { seat: owner, count: (stacks.get(place)?.count ?? 0) + 1 });
  const { mdice1: die } = position;
  return { seat, entry: entryOf(seat), die, position, pip: FindPip(position), stacks };
}

/** The pawns of another seat on a square. */
export function enemiesOn({ seat, stacks }: View, square: number): Stack | undefined {
  const stack = stacks.get(around(square));
  return stack?.seat === seat ? undefined : stack;
}

export const isOwn = ({ seat, stacks }: View, square: number): boolean => stacks.get(square)?.seat === seat;

/** The next six squares. */
const near = [1, 2, 3, 4, 5, 6];

/**
 * On somebody's entry square who still has pawns in his base every six is a danger: how far away from the own entry
 * that is. On a square behind the own entry the number is negative.
 */
export function entryDanger({ entry, position }: View, square: number): number {
  const owner = seats.find((seat) => entryOf(seat) === square);
  const isWaiting = owner && pawns.some((pawn) => position.PPos[owner][pawn] === baseOf(owner, pawn));
  return isWaiting ? entry - square : 0;
}

/** The own pawns are nearly home, and his will follow soon: he is worth hunting, whatever he could take. */
const isLastRival = ({ pip, seat }: View, other: number): boolean =>
  pip[other] < 40 && pip[other] > pip[seat] + 30;

/** What a pawn could take from there. */
function prey(view: View, square: number): number {
  const { entry } = view;
  return near.reduce((sum, steps) => {
    const turnsOff = square < entry && square + steps >= entry;
    const enemies = turnsOff ? undefined : enemiesOn(view, square + steps);
    if (!enemies) return sum;
    const progress = progressOf(enemies.seat, around(square + steps));
    return sum + 5 + progress + (isLastRival(view, enemies.seat) ? 30 : 0);
  }, 0);
}

/** Who could take a pawn there. */
function threat(view: View, square: number): number {
  return near.reduce((sum, steps) => {
    const enemies = enemiesOn(view, square - steps);
    if (!enemies || isLastRival(view, enemies.seat)) return sum;
    const home = entryOf(enemies.seat);
    const turnsOff = square - steps < home && square >= home;
    return turnsOff ? sum : sum + view.entry - square + 5;
  }, 0);
}

/** What a square of the ring is worth to a pawn. */
export const HowGoodIsPos = (view: View, square: number): number =>
  prey(view, square) - threat(view, square) - entryDanger(view, square);
