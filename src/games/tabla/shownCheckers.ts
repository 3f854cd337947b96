import { ORDINARY } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { checkerPoint, ROWS } from "./layout.ts";
import { isOff, ownerOf, type Seat, type State } from "./state.ts";

/** A checker as it is drawn, by the middle of its picture. */
export interface ShownChecker {
  readonly checker: number;
  readonly seat: Seat;
  readonly x: number;
  readonly y: number;
  /** Higher ones lie over the others. */
  readonly height: number;
  /** It is off the board, where it can't be seen. */
  readonly isGone: boolean;
  /** The user has picked it, and his pointer holds it. */
  readonly isPicked: boolean;
  readonly isHeld: boolean;
}

/** The picked checker lies over all others, and those of the upper layer over those of the lower one. */
const PICKED = 10_000;

export function shownCheckers({ movepool, poolpoint, state }: CTabla): ShownChecker[] {
  if (!state) return [];
  const shown = state.places.flatMap((stack, place) =>
    stack.map((checker, before) => {
      const isPicked = checker === movepool;
      const isHeld = isPicked && poolpoint !== undefined;
      const { x, y } = isHeld ? poolpoint : checkerPoint(place, before);
      const height = isPicked ? PICKED : 1000 * Math.floor(before / ROWS) + y;
      return { checker, seat: ownerOf(checker), x, y, height, isGone: isOff(place), isPicked, isHeld };
    }),
  );
  // In an order that never changes: a browser takes what is moved within a list out of its flight.
  return shown.sort((a, b) => a.checker - b.checker);
}

/** How many checkers will lie under one that the user moves there: one that is hit makes room, and those off are not seen. */
export function below({ places, variant }: State, place: number): number {
  if (isOff(place)) return 0;
  return places[place].filter((checker) => variant !== ORDINARY || ownerOf(checker) === 1).length;
}
