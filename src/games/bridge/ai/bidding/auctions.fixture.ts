import { RandKoiZapochva, RandNumber, randomShuffle } from "../../../../framework/chance.ts";
import { seeded } from "../../../../platform/chance.fixture.ts";
import { setRandom } from "../../../../platform/chance.ts";
import { Stopwatch } from "../Stopwatch.fixture.ts";
import { isAuctionOver, mayCall, standingOf } from "../../auction.ts";
import { bids, DOUBLE, PASS, REDOUBLE } from "../../calls.ts";
import { HAND, nothingKnown, type Seat, seatAfter, seats, sideOf, suits } from "../../table.ts";
import type { BiddingTable } from "./Bidder.ts";
import { computerCall } from "./computerCall.ts";
import { WhatMyPartnerKnowAboutMe } from "./inference.ts";

/** The cards lie on the table, and nobody has called. */
export const tableOf = (k: readonly number[]): BiddingTable => ({
  k,
  Anon: [],
  ...standingOf([]),
  PlayerI: [0, ...seats].map(() => nothingKnown),
});

/** The table after one more call. */
export function afterCall(table: BiddingTable, seat: Seat, call: number): BiddingTable {
  const Anon = [...table.Anon, 1000 * seat + call];
  const PlayerI = WhatMyPartnerKnowAboutMe({ Anon, PlayerI: table.PlayerI });
  return { ...table, Anon, ...standingOf(Anon), PlayerI };
}

/** A bid is higher than the last one, and only an opponent's bid is doubled, once. */
function isLegal({ LastSays, Kontra, Rekontra }: BiddingTable, seat: Seat, call: number): boolean {
  const [bidder, level, strain] = LastSays;
  if (call === DOUBLE) return level > 0 && sideOf(bidder) !== sideOf(seat) && Kontra + Rekontra === 0;
  return call === PASS || (bids.includes(call) && call > 10 * level + strain);
}

/** A person may say anything that is allowed, most often something low. */
function anyCall({ Anon }: BiddingTable): number {
  const allowed = [PASS, DOUBLE, REDOUBLE, ...bids].filter((call) => mayCall(Anon, call));
  return allowed[RandNumber(RandNumber(allowed.length) + 1)];
}

/** Auctions over random deals, every other one with a person at seat 1. Watches each call of the computer and its time. */
export function bidDeals(deals: number): Stopwatch {
  const watch = new Stopwatch();
  for (let seed = 1; seed <= deals; seed++) {
    setRandom(seeded(seed));
    const deck = suits.flatMap((suit) => Array.from({ length: HAND }, (_, i) => 100 * suit + i + 2));
    let table = tableOf([0, ...randomShuffle(deck)]);
    let seat = RandKoiZapochva(4) as Seat;
    while (!isAuctionOver(standingOf(table.Anon))) {
      if (seat === 1 && seed % 2 === 0) table = afterCall(table, seat, anyCall(table));
      else {
        const before = table;
        const { call, PlayerI } = watch.measure(() => computerCall(before, seat));
        if (!isLegal(table, seat, call))
          throw new Error(`Seed ${seed}: seat ${seat} calls ${call} after ${table.Anon.join(" ")}`);
        watch.chosen.push(call);
        table = afterCall({ ...table, PlayerI }, seat, call);
      }
      seat = seatAfter(seat);
    }
  }
  setRandom();
  return watch;
}
