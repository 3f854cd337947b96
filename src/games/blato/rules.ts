import { plainSuit } from "./cards.ts";
import { type Seat, seatAfter } from "./table.ts";

/** What the rules read of a trick: its cards in playing order, 0 for none, and who has led it. */
export interface Trick {
  readonly KoiPuskaParvi: number;
  readonly ParviPuska: number;
  readonly VtoriPuska: number;
  readonly TretiPuska: number;
}

/** Suit has to be followed; whoever can't may play what he likes. Trumps are a suit of their own. */
export function legalCards(lead: number, hand: readonly number[]): readonly number[] {
  const following = hand.filter((code) => lead > 0 && plainSuit(code) === plainSuit(lead));
  return following.length > 0 ? following : hand;
}

/** Who takes a full trick: the highest trump, else the highest card of the led suit (strelka: the arrow that shows it). */
export function Strelka({ KoiPuskaParvi, ParviPuska: lead, VtoriPuska, TretiPuska }: Trick): Seat {
  const strengths = [lead, VtoriPuska, TretiPuska].map((code) =>
    code > 1000 || plainSuit(code) === plainSuit(lead) ? code : 0,
  );
  return seatAfter(KoiPuskaParvi, strengths.indexOf(Math.max(...strengths)));
}
