import { callerOf, callOf, PASS } from "../../calls.ts";
import { partnerOf, type Seat } from "../../table.ts";
import { oneClub } from "./namedBids.ts";

/** A side's first word, the first answer to a partner who has spoken once, and everything later. */
export type Stage = "opening" | "answer" | "later";

/** How often a seat has bid, doubled or redoubled. */
const timesSpoken = (auction: readonly number[], seat: Seat): number =>
  auction.filter((code) => callerOf(code) === seat && callOf(code) !== PASS).length;

/** Where a seat's next call stands in the auction. */
export function stageOf(auction: readonly number[], seat: Seat): Stage {
  if (timesSpoken(auction, seat) > 0) return "later";
  const partners = timesSpoken(auction, partnerOf(seat));
  if (partners === 1) return "answer";
  return partners === 0 && auction.length < 4 ? "opening" : "later";
}

/** The seat has bid one club the last time, and now it is its turn again. */
export function hasJustBidOneClub(auction: readonly number[], seat: Seat): boolean {
  const last = auction.at(-4) ?? 0;
  return callerOf(last) === seat && callOf(last) === oneClub;
}
