import { bid } from "../../calls.ts";
import { handOf, pointsOf, rankOf, suitOf } from "../../cards.ts";
import {
  type BridgeTable,
  partnerOf,
  type PlayerInfo,
  type Seat,
  sideOf,
  type Suit,
  suits,
} from "../../table.ts";
import { lengthShown } from "./lengthShown.ts";

const ACE = 14;

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** A table where a computer seat is to call. */
export type BiddingTable = Pick<BridgeTable, "k" | "Anon" | "LastSays" | "Kontra" | "Rekontra" | "PlayerI">;

/** What a seat on turn to call looks at. */
export class Bidder {
  readonly seat: Seat;
  readonly auction: readonly number[];
  /** What the seat itself and its partner have shown. */
  readonly own: PlayerInfo;
  readonly partner: PlayerInfo;
  /** High-card points. */
  readonly points: number;
  readonly aces: number;
  /** How many cards the seat has of each suit, and how many of its points lie in them. */
  readonly cards: Readonly<Record<Suit, number>>;
  readonly honours: Readonly<Record<Suit, number>>;
  /** The longest suit, or all of them, the lowest first. */
  readonly longest: readonly Suit[];
  /** The highest bid of all seats, 0 before the first one. */
  readonly highest: number;
  /** The highest bid is the seat's or its partner's; also true before the first bid. */
  readonly isOurs: boolean;
  /** Nobody has doubled the highest bid. */
  readonly isUndoubled: boolean;

  constructor(table: BiddingTable, seat: Seat) {
    const { Anon, LastSays, PlayerI } = table;
    this.seat = seat;
    this.auction = Anon;
    this.own = PlayerI[seat];
    this.partner = PlayerI[partnerOf(seat)];

    const hand = handOf(table, seat);
    const bySuit = (figure: (cards: readonly number[]) => number) => {
      const of = (suit: Suit) => figure(hand.filter((card) => suitOf(card) === suit));
      return { 1: of(1), 2: of(2), 3: of(3), 4: of(4) };
    };
    this.points = sum(hand.map(pointsOf));
    this.aces = hand.filter((card) => rankOf(card) === ACE).length;
    this.cards = bySuit((cards) => cards.length);
    this.honours = bySuit((cards) => sum(cards.map(pointsOf)));
    const most = Math.max(...suits.map((suit) => this.cards[suit]));
    this.longest = suits.filter((suit) => this.cards[suit] === most);

    const [lastBidder, level, strain] = LastSays;
    this.highest = bid(level, strain);
    this.isOurs = lastBidder === 0 || sideOf(lastBidder) === sideOf(seat);
    this.isUndoubled = table.Kontra === 0 && table.Rekontra === 0;
  }

  /** The points of both hands, the partner's as far as he has shown them. */
  get combinedPoints(): number {
    return this.points + this.partner.GestPoints;
  }

  /** The highest suit in which both hands hold eight cards. */
  get fit(): Suit | undefined {
    return suits.findLast((suit) => this.cards[suit] + this.partner[lengthShown[suit]] >= 8);
  }
}
