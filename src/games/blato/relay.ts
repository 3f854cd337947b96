import { cardRules, nameRule, notes, type Relay, seat, seatRules } from "../../framework/relay.ts";

export const relay: Relay = {
  cards: 52,
  snapshot: { ask: "u", answer: "v" },
  rules: [
    // What a starter swaps with the talon.
    { from: "any", letter: "g", count: 2, to: "all", messages: [["e", 1, 2]] },
    // Which games were chosen in the match.
    { from: "host", letter: "h", count: 4, to: "@", messages: [["j", 2, 3, 4]] },
    // The cards that a player draws, and those that the host and its computers do.
    {
      from: "any",
      letter: "i",
      count: 5,
      first: "0",
      to: "all",
      messages: [["m", "me", 3, seat(4), 5]],
    },
    { from: "host", letter: "i", count: 5, to: "@", messages: [["m", 2, 3, 4, 5]] },
    ...seatRules,
    ...cardRules,
    ...notes(2),
    nameRule(2),
    { from: "host", letter: "u", count: 4, to: "@", messages: [["r", 2, 3, 4]] },
  ],
  widths: {
    a: [12],
    b: [1],
    c: [3],
    d: [1],
    e: [4, 4],
    f: [4],
    j: [1, 1, 1],
    m: [1, 1, 1, 1],
    r: [5, 5, 5],
    s: [1, 12],
  },
};
