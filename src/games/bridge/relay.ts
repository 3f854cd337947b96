import { cardRules, nameRule, notes, type Relay, seatRules } from "../../framework/relay.ts";

export const relay: Relay = {
  cards: 52,
  snapshot: { ask: "u", answer: "v" },
  rules: [
    // The declarer plays his partner's cards, too.
    { from: "any", letter: "l", count: 1, to: "all", messages: [["f", 1]] },
    ...seatRules,
    ...cardRules,
    ...notes(2),
    nameRule(3),
    { from: "host", letter: "u", count: 5, to: "@", messages: [["r", 2, 3, 4, 5]] },
  ],
  widths: {
    a: [12],
    b: [3],
    c: [3],
    d: [4],
    f: [3],
    r: [1, 6, 6, 6],
    s: [1, 12],
  },
  tellsReady: "twice",
};
