import { notes, type Relay } from "../../framework/relay.ts";

export const relay: Relay = {
  cards: 24,
  // Some hosts are dealing before that and have nothing to show.
  snapshot: { ask: "i", answer: "j", after: 3000 },
  rules: [
    ...notes(2),
    { from: "host", letter: "b", count: 1, to: "all", messages: [["b", 1]] },
    { from: "host", letter: "c", count: 1, to: "all", messages: [["c", 1]] },
    { from: "any", letter: "k", count: 1, to: "all", messages: [["f", 1]], isOwn: "playCard" },
    { from: "any", letter: "a", count: 0, to: "all", messages: [["a"]] },
    { from: "any", letter: "d", count: 0, to: "all", messages: [["d"]] },
    { from: "host", letter: "s", count: 1, action: "answer asker" },
    { from: "host", letter: "x", count: 1, action: "refuse user" },
    { from: "host", letter: "u", count: 2, to: "new", messages: [["r", 1, 2]] },
    { from: "host", letter: "v", count: 0, action: "sit" },
    { from: "host", letter: "o", count: 2, to: "#", messages: [["j", 2]] },
  ],
  widths: { b: [1], c: [2], f: [1], r: [5, 5] },
};
