/** Clubs, diamonds, hearts, spades. */
export type Suit = 1 | 2 | 3 | 4;

/** 1 is the local user (or the watched table's owner), 2 sits across from him. */
export type Seat = 1 | 2;

export const seats: readonly Seat[] = [1, 2];

export const otherSeat = (seat: number): Seat => (seat === 1 ? 2 : 1);

/** Cards in a hand while there are cards to draw. */
export const HAND = 6;

/** The slot of a seat's first card, of the next card to draw, and of the open trump under the talon. */
export const firstSlot = (seat: number): number => HAND * (seat - 1) + 1;
export const TALON = 13;
export const OPEN_TRUMP = 24;

/** Where a deal stands. The numbers go to watchers. */
export const Phase = {
  dealing: 0,
  /** The last card is on its way. */
  dealt: 1,
  /** Both draw after each trick, and any card may be played. */
  open: 2,
  /** The talon is closed or used up: suit has to be followed. */
  closed: 3,
} as const;

/** The own points first. */
export type Points = readonly [ours: number, theirs: number];

/**
 * A deal, as the rules and the computer player read it. The game object has all of it, so it is handed to them as it
 * is. The hands lie in slots 1 to 6 and 7 to 12 of `k`, in order and without gaps, and the talon in 13 to 24.
 */
export interface SantaseTable {
  readonly k: readonly number[];
  readonly Faza: number;
  /** The trumps. */
  readonly Naddavane: number;
  /** Tricks completed in this deal. */
  readonly hand: number;
  /** The seat that leads the trick, and the one on turn. */
  readonly KoiPuskaParvi: number;
  readonly KoiENaRed: number;
  /** The cards of the trick in playing order, 0 for none. */
  readonly ParviPuska: number;
  readonly VtoriPuska: number;
  /** Who takes the full trick, while it is shown. */
  readonly strelka: number;
  /** What its leader has melded with his card. */
  readonly melded: 0 | 20 | 40;
  readonly points: Points;
  /** The seat that has closed the talon, 0 for none. */
  readonly close: number;
  /** Who took each trick (vziatki: tricks), and the cards in the order in which they were played. */
  readonly vz: readonly number[];
  readonly kd: readonly number[];
}

/** The cards that a seat holds. */
export const handOf = ({ k }: Pick<SantaseTable, "k">, seat: number): number[] =>
  k.slice(firstSlot(seat), firstSlot(seat) + HAND).filter((code) => code > 0);

/** The seat's card in the trick, 0 for none. */
export const laid = ({ KoiPuskaParvi, ParviPuska, VtoriPuska }: SantaseTable, seat: number): number =>
  seat === KoiPuskaParvi ? ParviPuska : VtoriPuska;
