import { plainCode, plainSuit } from "../cards.ts";
import type { KnownCard } from "../exchange.ts";
import type { Trick } from "../rules.ts";
import { handOf, NO_TRUMPS, type Seat, seats, type Suit, suits } from "../table.ts";

/** What the computer sees of a table: all hands, and what the play has shown to everybody. */
export interface BlatoTable extends Trick {
  /** The card slots; see `firstSlot`. */
  readonly k: readonly number[];
  /** The trumps, or 5 for none. */
  readonly Naddavane: number;
  /** Which seats did not follow which suits. */
  readonly NiamaBoia: readonly (readonly boolean[])[];
  /** Cards that changed hands before the play and are not played yet. */
  readonly SureCards: readonly KnownCard[];
}

/**
 * One suit as a seat sees it. All cards have their first codes. Whatever it doesn't hold is NaN, so that every
 * comparison with it is false.
 */
export interface SuitView {
  readonly suit: Suit;
  /** Its own cards from the highest, and how many cards of the other hands are above each. */
  readonly cards: readonly number[];
  readonly higher: readonly number[];
  /** Its three highest cards, and what is above them. */
  readonly c0: number;
  readonly c1: number;
  readonly c2: number;
  readonly h0: number;
  readonly h1: number;
  readonly h2: number;
  readonly lowest: number;
  /** Cards of the suit in its own hand, in all hands, and in those of the others. */
  readonly own: number;
  readonly total: number;
  readonly out: number;
  /** Some seat has shown that it has none. */
  readonly isVoid: boolean;
}

/** A hand as its seat sees it, suit by suit. */
export interface HandView {
  readonly seat: Seat;
  readonly suits: readonly SuitView[];
  /** Cards in the hand. */
  readonly size: number;
  /** The suit of the trumps, if there are any. */
  readonly trumps: SuitView | undefined;
  /** What the seat holds in most suits, trumps included. */
  readonly longest: number;
  /** The seat has shown that it has none of the suit. */
  readonly hasNone: (seat: Seat, suit: Suit) => boolean;
}

function viewSuit(suit: Suit, hand: readonly number[], live: readonly number[], isVoid: boolean): SuitView {
  const ofSuit = (cards: readonly number[]) =>
    cards.filter((card) => plainSuit(card) === suit).sort((a, b) => b - a);
  const cards = ofSuit(hand);
  const all = ofSuit(live);
  const higher = cards.map((card, place) => all.indexOf(card) - place);
  const [c0 = NaN, c1 = NaN, c2 = NaN] = cards;
  const [h0 = NaN, h1 = NaN, h2 = NaN] = higher;
  const own = cards.length;
  const total = all.length;
  const lowest = cards.at(-1) ?? NaN;
  return { suit, cards, higher, c0, c1, c2, h0, h1, h2, lowest, own, total, out: total - own, isVoid };
}

export function viewHand(table: BlatoTable, seat: Seat): HandView {
  const game = table.Naddavane;
  const hands = seats.map((other) => handOf(table.k, other).map((code) => plainCode(code, game)));
  const hasNone = (other: Seat, suit: Suit) => table.NiamaBoia[other][suit];
  const views = suits.map((suit) =>
    viewSuit(
      suit,
      hands[seat - 1],
      hands.flat(),
      seats.some((other) => hasNone(other, suit)),
    ),
  );
  return {
    seat,
    suits: views,
    size: hands[seat - 1].length,
    trumps: game === NO_TRUMPS ? undefined : views[game - 1],
    longest: Math.max(...views.map(({ own }) => own)),
    hasNone,
  };
}
