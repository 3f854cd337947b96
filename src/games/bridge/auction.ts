import {
  bids,
  callerOf,
  callOf,
  DOUBLE,
  highestBid,
  isBid,
  levelOf,
  PASS,
  REDOUBLE,
  strainOf,
} from "./calls.ts";
import { type LastBid, partnerOf, sideOf } from "./table.ts";

/** How the bidding stands; what the names mean tells the table. */
export interface Standing {
  readonly LastSays: LastBid;
  readonly level: number;
  readonly Naddavane: number;
  readonly Kontra: number;
  readonly Rekontra: number;
  /** Passes since the last call that was none (broi pasove: number of passes). */
  readonly BrPas: number;
  /** Who made that call (koj kazal: who said it), 0 for nobody. */
  readonly kojkazal: number;
  /** The dummy's seat, if everybody passes now. */
  readonly Mor: number;
}

/** The seat that declares: of the side that bid last, the partner who named the strain first. */
function declarerOf(calls: readonly number[], lastBid: number): number {
  const first = calls.find(
    (code) =>
      sideOf(callerOf(code)) === sideOf(callerOf(lastBid)) &&
      isBid(callOf(code)) &&
      strainOf(callOf(code)) === strainOf(callOf(lastBid)),
  );
  return callerOf(first ?? lastBid);
}

const isCall = (code: number): boolean => callOf(code) !== PASS;

/** All that follows from the calls of a deal. */
export function standingOf(calls: readonly number[]): Standing {
  const lastCall = calls.findLast(isCall) ?? 0;
  const lastBid = calls.findLast((code) => isBid(callOf(code))) ?? 0;
  const call = callOf(lastCall);
  const level = levelOf(callOf(lastBid));
  const Naddavane = strainOf(callOf(lastBid));
  return {
    LastSays: [callerOf(lastBid), level, Naddavane],
    level,
    Naddavane,
    Kontra: call === DOUBLE ? callerOf(lastCall) : 0,
    Rekontra: call === REDOUBLE ? callerOf(lastCall) : 0,
    BrPas: calls.length - 1 - calls.findLastIndex(isCall),
    kojkazal: callerOf(lastCall),
    Mor: lastBid > 0 ? partnerOf(declarerOf(calls, lastBid)) : 0,
  };
}

/** Three have passed the last bid, double or redouble, or all four have passed. */
export const isAuctionOver = ({ BrPas, level }: Pick<Standing, "BrPas" | "level">): boolean =>
  BrPas === (level > 0 ? 3 : 4);

/** The call that can be doubled or redoubled: the last one, unless the partner made it. */
function answered(calls: readonly number[]): number {
  const [first, ...others] = calls.slice(-3).map(callOf);
  const last = calls.length > 0 ? callOf(calls[calls.length - 1]) : PASS;
  return last === PASS && others.length === 2 && others.every((call) => call === PASS) ? first : last;
}

/** Whether whoever is on turn may say this. */
export function mayCall(calls: readonly number[], call: number): boolean {
  if (call === DOUBLE) return isBid(answered(calls));
  if (call === REDOUBLE) return answered(calls) === DOUBLE;
  return call === PASS || (bids.includes(call) && call > highestBid(calls));
}
