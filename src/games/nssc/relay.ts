import { nameRule, notes, type Relay, seat, seatRules } from "../../framework/relay.ts";

export const relay: Relay = {
  cards: 0,
  showsTable: ["b", "w"],
  snapshot: { ask: "u", answer: "v" },
  sitsAtOnce: true,
  rules: [
    ...seatRules,
    ...notes(1),
    nameRule(3),
    { from: "any", letter: "o", count: 1, to: "all", messages: [["e", 1]] },
    // The host moves for the computers, everybody else for himself alone.
    { from: "host", letter: "k", count: 3, to: "all", messages: [["f", 1, 2, seat(3)]] },
    { from: "any", letter: "k", count: 3, to: "all", messages: [["f", 1, 2, "me"]] },
    { from: "host", letter: "w", count: 2, action: "sit", to: "all", messages: [["s", seat(1), 2]] },
    { from: "host", letter: "q", count: 2, to: "@", messages: [["w", 2]], names: true },
    { from: "host", letter: "c", count: 2, to: "@", messages: [["c", 2]] },
  ],
  widths: { a: [12], b: [1], c: [1], e: [1], f: [4, 4, 1], s: [1, 12], v: [300], w: [300] },
};
