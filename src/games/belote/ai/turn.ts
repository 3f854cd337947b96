import {
  CheckCard,
  CheckCard3,
  CheckNGCard,
  CheckNMCard,
  CheckVlastnaKarta,
  CheckVlastnaKartaAfter,
  GetBrojKarti,
  liveCards,
  MinCard,
} from "../hands.ts";
import type { BeloteKnowledge } from "../knowledge.ts";
import {
  ALL_TRUMPS,
  type BeloteTable,
  type Contract,
  NO_TRUMPS,
  type Seat,
  seatAfter,
  type Suit,
} from "../table.ts";
import { Vziatka } from "../tricks.ts";

/** A table whose cards a computer seat plays. */
export interface PlayTable extends BeloteTable {
  /** Which contracts each seat has bid in this deal (pokazal: has shown). */
  readonly Pkazal: readonly (readonly boolean[])[];
}

/** What a computer seat on turn looks at. Cards are codes, 0 is none. */
export class Turn {
  readonly table: PlayTable;
  readonly knowledge: BeloteKnowledge;
  readonly seat: Seat;
  /** The opponent who plays after the seat, and the one who plays before it. */
  readonly next: Seat;
  readonly partner: Seat;
  readonly previous: Seat;
  /** The place in the trick: 1 leads. */
  readonly place: number;
  /** The cards laid to the trick, in playing order. */
  readonly trick: readonly number[];
  readonly lead: number;
  /** The card of the opponent who played just before. */
  readonly previousCard: number;
  /** The suit led, 0 for none. */
  readonly led: Suit | 0;
  /** The trumps of a colour contract, 0 in the others. */
  readonly trumps: Suit | 0;
  /** The partner's card is winning the trick; also true for the leader. */
  readonly partnerWins: boolean;
  readonly cards: readonly number[];

  constructor(table: PlayTable, knowledge: BeloteKnowledge, seat: Seat) {
    this.table = table;
    this.knowledge = knowledge;
    this.seat = seat;
    this.next = seatAfter(seat, 1);
    this.partner = seatAfter(seat, 2);
    this.previous = seatAfter(seat, 3);
    this.place = ((seat - table.KoiPuskaParvi + 4) % 4) + 1;
    this.trick = [table.ParviPuska, table.VtoriPuska, table.TretiPuska].slice(0, this.place - 1);
    this.lead = this.trick[0] ?? 0;
    this.previousCard = this.trick.at(-1) ?? 0;
    const { Naddavane } = table;
    this.trumps = Naddavane === NO_TRUMPS || Naddavane === ALL_TRUMPS ? 0 : Naddavane;
    this.led = this.lead > 100 ? this.trumps : (Math.floor(this.lead / 10) as Suit | 0);
    this.partnerWins = Vziatka(table);
    this.cards = liveCards(table, seat);
  }

  get contract(): Contract {
    return this.table.Naddavane;
  }

  /** Tricks played in this deal. */
  get hand(): number {
    return this.table.hand;
  }

  /** How many cards of the suit the seat holds, or another one. */
  own(suit: Suit | 0, seat: Seat = this.seat): number {
    return suit === 0 ? 0 : GetBrojKarti(this.table, suit, seat);
  }

  /** How many cards of the suit are in all hands. */
  live(suit: Suit | 0): number {
    return suit === 0 ? 0 : GetBrojKarti(this.table, suit, 0);
  }

  lowest(suit: Suit | 0): number {
    return suit === 0 ? 0 : CheckNMCard(this.table, this.seat, suit);
  }

  highest(suit: Suit | 0): number {
    return suit === 0 ? 0 : CheckNGCard(this.table, this.seat, suit);
  }

  holds(card: number): boolean {
    return CheckCard3(this.table, card, this.seat, true);
  }

  /** A look into another hand. */
  seatHolds(seat: Seat, card: number): boolean {
    return CheckCard3(this.table, card, seat, true);
  }

  /** The card is in some hand. */
  inPlay(card: number): boolean {
    return CheckCard(this.table, card);
  }

  /** No higher card of its suit is in any hand or in the trick. */
  isMaster(card: number): boolean {
    return CheckVlastnaKarta(this.table, card);
  }

  /** No higher card of its suit is in any hand. */
  isTopLeft(card: number): boolean {
    return CheckVlastnaKartaAfter(this.table, card);
  }

  /** The next lower card of the same suit that is in some hand. */
  nextBelow(card: number): number {
    let below = card - 1;
    while (below % 10 > 0 && !this.inPlay(below)) below--;
    return below % 10 > 0 ? below : 0;
  }

  /** The next lower card still in a hand is the seat's own, which will do as well later. */
  isBacked(card: number): boolean {
    const below = this.nextBelow(card);
    return below > 0 && this.holds(below);
  }

  isVoid(seat: Seat, suit: Suit | 0): boolean {
    return suit !== 0 && this.knowledge.Pniama[seat][suit];
  }

  /** Notes that the seat itself holds none of the suit. */
  markVoid(suit: Suit | 0): void {
    if (suit !== 0) this.knowledge.Pniama[this.seat][suit] = true;
  }

  hasBid(seat: Seat, contract: Contract): boolean {
    return this.table.Pkazal[seat][contract];
  }

  opponentBid(contract: Contract): boolean {
    return this.hasBid(this.next, contract) || this.hasBid(this.previous, contract);
  }
}

/** A rule names the card to play, or 0 when it has nothing to say. */
export type Rule = (turn: Turn) => number;

/** The seat's lowest card, a trump only when it holds nothing else. */
export const lowestOfAll: Rule = ({ table, seat }) => table.k[MinCard(table, seat)];

/** The rules in their order: the first that names a card decides. */
export const firstOf =
  (...rules: readonly Rule[]): Rule =>
  (turn) => {
    for (const rule of rules) {
      const card = rule(turn);
      if (card > 0) return card;
    }
    return 0;
  };
