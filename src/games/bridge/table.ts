/** Clubs, diamonds, hearts, spades. */
export type Suit = 1 | 2 | 3 | 4;

export const suits: readonly Suit[] = [1, 2, 3, 4];

/** The suits of the cards during play: trumps count as a suit of their own, above all others. */
export const TRUMPS = 5;

/** What a bid names: a suit as trumps, or no trump. */
export type Strain = Suit | 5;
export const NO_TRUMP = 5;

/** 1 is the local user (or the watched table's owner); the others follow in playing order. 3 is the partner of 1. */
export type Seat = 1 | 2 | 3 | 4;

export const seats: readonly Seat[] = [1, 2, 3, 4];

/** The seat that calls and plays so many places after another one. */
export const seatAfter = (seat: number, places = 1): Seat => (((seat + 3 + places) % 4) + 1) as Seat;

export const partnerOf = (seat: number): Seat => seatAfter(seat, 2);

/** 1 for the seats 1 and 3, 2 for the seats 2 and 4. */
export type Side = 1 | 2;

export const sideOf = (seat: number): Side => (2 - (seat % 2)) as Side;

export const HAND = 13;

/** The slot of a seat's first card. */
export const firstSlot = (seat: number): number => HAND * (seat - 1) + 1;

/** What a seat's calls have shown the others of its hand. */
export interface PlayerInfo {
  /** High-card points: from, to, and the best guess. */
  readonly MinPoints: number;
  readonly MaxPoints: number;
  readonly GestPoints: number;
  /** The shortest length shown in clubs, diamonds, hearts and spades; 0 while nothing is. */
  readonly MinBroiSpatii: number;
  readonly MinBroiKari: number;
  readonly MinBroiKupi: number;
  readonly MinBroiPiki: number;
  /** The seat has asked for aces, and its partner has not answered yet. */
  readonly AskingAsa: boolean;
  /** How the seat has answered about its aces: 1 clubs (none or three), 2 diamonds (one or four), 3 hearts (two). */
  readonly BroiAsa: number;
  /** The seat has no more to say. */
  readonly CloseAnons: boolean;
}

/** Before a seat's first call. */
export const nothingKnown: PlayerInfo = {
  MinPoints: 0,
  MaxPoints: 40,
  GestPoints: 0,
  MinBroiSpatii: 0,
  MinBroiKari: 0,
  MinBroiKupi: 0,
  MinBroiPiki: 0,
  AskingAsa: false,
  BroiAsa: 0,
  CloseAnons: false,
};

/** The seat of a bid, its level and its strain; all 0 before the first bid. */
export type LastBid = readonly [seat: number, level: number, strain: number];

/**
 * What rules and computer players read of a table. The game object has all of it, so it is handed to them as it is.
 * The hand of seat s lies in the slots 13(s − 1) + 1 to 13s of `k`, its live cards first. A card is 100 × suit + 2 to
 * 14 (the ace); from the contract on trumps are 500 + 2 to 14, and their own suit is empty.
 */
export interface BridgeTable {
  /** Card slots 1 to 52; 0 is an empty slot. A card on the table is in no hand. */
  readonly k: readonly number[];

  /**
   * The calls of the deal in their order (anons: calls): 1000 × seat + 10 × level + strain for a bid, + 0 for a pass,
   * + 100 for a double and + 200 for a redouble.
   */
  readonly Anon: readonly number[];
  /** The last bid: its level and strain are the contract. */
  readonly LastSays: LastBid;
  /** The same level, 0 before the first bid. */
  readonly level: number;
  /** The seat that has doubled the last bid, and the one that has redoubled; a redouble takes the double's place. */
  readonly Kontra: number;
  readonly Rekontra: number;
  /** What each seat's calls have shown, by seat from 1. */
  readonly PlayerI: readonly PlayerInfo[];

  /** The dummy's seat, 0 before a contract is known; its partner declares. */
  readonly Mor: number;
  /** Tricks completed in this deal, and the side that won each. */
  readonly hand: number;
  readonly hand1: readonly Side[];
  /** The cards of the trick in playing order (first to fourth), 0 while not played. */
  readonly ParviPuska: number;
  readonly VtoriPuska: number;
  readonly TretiPuska: number;
  readonly ChetvartiPuska: number;
}
