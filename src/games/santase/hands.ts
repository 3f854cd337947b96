import { partnerOf, suitOf } from "./rules.ts";
import { firstSlot, HAND, handOf, OPEN_TRUMP, otherSeat, Phase, type SantaseTable, TALON } from "./table.ts";

/** What the computer player asks about the cards. Suits are those of the codes: 1 to 4, and 10 for trumps. */

/** The seat holds the card. */
export const CheckCard = (table: SantaseTable, code: number, seat: number): boolean =>
  handOf(table, seat).includes(code);

/** The card is in a hand or in the talon: it has not been played. */
export const CheckCard1 = ({ k }: SantaseTable, code: number): boolean => k.includes(code);

/** The card is in the talon, or it is the open trump (teste: pack). */
export const CheckTeste = ({ k }: SantaseTable, code: number): boolean => k.includes(code, TALON);

const cardsOf = (table: SantaseTable, seat: number, suit: number): readonly number[] =>
  handOf(table, seat).filter((code) => suitOf(code) === suit);

/** How many cards of the suit the seat holds (broj karti: number of cards). */
export const GetBrojKarti = (table: SantaseTable, suit: number, seat: number): number =>
  cardsOf(table, seat, suit).length;

/** The seat's highest card of the suit, 0 for none, and its lowest one. */
export const CheckNGCard = (table: SantaseTable, seat: number, suit: number): number =>
  cardsOf(table, seat, suit).at(-1) ?? 0;
export const CheckNMCard = (table: SantaseTable, seat: number, suit: number): number =>
  cardsOf(table, seat, suit)[0] ?? 0;

/** What the computer gives away, in this order. */
const discards = [41, 31, 21, 11, 12, 22, 32, 42, 43, 33, 23, 13, 14, 24, 34, 44, 45, 35, 25, 15];

/** The card that the seat misses least, 0 when it holds only aces and trumps. */
export const CheckNMCard1 = (table: SantaseTable, seat: number): number =>
  discards.find((code) => CheckCard(table, code, seat)) ?? 0;

/** No higher card of its suit can come from the other hand or the covered talon (vlastna karta: master card). */
export function CheckVlastnaKarta({ Faza, k }: SantaseTable, card: number, seat: number): boolean {
  const first = firstSlot(otherSeat(seat));
  const others = [
    ...k.slice(first, first + HAND),
    ...(Faza === Phase.open ? k.slice(TALON, OPEN_TRUMP) : []),
  ];
  return !others.some((code) => code > card && suitOf(code) === suitOf(card));
}

/** The queen of a marriage that the seat can meld when it leads, that of trumps first; 0 for none. */
export const Check2040 = (table: SantaseTable, seat: number): number =>
  table.hand === 0
    ? 0
    : ([103, 13, 23, 33, 43].find((queen) =>
        [queen, partnerOf(queen)].every((code) => CheckCard(table, code, seat)),
      ) ?? 0);
