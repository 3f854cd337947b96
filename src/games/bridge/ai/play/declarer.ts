import { type BridgeTable, partnerOf, type Seat, sideOf } from "../../table.ts";
import type { Rule } from "./rule.ts";
import { cardsOf, inSideSuits, ownSuit, type Row, type Turn, turnOf } from "./turn.ts";

/** A suit as the declaring side sees it: both its hands against the two of the opponents. */
function declarerSuit(rows: readonly Row[], seat: Seat) {
  const own = ownSuit(rows, seat);
  const partners = ownSuit(rows, partnerOf(seat));
  const opposing = rows.filter((row) => sideOf(row.seat) !== sideOf(seat)).map(({ card }) => card);
  /** How many of the opponents' cards are above this one; above 0, no card, are all. */
  const over = (card: number) => opposing.filter((other) => other > card).length;

  const [opponentsBest = 0] = opposing;
  const winners = rows.filter(({ card }) => card > opponentsBest);
  const longer = Math.max(own.OwnCount, partners.OwnCount);
  const run = Math.min(winners.length, longer);
  return {
    ...own,
    over,
    PartnerCount: partners.OwnCount,
    OpposingCount: opposing.length,
    /** Rounded down: as many rounds draw the opponents' cards when they are evenly split. */
    halfOpposing: Math.floor(opposing.length / 2),
    /** The cards of both hands together, and those of the longer one. */
    together: own.OwnCount + partners.OwnCount,
    longer,
    PartnerHigh1: partners.OwnHigh1,
    OverOwn1: over(own.OwnHigh1),
    OverOwn2: over(own.OwnHigh2),
    OverOwn3: over(own.OwnHigh3),
    OverPartner1: over(partners.OwnHigh1),
    OverPartner2: over(partners.OwnHigh2),
    OverPartner3: over(partners.OwnHigh3),
    /** The cards above all of the opponents'. */
    OwnWinners: cardsOf(winners, seat).length,
    PartnerWinners: cardsOf(winners, partnerOf(seat)).length,
    /** The tricks that the side can take from the top; once the opponents have no more cards, all are. */
    SideWinners: run >= opposing.length ? longer : run,
  };
}

export type DeclarerSuit = ReturnType<typeof declarerSuit>;

export interface DeclarerTurn extends Turn<DeclarerSuit> {
  readonly SideWinnerTotal: number;
  /** Tricks taken and sure ones are enough for the contract. */
  readonly isMade: boolean;
}

export function declarerTurn(table: BridgeTable, seat: Seat): DeclarerTurn {
  const turn = turnOf(table, seat, (rows) => declarerSuit(rows, seat));
  const SideWinnerTotal = turn.suits.reduce((sum, { SideWinners }) => sum + SideWinners, 0);
  return { ...turn, SideWinnerTotal, isMade: SideWinnerTotal + turn.DeclarerTricks >= table.level + 6 };
}

export type DeclarerRule = Rule<DeclarerTurn>;

export const inSuits = inSideSuits<DeclarerSuit, DeclarerTurn>;

/** A low card of the first suit that is like this. */
export const low = (isRight: (suit: DeclarerSuit, turn: DeclarerTurn) => boolean): DeclarerRule =>
  inSuits((suit, turn) => (isRight(suit, turn) ? suit.lowest : 0));
