import { cardRules, nameRule, notes, type Relay, seat, seatRules } from "../../framework/relay.ts";

export const relay: Relay = {
  cards: 32,
  snapshot: { ask: "u", answer: "v" },
  rules: [
    ...seatRules,
    ...cardRules,
    ...notes(2),
    nameRule(3),
    { from: "host", letter: "u", count: 3, to: "@", messages: [["r", 2, 3]] },
    { from: "host", letter: "o", count: 1, to: "all", messages: [["m", 1]] },
    { from: "any", letter: "p", count: 1, to: "all", messages: [["m", 1]] },
    { from: "host", letter: "q", count: 2, to: "all", messages: [["n", 2, seat(1)]] },
    { from: "any", letter: "r", count: 1, to: "all", messages: [["n", 1, "me"]] },
    // Hanging points: whoever already sits there has them.
    { from: "host", letter: "*b", count: 1, to: "new", messages: [["e", 1]] },
  ],
  widths: {
    a: [12],
    b: [1],
    c: [2],
    d: [1],
    e: [4],
    f: [1],
    m: [1],
    n: [1, 1],
    r: [5, 5],
    s: [1, 12],
  },
};
