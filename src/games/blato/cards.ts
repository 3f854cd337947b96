import { firstSlot, HAND, seats, type Suit, TALON } from "./table.ts";

/** A card is 100 × suit + 2 to 14 (the ace). Once there are trumps, each of them is 1000 + 2 to 14. */

/** The first code of a card, whatever is played: also the name of its picture. */
export const plainCode = (code: number, game: number): number =>
  code > 1000 ? code - 1000 + 100 * game : code;

export const plainSuit = (code: number): number => Math.floor(code / 100);
export const rankOf = (code: number): number => code % 100;

/** The ranks of a suit from the highest, among cards in their first codes. */
export const ranksOf = (cards: readonly number[], suit: Suit): number[] =>
  cards
    .filter((card) => plainSuit(card) === suit)
    .map(rankOf)
    .sort((a, b) => b - a);

/** The code that a card has in the chosen game. */
export const ReturnSortCards = (code: number, game: number): number =>
  plainSuit(code) === game ? 1000 + rankOf(code) : code;

/** Every hand in order, its empty places behind it. */
export function sortHands(k: readonly number[]): number[] {
  const sorted = [...k];
  for (const seat of seats) sortSlots(sorted, firstSlot(seat), HAND);
  return sorted;
}

/** Hands and talon in the codes of the chosen game, and in order. */
export function SortCards(k: readonly number[], game: number): number[] {
  const sorted = sortHands(k.map((code) => ReturnSortCards(code, game)));
  sortSlots(sorted, TALON, 4);
  return sorted;
}

function sortSlots(k: number[], first: number, count: number): void {
  const cards = k.slice(first, first + count).sort((a, b) => (a || Infinity) - (b || Infinity));
  k.splice(first, count, ...cards);
}
