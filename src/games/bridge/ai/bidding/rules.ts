import { DOUBLE } from "../../calls.ts";
import { type Suit, suits } from "../../table.ts";
import type { Bidder } from "./Bidder.ts";

/** A rule names a call, or nothing when it has nothing to say. */
export type Rule = (bidder: Bidder) => number | undefined;

export type Test = (bidder: Bidder) => boolean;

/** The rules in their order: the first that names a call decides. */
export const firstOf =
  (...rules: readonly Rule[]): Rule =>
  (bidder) => {
    for (const rule of rules) {
      const call = rule(bidder);
      if (call !== undefined) return call;
    }
    return undefined;
  };

export const when =
  (test: Test, rule: Rule, otherwise?: Rule): Rule =>
  (bidder) =>
    test(bidder) ? rule(bidder) : otherwise?.(bidder);

/** Which rule holds from how many points on, up to the next one. */
export function byPoints(rules: Readonly<Record<number, Rule>>): Rule {
  const steps = Object.entries(rules).map(([least, rule]) => ({ least: Number(least), rule }));
  return (bidder) => steps.findLast(({ least }) => bidder.points >= least)?.rule(bidder);
}

export const forSuits = <T>(make: (suit: Suit) => T): Record<Suit, T> => ({
  1: make(1),
  2: make(2),
  3: make(3),
  4: make(4),
});

/** The rule of the longest suit. Of equal suits the lowest comes first. */
export const inLongest = (rules: Readonly<Record<Suit, Rule>>): Rule =>
  firstOf(...suits.map((suit) => when(({ longest }) => longest.includes(suit), rules[suit])));

/** Makes a bid if it is higher than all others. */
export const below =
  (bid: number): Rule =>
  ({ highest }) =>
    highest < bid ? bid : undefined;

/** Makes a call as long as nobody has bid more than this. */
export const upTo =
  (last: number, call: number): Rule =>
  ({ highest }) =>
    highest <= last ? call : undefined;

/** Doubles a bid that stands undoubled. */
export const double =
  (bid: number): Rule =>
  ({ highest, isUndoubled }) =>
    highest === bid && isUndoubled ? DOUBLE : undefined;

/** Makes a bid, or doubles opponents who were first. */
export const bidOrDouble = (bid: number): Rule => firstOf(below(bid), double(bid));

/** The same, and doubles higher bids too. */
export const bidOrDoubleHigher =
  (bid: number): Rule =>
  ({ highest }) =>
    highest < bid ? bid : DOUBLE;
