import {
  Check2040,
  CheckCard,
  CheckCard1,
  CheckNGCard,
  CheckNMCard,
  CheckNMCard1,
  CheckVlastnaKarta,
  GetBrojKarti,
} from "../hands.ts";
import { partnerOf, suitOf, TRUMPS } from "../rules.ts";
import { otherSeat, type SantaseTable } from "../table.ts";

/** What a computer seat on turn looks at. Cards are codes, 0 is none. It sees all cards. */
export class Turn {
  readonly table: SantaseTable;
  readonly seat: number;
  /** The card that it has to answer, 0 when it leads. */
  readonly led: number;
  /** Its points in this deal, and what its marriage will add. */
  readonly points: number;
  readonly meld: number;
  /** The queen of its marriage. */
  readonly marriage: number;
  /** The card that it misses least. */
  readonly discard: number;
  readonly highTrump: number;
  readonly lowTrump: number;

  constructor(table: SantaseTable, seat: number) {
    this.table = table;
    this.seat = seat;
    this.led = table.ParviPuska;
    this.points = table.points[seat - 1];
    this.marriage = Check2040(table, seat);
    this.meld = this.marriage === 0 ? 0 : suitOf(this.marriage) === TRUMPS ? 40 : 20;
    this.discard = CheckNMCard1(table, seat);
    this.highTrump = this.highest(TRUMPS);
    this.lowTrump = this.lowest(TRUMPS);
  }

  readonly holds = (card: number): boolean => CheckCard(this.table, card, this.seat);

  /** The card is in a hand or in the talon. */
  readonly isInPlay = (card: number): boolean => CheckCard1(this.table, card);

  /** Nothing that the other seat has or can draw beats it in its suit; true for no card. */
  isMaster(card: number): boolean {
    return CheckVlastnaKarta(this.table, card, this.seat);
  }

  /** No marriage is lost with the card: it is no queen or king, or the other one has been played. */
  readonly isSingle = (card: number): boolean => partnerOf(card) === 0 || !this.isInPlay(partnerOf(card));

  highest(suit: number): number {
    return CheckNGCard(this.table, this.seat, suit);
  }

  lowest(suit: number): number {
    return CheckNMCard(this.table, this.seat, suit);
  }

  /** How many cards of the suit the seat holds. */
  count(suit: number): number {
    return GetBrojKarti(this.table, suit, this.seat);
  }

  /** How many the other seat holds. */
  countOther(suit: number): number {
    return GetBrojKarti(this.table, suit, otherSeat(this.seat));
  }
}

/** A rule names the card to play, or 0 when it has nothing to say. */
export type Rule = (turn: Turn) => number;
