import { notes, type Relay } from "../../framework/relay.ts";

export const relay: Relay = {
  cards: 0,
  // A game that begins, and a picture of the table.
  showsTable: ["a", "b"],
  snapshot: { ask: "d", answer: "e" },
  sitsAtOnce: true,
  tellsReady: "never",
  rules: [
    ...notes(2),
    { from: "host", letter: "b", count: 1, to: "all", messages: [["b", 1]] },
    { from: "host", letter: "k", count: 5, to: "all", messages: [["c", 1, 2, 3, 4, 5]] },
    { from: "any", letter: "l", count: 5, to: "all", messages: [["c", 1, 2, 3, 4, 5]] },
    { from: "host", letter: "o", count: 1, to: "all", messages: [["f", 1]] },
    { from: "any", letter: "p", count: 1, to: "all", messages: [["f", 1]] },
    { from: "any", letter: "a", count: 0, to: "all", messages: [["h", "me"]] },
    { from: "any", letter: "e", count: 0, to: "host", messages: [["i"]] },
    { from: "host", letter: "c", count: 1, action: "sit", to: 2, messages: [["a", 1]] },
    { from: "host", letter: "s", count: 1, action: "answer asker" },
    { from: "host", letter: "x", count: 1, action: "refuse user" },
    { from: "host", letter: "d", count: 2, to: "#", messages: [["e", 2]] },
  ],
  widths: { a: [250], b: [1], c: [2, 2, 2, 2, 2], e: [300], f: [2], h: [1] },
};
