import { suitOf } from "./cards.ts";
import { type BridgeTable, type Seat, seatAfter, TRUMPS } from "./table.ts";

/** The cards of the trick so far, in playing order. */
export const trickOf = ({
  ParviPuska,
  VtoriPuska,
  TretiPuska,
  ChetvartiPuska,
}: Pick<BridgeTable, "ParviPuska" | "VtoriPuska" | "TretiPuska" | "ChetvartiPuska">): number[] =>
  [ParviPuska, VtoriPuska, TretiPuska, ChetvartiPuska].filter((code) => code > 0);

/** The cards of a hand that may be played: suit has to be followed, nothing else. `lead` is 0 for whoever leads. */
export function legalCards(lead: number, hand: readonly number[]): readonly number[] {
  const following = hand.filter((code) => suitOf(code) === suitOf(lead));
  return following.length > 0 ? following : hand;
}

/** The card takes a trick from another one that has been played before it. */
export const beats = (code: number, other: number): boolean =>
  code > other && (suitOf(code) === suitOf(other) || suitOf(code) === TRUMPS);

/** The place of the winning card among those of a trick. */
const bestPlace = (trick: readonly number[]): number =>
  trick.reduce((best, code, place) => (beats(code, trick[best]) ? place : best), 0);

/** Who takes a trick that `leader` has begun. */
export const trickWinner = (trick: readonly number[], leader: number): Seat =>
  seatAfter(leader, bestPlace(trick));
