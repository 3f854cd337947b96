import { type BeloteTable, firstSlot, type Seat, type Suit } from "./table.ts";

/**
 * Questions about the hands during play. A higher code is a stronger card of its suit, the trumps of a
 * colour contract are coded 101 to 108, and every hand is sorted: its first card of a suit is the lowest.
 */

/** The seat's cards, the first one from its first slot. Its last place is 0 once it has played to the trick. */
export const liveCards = (table: BeloteTable, seat: Seat): readonly number[] =>
  table.k.slice(firstSlot(seat), firstSlot(seat) + 8 - table.hand);

const isOf = (table: BeloteTable, suit: Suit) =>
  suit === table.Naddavane
    ? (code: number) => code > 100
    : (code: number) => code > 10 * suit && code < 10 * suit + 10;

const beats = (code: number) => (other: number) =>
  other > code && (code > 100 || other < 10 * Math.floor(code / 10) + 10);

/** How many cards of the suit the seat holds; with seat 0, how many are in all hands (broj karti: number of cards). */
export const GetBrojKarti = (table: BeloteTable, suit: Suit, seat: Seat | 0): number =>
  (seat === 0 ? table.k.slice(1, 33) : liveCards(table, seat)).filter(isOf(table, suit)).length;

/** The seat's lowest card of the suit, 0 for none. */
export const CheckNMCard = (table: BeloteTable, seat: Seat, suit: Suit): number =>
  liveCards(table, seat).find(isOf(table, suit)) ?? 0;

/** The seat's highest card of the suit, 0 for none. */
export const CheckNGCard = (table: BeloteTable, seat: Seat, suit: Suit): number =>
  liveCards(table, seat).findLast(isOf(table, suit)) ?? 0;

/** The slot of the seat's lowest card: by rank whatever the suit, a trump only when it holds nothing else. */
export function MinCard(table: BeloteTable, seat: Seat): number {
  const rank = (code: number) => (code > 100 ? code : code % 10);
  const cards = liveCards(table, seat).filter((code) => code > 0);
  const lowest = Math.min(...cards.map(rank));
  return PuskCard(table, cards.find((code) => rank(code) === lowest) ?? 0, seat);
}

/** No higher card of the suit is in any hand. */
export const CheckVlastnaKartaAfter = (table: BeloteTable, code: number): boolean =>
  !table.k.slice(1, 33).some(beats(code));

/** The card is master (vlastna karta): no higher card of its suit is in any hand or in the trick. */
export const CheckVlastnaKarta = (table: BeloteTable, code: number): boolean =>
  CheckVlastnaKartaAfter(table, code) &&
  ![table.ParviPuska, table.VtoriPuska, table.TretiPuska].some(beats(code));

/** The card is in some hand: it has not been played yet. */
export const CheckCard = (table: BeloteTable, code: number): boolean => table.k.slice(1, 33).includes(code);

/** The seat holds the card, with `all8` false among the five that were dealt before the bidding. */
export const CheckCard3 = (table: BeloteTable, code: number, seat: Seat, all8: boolean): boolean =>
  table.k.slice(firstSlot(seat), firstSlot(seat) + (all8 ? 8 : 5)).includes(code);

/** The slot in which the seat holds the card; its first slot when it doesn't. */
export const PuskCard = (table: BeloteTable, code: number, seat: Seat): number =>
  firstSlot(seat) + Math.max(0, liveCards(table, seat).indexOf(code));
