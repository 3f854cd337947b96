import { type Rule, seat } from "../relay.ts";

const to = [2, 3, 4] as const;

/** The host has a letter for each seat. */
const toEachSeat = (letters: readonly [string, string, string], delivered: string): Rule[] =>
  letters.map((letter, i) => ({
    from: "host",
    letter,
    count: 1,
    to: to[i],
    messages: [[delivered, 1]],
  }));

/** What the server only takes note of: the start of a deal, and a result, whose first field is 1 for a win. */
export const notes = (results: number): readonly Rule[] => [
  { from: "any", letter: "y", count: 0, action: (table, _, sender) => table.beginDeal(sender) },
  {
    from: "any",
    letter: "n",
    count: results,
    action: (table, [won], sender) => table.record(sender, won === "1"),
  },
];

/** Names, the start of a deal and seats: the same at every table with more than two seats. */
export const seatRules: readonly Rule[] = [
  ...toEachSeat(["a", "d", "g"], "a").map((rule) => ({ ...rule, names: true }) as const),
  ...toEachSeat(["b", "e", "h"], "b"),
  { from: "host", letter: "*a", count: 1, to: "watchers", messages: [["b", 1]] },
  {
    from: "host",
    letter: "s",
    count: 2,
    action: (table, [place, verdict]) => table.answer(Number(place), verdict === "1"),
  },
  { from: "host", letter: "x", count: 1, action: (table, [user]) => table.refuse(user) },
  { from: "host", letter: "z", count: 2, to: "#", messages: [["v", 2]] },
];

/** Dealing, bidding, playing cards and sitting down for the next deal. */
export const cardRules: readonly Rule[] = [
  ...toEachSeat(["c", "f", "i"], "c"),
  { from: "host", letter: "j", count: 1, to: "watchers", messages: [["c", 1]] },
  { from: "any", letter: "m", count: 1, to: "all", messages: [["d", 1]] },
  { from: "host", letter: "k", count: 1, to: "all", messages: [["f", 1]] },
  { from: "any", letter: "l", count: 1, to: "all", messages: [["f", 1]] },
  { from: "host", letter: "v", count: 1, action: (table, [place]) => table.sit(Number(place)) },
  {
    from: "host",
    letter: "w",
    count: 2,
    action: (table, [place, user]) => table.isSeated(Number(place), user),
    to: "all",
    messages: [["s", seat(1), 2]],
  },
];
