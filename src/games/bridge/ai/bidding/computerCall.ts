import { mayCall } from "../../auction.ts";
import { PASS } from "../../calls.ts";
import type { PlayerInfo, Seat } from "../../table.ts";
import { Bidder, type BiddingTable } from "./Bidder.ts";
import { firstRound, showsNineHearts } from "./firstRound.ts";
import { laterRounds } from "./laterRounds.ts";
import { firstResponse } from "./responses.ts";
import { stageOf } from "./stage.ts";

const rules = { opening: firstRound, answer: firstResponse, later: laterRounds };

interface ComputerCall {
  /** A pass, a bid or a double. */
  readonly call: number;
  /** What the seats have shown, before this call is counted. */
  readonly PlayerI: readonly PlayerInfo[];
}

/** What the computer calls for the seat on turn. The rules may name a call that is too low or too high: it passes then. */
export function computerCall(table: BiddingTable, seat: Seat): ComputerCall {
  const { Anon, PlayerI } = table;
  const bidder = new Bidder(table, seat);
  const place = stageOf(Anon, seat);
  // After six calls it is too late for a first answer.
  const stage = place === "answer" && Anon.length > 6 ? "later" : place;
  const call = rules[stage](bidder) ?? PASS;
  const isTold = stage === "opening" && showsNineHearts(bidder);
  return {
    call: mayCall(Anon, call) ? call : PASS,
    PlayerI: isTold ? PlayerI.map((info, of) => (of === seat ? { ...info, MinBroiKupi: 9 } : info)) : PlayerI,
  };
}
