import { BESIDE, type Position, type Side, type Variant } from "../board.ts";

/** How many checkers stand on which places of the own way. */
export type Checkers = Readonly<Record<number, number>>;

const sideOf = (checkers: Checkers): Side =>
  Array.from({ length: BESIDE + 1 }, (_, place) => checkers[place] ?? 0);

export const positionOf = (variant: Variant, own: Checkers, other: Checkers): Position => ({
  variant,
  own: sideOf(own),
  other: sideOf(other),
});
