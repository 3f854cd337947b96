import { newDeal } from "./deal.ts";
import { withHand } from "./cards.ts";
import { OPEN_TRUMP, Phase, type SantaseTable, TALON } from "./table.ts";

interface Cards {
  readonly own?: readonly number[];
  readonly other?: readonly number[];
  /** The covered cards of the talon. */
  readonly talon?: readonly number[];
  readonly openTrump?: number;
}

/** A table in the middle of a deal, with hearts as trumps; the talon is closed unless it is said otherwise. */
export function position(
  { own = [], other = [], talon = [], openTrump = 0 }: Cards,
  more: Partial<SantaseTable> = {},
): SantaseTable {
  const k = withHand(withHand(Array<number>(OPEN_TRUMP + 1).fill(0), 1, own), 2, other);
  k.splice(TALON, talon.length, ...talon);
  k[OPEN_TRUMP] = openTrump;
  return { ...newDeal(k, 1), Naddavane: 3, Faza: Phase.closed, hand: 3, ...more };
}
