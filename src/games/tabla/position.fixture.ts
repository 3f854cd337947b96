import { type Checkers, type Position, sideWith, type Variant } from "./board.ts";

export const positionOf = (variant: Variant, own: Checkers, other: Checkers): Position => ({
  variant,
  own: sideWith(own),
  other: sideWith(other),
});
