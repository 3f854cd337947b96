import { ALL_TRUMPS, type BeloteTable, firstSlot } from "./table.ts";
import { strengthIn, Vziatka } from "./tricks.ts";

/** Whether the seat on turn may play the card of this slot. */
export function ProverkaCursor(table: BeloteTable, slot: number): boolean {
  const first = firstSlot(Math.ceil(slot / 8));
  const hand = table.k.slice(first, first + 8).filter((code) => code > 0);
  return legalCards(table, hand).includes(table.k[slot]);
}

/**
 * The cards of a hand that may be played. Suit has to be followed. Trumps, and every suit when all are trumps, have
 * to be beaten by whoever can. Who cannot follow a plain suit has to trump, unless his partner is taking the trick.
 */
function legalCards(table: BeloteTable, hand: readonly number[]): readonly number[] {
  const { ParviPuska: lead, VtoriPuska, TretiPuska, Naddavane } = table;
  if (lead === 0) return hand;
  const isTrumpLed = lead > 100;
  const highest = Math.max(...[lead, VtoriPuska, TretiPuska].map((code) => strengthIn(lead, code)));
  const orHigher = (cards: readonly number[]) => {
    const higher = cards.filter((code) => code > highest);
    return higher.length > 0 ? higher : cards;
  };

  const following = hand.filter((code) => strengthIn(lead, code) > 0 && (isTrumpLed || code < 100));
  if (following.length > 0) return isTrumpLed || Naddavane === ALL_TRUMPS ? orHigher(following) : following;
  const trumps = hand.filter((code) => code > 100 && code > highest);
  return trumps.length > 0 && !Vziatka(table) ? trumps : hand;
}
