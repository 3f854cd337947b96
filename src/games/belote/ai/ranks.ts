import type { Suit } from "../table.ts";

export const suits: readonly Suit[] = [1, 2, 3, 4];

/** The units digit of a card in no trumps and in the side suits of a colour contract. */
export const side = { seven: 1, eight: 2, nine: 3, jack: 4, queen: 5, king: 6, ten: 7, ace: 8 } as const;

/** The units digit of a trump, in all trumps of every card. */
export const trump = { seven: 1, eight: 2, queen: 3, king: 4, ten: 5, ace: 6, nine: 7, jack: 8 } as const;

/** The strongest card of a suit in either order, and the next two. */
export const top = 8;
export const second = 7;
export const third = 6;

export const rankOf = (code: number): number => code % 10;

/** The card with the highest rank whatever its suit, of equal ones the first; 0 for none. */
export const strongest = (cards: readonly number[]): number =>
  cards.reduce((best, card) => (rankOf(card) > rankOf(best) ? card : best), 0);
