import { expect, test } from "vitest";
import { isAuctionOver, mayCall, standingOf } from "./auction.ts";
import { DOUBLE, PASS, REDOUBLE } from "./calls.ts";
import { codeTrumps } from "./cards.ts";
import { legalCards, trickWinner } from "./rules.ts";
import { type Seat, seatAfter } from "./table.ts";

const said: Readonly<Record<string, number>> = { "-": PASS, X: DOUBLE, XX: REDOUBLE };

const callOf = (text: string): number => said[text] ?? 10 * Number(text[0]) + " CDHSN".indexOf(text[1]);

/** "1C - 2C X": the calls from the dealer on. */
const auction = (dealer: Seat, text: string): number[] =>
  text === "" ? [] : text.split(" ").map((call, i) => 1000 * seatAfter(dealer, i) + callOf(call));

test.each([
  { before: "", possible: "1C - 7N", impossible: "X XX" },
  { before: "3H", possible: "3S X -", impossible: "3H 2N XX" },
  { before: "1C -", possible: "1D -", impossible: "X XX" },
  { before: "1C - -", possible: "X", impossible: "XX" },
  { before: "1C X", possible: "XX 1D", impossible: "X 1C" },
  { before: "1C X -", possible: "-", impossible: "XX X" },
  { before: "1C X - -", possible: "XX", impossible: "X" },
  { before: "1C X XX", possible: "1D", impossible: "X XX" },
])("after $before", ({ before, possible, impossible }) => {
  const legal = (text: string) => text.split(" ").filter((call) => mayCall(auction(1, before), callOf(call)));
  expect([legal(possible), legal(impossible)]).toEqual([possible.split(" "), []]);
  expect([81, 10, 16, 300, Number.NaN].some((call) => mayCall(auction(1, before), call))).toBe(false);
});

test.each([
  { calls: "- - -", isOver: false, level: 0, Mor: 0 },
  { calls: "- - - -", isOver: true, level: 0, Mor: 0 },
  { calls: "- 1C - - -", isOver: true, level: 1, Mor: 4 },
  { calls: "1C X - -", isOver: false, level: 1, Mor: 3, Kontra: 2 },
  { calls: "1C X XX - - -", isOver: true, level: 1, Mor: 3, Rekontra: 3 },
  { calls: "1C X 1D - - -", isOver: true, level: 1, Mor: 1 },
  // Who names the strain first declares, whoever has the last word; the others have named it, too.
  { calls: "1H 2H - 3C 4H - - -", isOver: true, level: 4, Mor: 3 },
  { calls: "- - 1H - 2H - 4H - - -", isOver: true, level: 4, Mor: 1 },
])("$calls", ({ calls, isOver, ...expected }) => {
  const standing = standingOf(auction(1, calls));
  expect(standing).toMatchObject({ Kontra: 0, Rekontra: 0, ...expected });
  expect(isAuctionOver(standing)).toBe(isOver);
});

test("Suit has to be followed, also when trumps are led", () => {
  expect(legalCards(0, [102, 305, 511])).toEqual([102, 305, 511]);
  expect(legalCards(310, [102, 305, 511])).toEqual([305]);
  expect(legalCards(505, [102, 305, 511])).toEqual([511]);
  expect(legalCards(202, [102, 305, 511])).toEqual([102, 305, 511]);
});

test.each([
  { trick: [105, 414, 109, 103], winner: 4 },
  { trick: [105, 502, 114, 413], winner: 3 },
  { trick: [105, 502, 114, 503], winner: 1 },
  { trick: [510, 514, 414, 511], winner: 3 },
])("$trick led by seat 2 goes to seat $winner", ({ trick, winner }) =>
  expect(trickWinner(trick, 2)).toBe(winner),
);

test("Trumps lie among their suit, and there are none at no trump", () => {
  const k = [0, 102, 314, 402];
  expect([codeTrumps(k, 3), codeTrumps(k, 5)]).toEqual([[0, 102, 514, 402], k]);
});
