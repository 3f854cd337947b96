/** Clubs, diamonds, hearts, spades. */
export type Suit = 1 | 2 | 3 | 4;
export const suits: readonly Suit[] = [1, 2, 3, 4];

/** What a starter can choose: trumps, no trumps, or a pass. */
export type Choice = 0 | Suit | 5;
export const PASS = 0;
export const NO_TRUMPS = 5;
export const choices: readonly Choice[] = [PASS, ...suits, NO_TRUMPS];

/** 1 is the local user (or the watched table's owner); the others follow in playing order. */
export type Seat = 1 | 2 | 3;
export const seats: readonly Seat[] = [1, 2, 3];

/** The seat that plays so many places after another one. */
export const seatAfter = (seat: number, places = 1): Seat => (((seat + 2 + places) % 3) + 1) as Seat;

/** All seats in playing order from this one on. */
export const seatsFrom = (seat: number): readonly Seat[] =>
  [0, 1, 2].map((places) => seatAfter(seat, places));

/** Cards of a hand when it is dealt, and tricks of a deal. */
export const HAND = 16;

/** The slots of `k`: three hands, their live cards first, and four cards of the talon. */
export const firstSlot = (seat: number): number => HAND * (seat - 1) + 1;
export const TALON = 49;
export const LAST_SLOT = 52;

/** The cards in the slots of a seat. */
export const handOf = (k: readonly number[], seat: number): number[] =>
  k.slice(firstSlot(seat), firstSlot(seat) + HAND).filter((code) => code > 0);

export const talonOf = (k: readonly number[]): readonly number[] => k.slice(TALON, LAST_SLOT + 1);

const quotas = [8, 3, 5];

/** The tricks that a seat has to make: 8 for the starter, 3 for the next seat, 5 for the last one. */
export const quotaOf = (starter: number, seat: number): number => quotas[(seat - starter + 3) % 3];

/** One value for each seat; place 0 is not used. */
export const perSeat = <T>(value: (seat: number) => T): T[] => [0, 1, 2, 3].map(value);
