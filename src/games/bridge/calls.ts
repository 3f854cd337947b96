import { NO_TRUMP, type Seat } from "./table.ts";

/** What is said, without who says it: 10 × level + strain for a bid, or one of these. */
export const PASS = 0;
export const DOUBLE = 100;
export const REDOUBLE = 200;

/** The parts of a call's code. */
export const callerOf = (code: number): Seat => Math.floor(code / 1000) as Seat;
export const callOf = (code: number): number => code % 1000;

export const isBid = (call: number): boolean => call > PASS && call < DOUBLE;

export const bid = (level: number, strain: number): number => 10 * level + strain;
export const levelOf = (call: number): number => Math.floor(call / 10);
export const strainOf = (call: number): number => call % 10;

/** A bid from before a watcher came: he knows only what it has named, and its level is 0. */
export const isUnheard = (call: number): boolean => isBid(call) && levelOf(call) === 0;

/** Every bid from one club to seven no trump, upward. */
export const bids: readonly number[] = Array.from({ length: 7 * NO_TRUMP }, (_, place) =>
  bid(Math.floor(place / NO_TRUMP) + 1, (place % NO_TRUMP) + 1),
);

/** The highest bid of an auction, 0 before the first one. */
export const highestBid = (auction: readonly number[]): number =>
  auction.map(callOf).filter(isBid).at(-1) ?? 0;
