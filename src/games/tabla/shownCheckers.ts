import type { CTabla } from "./CTabla.ts";
import { checkerPoint } from "./layout.ts";
import { isOff, ownerOf, type Seat } from "./state.ts";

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
  /** The user has it in his hand. */
  readonly isHeld: boolean;
}

/** The picked checker lies over all others, and those of the upper layer over those of the lower one. */
const HELD = 10_000;

export function shownCheckers({ movepool, poolpoint, state }: CTabla): ShownChecker[] {
  if (!state) return [];
  const shown = state.places.flatMap((stack, place) =>
    stack.map((checker, before) => {
      const isHeld = checker === movepool;
      const { x, y } = (isHeld && poolpoint) || checkerPoint(place, before);
      const height = isHeld ? HELD : 1000 * Math.floor(before / 8) + y;
      return { checker, seat: ownerOf(checker), x, y, height, isGone: isOff(place), isHeld };
    }),
  );
  // In an order that never changes: a browser takes what is moved within a list out of its flight.
  return shown.sort((a, b) => a.checker - b.checker);
}
