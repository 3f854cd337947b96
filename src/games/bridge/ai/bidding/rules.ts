import { DOUBLE } from "../../calls.ts";
import type { Suit } from "../../table.ts";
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
  (test: Test, rule: Rule): Rule =>
  (bidder) =>
    test(bidder) ? rule(bidder) : undefined;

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
export const inLongest =
  (rules: Readonly<Record<Suit, Rule>>): Rule =>
  (bidder) => {
    for (const suit of bidder.longest) {
      const call = rules[suit](bidder);
      if (call !== undefined) return call;
    }
    return undefined;
  };

// Rules by the highest bid so far. Where only a limit is given, it is also what they bid.

export const below =
  (limit: number, call = limit): Rule =>
  ({ highest }) =>
    highest < limit ? call : undefined;

export const upTo =
  (limit: number, call = limit): Rule =>
  ({ highest }) =>
    highest <= limit ? call : undefined;

export const between =
  (over: number, limit: number, call = limit): Rule =>
  ({ highest }) =>
    highest > over && highest < limit ? call : undefined;

/** Doubles a bid that stands undoubled. */
export const double =
  (bid: number): Rule =>
  ({ highest, isUndoubled }) =>
    highest === bid && isUndoubled ? DOUBLE : undefined;

/** Doubles a bid without a look whether somebody has: then it ends the search, and the seat passes. */
export const doubleOrPass =
  (bid: number): Rule =>
  ({ highest }) =>
    highest === bid ? DOUBLE : undefined;

/** The same for this bid and all higher ones. */
export const doubleOrPassFrom =
  (bid: number): Rule =>
  ({ highest }) =>
    highest >= bid ? DOUBLE : undefined;

export const bidOrDouble = (bid: number): Rule => firstOf(below(bid), doubleOrPass(bid));
