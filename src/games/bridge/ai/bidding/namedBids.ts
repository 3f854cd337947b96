import { bid } from "../../calls.ts";
import { NO_TRUMP, type Suit } from "../../table.ts";

/** The suits and bids that rules call by name. */

export const clubs = 1;
export const diamonds = 2;
export const hearts = 3;
export const spades = 4;

export const isMinor = (suit: number): boolean => suit <= diamonds;

/** The lowest bid of a suit that makes a game. */
export const gameIn = (suit: Suit): number => bid(isMinor(suit) ? 5 : 4, suit);

export const oneClub = bid(1, clubs);
export const twoClubs = bid(2, clubs);
export const threeClubs = bid(3, clubs);
export const fourClubs = bid(4, clubs);

export const oneNoTrump = bid(1, NO_TRUMP);
export const twoNoTrump = bid(2, NO_TRUMP);
export const threeNoTrump = bid(3, NO_TRUMP);
export const fourNoTrump = bid(4, NO_TRUMP);
export const sixNoTrump = bid(6, NO_TRUMP);
export const sevenNoTrump = bid(7, NO_TRUMP);
