import { rankOf, suits } from "./ranks.ts";
import type { Turn } from "./turn.ts";

/**
 * Which suit can best spare its lowest card. `best` is the rank of the seat's highest card of the suit;
 * `below`: its lowest is under that rank; `beaten`: a higher card is still out; `long`: of three cards or more.
 */
interface Spare {
  readonly best: number;
  readonly below?: number;
  readonly beaten?: true;
  readonly long?: true;
}

const withoutSideSuits: readonly Spare[] = [
  { best: 1, beaten: true },
  { best: 2, beaten: true },
  { best: 8, below: 3 },
  { best: 3, beaten: true },
  { best: 8, below: 4 },
  { best: 4, beaten: true },
  { best: 8, below: 5 },
  { best: 5, beaten: true },
  { best: 8, below: 6 },
  { best: 6, beaten: true, long: true },
  { best: 6, beaten: true },
  { best: 8, below: 7 },
  { best: 7, beaten: true, long: true },
  { best: 7, beaten: true },
  { best: 8, below: 8 },
];

const sideSuits: readonly Spare[] = [
  { best: 1 },
  { best: 2 },
  { best: 3 },
  { best: 8, below: 4 },
  { best: 4 },
  { best: 8, below: 5 },
  { best: 5 },
  { best: 8, below: 6 },
  { best: 6, beaten: true },
  { best: 8, below: 7 },
  { best: 7, beaten: true },
  { best: 8, below: 8 },
];

/** A low card to give up or to lead, never a trump of a colour contract; 0 when no suit can spare one. */
export function PuskDrBMinCard(turn: Turn): number {
  const holdings = suits
    .filter((suit) => suit !== turn.contract && turn.own(suit) > 0)
    .map((suit) => {
      const highest = turn.highest(suit);
      const lowest = turn.lowest(suit);
      const long = turn.own(suit) > 2;
      return { best: rankOf(highest), lowest, long, beaten: !turn.isMaster(highest) };
    });
  for (const spare of turn.contract > 4 ? withoutSideSuits : sideSuits) {
    const found = holdings.find(
      (holding) =>
        holding.best === spare.best &&
        (spare.below === undefined || rankOf(holding.lowest) < spare.below) &&
        (!spare.beaten || holding.beaten) &&
        (!spare.long || holding.long),
    );
    if (found) return found.lowest;
  }
  return 0;
}
