/** Clubs, diamonds, hearts, spades. */
export type Suit = 1 | 2 | 3 | 4;

/** 1 is the local user (or the watched table's owner); the others follow in playing order. */
export type Seat = 1 | 2 | 3 | 4;

export const seats: readonly Seat[] = [1, 2, 3, 4];

/** 1 to 4 a colour contract with that suit as trumps, 5 no trumps, 6 all trumps; 0 none. */
export type Contract = 0 | Suit | 5 | 6;
export const NO_TRUMPS = 5;
export const ALL_TRUMPS = 6;

/** The bids that are no contract. */
export const PASS = 0;
export const DOUBLE = 7;
export const REDOUBLE = 8;

/** The seat that plays so many places after another one. */
export const seatAfter = (seat: number, places = 1): Seat => (((seat + 3 + places) % 4) + 1) as Seat;

/** The slot of a seat's first card. */
export const firstSlot = (seat: number): number => 8 * (seat - 1) + 1;

/**
 * What the rules read of a table. The game object has all of it, so it is handed to them as it is.
 * A hand of seat s lies in the slots 8(s − 1) + 1 to 8s of `k`, its live cards first.
 */
export interface BeloteTable {
  /** Card slots 1 to 32; 0 is an empty slot. */
  readonly k: readonly number[];
  /** Tricks completed in this deal. */
  readonly hand: number;
  /** The contract. */
  readonly Naddavane: Contract;
  /** The seat that leads the trick. */
  readonly KoiPuskaParvi: number;
  /** The seat on turn. */
  readonly KoiENaRed: number;
  /** The cards of the trick in playing order. */
  readonly ParviPuska: number;
  readonly VtoriPuska: number;
  readonly TretiPuska: number;
  readonly ChetvartiPuska: number;
}
