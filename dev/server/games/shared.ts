import { type Rule, seat } from "../relay.ts";

const to = [2, 3, 4] as const;

/** Names, the start of a deal and seats: the same at every table with more than two seats. */
export const seatRules: readonly Rule[] = [
  ...["a", "d", "g"].map((letter, i): Rule => ({
    from: "host",
    letter,
    count: 1,
    to: to[i],
    messages: [["a", 1]],
  })),
  {
    from: "host",
    letter: "t",
    count: 4,
    to: "@",
    messages: [
      ["a", 2],
      ["a", 3],
      ["a", 4],
    ],
  },
  ...["b", "e", "h"].map((letter, i): Rule => ({
    from: "host",
    letter,
    count: 1,
    to: to[i],
    messages: [["b", 1]],
  })),
  { from: "host", letter: "*a", count: 1, to: "watchers", messages: [["b", 1]] },
  { from: "host", letter: "s", count: 2, action: "answer" },
  { from: "host", letter: "x", count: 1, action: "refuse" },
  { from: "host", letter: "w", count: 2, action: "name", to: "all", messages: [["s", seat(1), 2]] },
  { from: "host", letter: "z", count: 2, to: "#", messages: [["v", 2]] },
  { from: "any", letter: "y", count: 0, action: "record" },
  { from: "any", letter: "n", count: 2, action: "record" },
];

/** Dealing, bidding and playing cards. */
export const cardRules: readonly Rule[] = [
  ...["c", "f", "i"].map((letter, i): Rule => ({
    from: "host",
    letter,
    count: 1,
    to: to[i],
    messages: [["c", 1]],
  })),
  { from: "host", letter: "j", count: 1, to: "watchers", messages: [["c", 1]] },
  { from: "any", letter: "m", count: 1, to: "all", messages: [["d", 1]] },
  { from: "host", letter: "k", count: 1, to: "all", messages: [["f", 1]] },
  { from: "any", letter: "l", count: 1, to: "all", messages: [["f", 1]] },
  { from: "host", letter: "v", count: 1, action: "sit" },
];
