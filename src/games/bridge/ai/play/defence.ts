import { type BridgeTable, partnerOf, type Seat, seatAfter } from "../../table.ts";
import type { Rule } from "./rule.ts";
import { cardsOf, inSideSuits, ownSuit, type Row, type Turn, turnOf } from "./turn.ts";

/** A suit as a defender sees it: his own hand and the dummy's against the hidden two. */
function defendedSuit(rows: readonly Row[], seat: Seat, dummy: Seat) {
  const own = ownSuit(rows, seat);
  const dummys = ownSuit(rows, dummy);
  const hidden = rows.filter((row) => row.seat !== seat && row.seat !== dummy).map(({ card }) => card);
  const [HiddenHigh1 = 0, HiddenHigh2 = 0] = hidden;
  const othersBest = Math.max(HiddenHigh1, dummys.OwnHigh1);
  /** Who holds the card at this place, the highest being the first. */
  const isAt = (place: number, holder: Seat) => rows[place - 1]?.seat === holder;
  return {
    ...own,
    /** How many of the hidden cards are above this one. */
    hiddenOver: (card: number) => hidden.filter((other) => other > card).length,
    HiddenHigh1,
    HiddenHigh2,
    halfHidden: Math.floor(hidden.length / 2),
    DummyCount: dummys.OwnCount,
    DummyHigh1: dummys.OwnHigh1,
    /** What the dummy can play and still keep its best card; its only card where it has one. */
    DummyCover: dummys.OwnHigh2 || dummys.OwnHigh1,
    /** The defender's cards above all others. */
    OwnTopRun: cardsOf(rows, seat).filter((card) => card > othersBest).length,
    isOwn: (place: number) => isAt(place, seat),
    isDummys: (place: number) => isAt(place, dummy),
  };
}

export type DefendedSuit = ReturnType<typeof defendedSuit>;

export interface DefenceTurn extends Turn<DefendedSuit> {
  readonly dummy: Seat;
  readonly DeclarerSeat: Seat;
  /** The dummy plays directly after the defender, or directly before. */
  readonly DummyOnLeft: boolean;
  readonly DummyOnRight: boolean;
}

export function defenceTurn(table: BridgeTable, seat: Seat): DefenceTurn {
  const dummy = table.Mor as Seat;
  return {
    ...turnOf(table, seat, (rows) => defendedSuit(rows, seat, dummy)),
    dummy,
    DeclarerSeat: partnerOf(dummy),
    DummyOnLeft: seatAfter(seat) === dummy,
    DummyOnRight: seatAfter(dummy) === seat,
  };
}

export type DefenceRule = Rule<DefenceTurn>;

export const inSuits = inSideSuits<DefendedSuit, DefenceTurn>;
