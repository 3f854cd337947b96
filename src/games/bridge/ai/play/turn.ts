import { handOf, suitOf } from "../../cards.ts";
import { beats, trickOf } from "../../rules.ts";
import { type BridgeTable, firstSlot, type Seat, seats, sideOf, TRUMPS } from "../../table.ts";
import { firstCard, type Rule } from "./rule.ts";

/** A card in a hand, and whose hand that is. */
export interface Row {
  readonly card: number;
  readonly seat: Seat;
}

export const cardsOf = (rows: readonly Row[], seat: Seat): number[] =>
  rows.filter((row) => row.seat === seat).map(({ card }) => card);

/** A suit as the seat on turn sees it. Cards are codes, 0 is none. */
export function ownSuit(rows: readonly Row[], seat: Seat) {
  const own = cardsOf(rows, seat);
  const [OwnHigh1 = 0, OwnHigh2 = 0, OwnHigh3 = 0] = own;
  return {
    /** The cards still in the hands, from the highest down. */
    rows,
    SuitLeft: rows.length,
    OwnCount: own.length,
    OwnHigh1,
    OwnHigh2,
    OwnHigh3,
    lowest: own.at(-1) ?? 0,
    /** The lowest of the seat's cards above all of these. */
    lowestAbove: (...cards: readonly number[]): number =>
      own.filter((card) => card > Math.max(...cards)).at(-1) ?? 0,
  };
}

export type OwnSuit = ReturnType<typeof ownSuit>;

/** What a computer seat on turn looks at. All four hands are open to it. */
export interface Turn<Suit extends OwnSuit = OwnSuit> {
  readonly table: BridgeTable;
  readonly seat: Seat;
  /** The cards of the trick in playing order, 0 while not played. */
  readonly lead: number;
  readonly second: number;
  readonly third: number;
  /** By their numbers. */
  readonly suits: readonly Suit[];
  /** Those without the trumps. */
  readonly sideSuits: readonly Suit[];
  readonly trumps: Suit;
  /** The suit of the lead. */
  readonly led: Suit;
  /** The tricks that the declaring side has won. */
  readonly DeclarerTricks: number;
}

/** All cards in the hands by their suits, from the highest down; the place 0 stays empty. */
function PlayTable(table: BridgeTable): Row[][] {
  const rows = seats.flatMap((seat) => handOf(table, seat).map((card) => ({ card, seat })));
  rows.sort((a, b) => b.card - a.card);
  return [0, 1, 2, 3, 4, TRUMPS].map((suit) => rows.filter(({ card }) => suitOf(card) === suit));
}

export function turnOf<Suit extends OwnSuit>(
  table: BridgeTable,
  seat: Seat,
  look: (rows: readonly Row[]) => Suit,
): Turn<Suit> {
  const [lead = 0, second = 0, third = 0] = trickOf(table);
  const suits = PlayTable(table).map(look);
  const won = table.hand1.slice(0, table.hand);
  return {
    table,
    seat,
    lead,
    second,
    third,
    suits,
    sideSuits: suits.slice(1, TRUMPS),
    trumps: suits[TRUMPS],
    led: suits[suitOf(lead)],
    DeclarerTricks: won.filter((side) => side === sideOf(table.Mor)).length,
  };
}

/** The first card that a side suit gives, from clubs to spades. */
export const inSideSuits =
  <Suit extends OwnSuit, Seen extends Turn<Suit>>(cardOf: (suit: Suit, turn: Seen) => number): Rule<Seen> =>
  (turn) =>
    firstCard(turn.sideSuits, (suit) => cardOf(suit, turn));

export const isVoid = ({ led }: Turn): boolean => led.OwnCount === 0;

/** For the last to play. */
export const partnerWins = ({ lead, second, third }: Turn): boolean =>
  beats(second, lead) && !beats(third, second);

export const lowestOfLed: Rule<Turn> = ({ led }) => led.lowest;

export const lowestTrump: Rule<Turn> = ({ trumps }) => trumps.lowest;

/** For the last to play: the cheapest card that takes the trick. */
export const takeCheaply: Rule<Turn> = ({ led, lead, third }) => led.lowestAbove(lead, third);

/** For the last to play, without the led suit. */
export const ruffOpponents: Rule<Turn> = (turn) =>
  partnerWins(turn) ? 0 : turn.trumps.lowestAbove(turn.third);

/** The last resort of whoever leads. */
export const firstInHand: Rule<Turn> = ({ table, seat }) => table.k[firstSlot(seat)];
