import { plainCode, plainSuit } from "./cards.ts";
import type { KnownCard } from "./exchange.ts";
import type { Trick } from "./rules.ts";
import { seatAfter } from "./table.ts";

/** What everybody can know of the hands. */
interface Known {
  /** Seats that did not follow a suit (niama boia: has none of the suit). */
  readonly NiamaBoia: boolean[][];
  /** The cards that changed hands and were not played yet. */
  SureCards: readonly KnownCard[];
}

/** Who hasn't followed has no card of the suit, and what was played is in no hand any more. */
export function noteTrick(table: Known & Trick & { readonly Naddavane: number }): void {
  const cards = [table.ParviPuska, table.VtoriPuska, table.TretiPuska].map((code) =>
    plainCode(code, table.Naddavane),
  );
  const suit = plainSuit(cards[0]);
  for (const [places, card] of cards.entries())
    if (plainSuit(card) !== suit) table.NiamaBoia[seatAfter(table.KoiPuskaParvi, places)][suit] = true;
  table.SureCards = table.SureCards.filter(({ card }) => !cards.includes(card));
}
