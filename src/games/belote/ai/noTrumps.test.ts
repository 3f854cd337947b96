import { describe, expect, test } from "vitest";
import { freshKnowledge } from "../knowledge.ts";
import { cardPlayed, type Case } from "./position.fixture.ts";

const inNoTrumps = (cases: readonly Case[]) =>
  test.each(cases)("%s: %s", (_, card, position) =>
    expect(cardPlayed({ contract: "noTrumps", ...position })).toBe(card),
  );

describe("leading", () => {
  // Worth 15 for the ace of clubs, 40 and 15 for ace and king of four hearts.
  const hand = { me: "cA7 d7 hAKQ7 s7", next: "hT" };
  inNoTrumps([
    ["cashes its long suit", "hA", { ...hand, draw: 69 }],
    ["begins with any master card", "cA", { ...hand, draw: 70 }],
    ["avoids the opponents' suit", "cA", { ...hand, draw: 0, bids: { next: "hearts" } }],
    ["its lowest card without a master", "s7", { me: "c8 s7", next: "cA sA" }],
  ]);

  test("the partner's suit without a master", () => {
    const knowledge = freshKnowledge();
    knowledge.Piska[4][1] = true;
    expect(cardPlayed({ contract: "noTrumps", me: "cK8 s7", next: "cA sA" }, knowledge)).toBe("c8");
  });
});

describe("second", () => {
  inNoTrumps([
    ["takes with a master", "hA", { me: "hA7", trick: "hK" }],
    [
      "saves the ten from the bidder's ace",
      "hT",
      {
        me: "hT7",
        previous: "hA",
        trick: "hK",
        bids: { previous: "noTrumps" },
      },
    ],
    ["follows low", "h7", { me: "hT7", previous: "hA", trick: "hK" }],
    ["gives up a seven before the ace's eight", "c7", { me: "c7 dA8", next: "c9", trick: "hK" }],
    ["gives up the ace's nine before the ten's seven", "h9", { me: "hA9 sT7", next: "sA", trick: "cK" }],
    ["gives up its lowest card when all are masters", "sT", { me: "hA sT", trick: "cK" }],
  ]);
});

describe("third under the partner's ace", () => {
  const trick = "hA h8";
  inNoTrumps([
    ["the higher of neighbours", "hQ", { me: "hQJ", next: "hT", trick }],
    ["the king with nothing between", "hK", { me: "hK7", trick }],
    ["the king that the ten would take", "hK", { me: "hK7", next: "hTQ", trick }],
    ["keeps the king that will take a trick", "h9", { me: "hK9", next: "hQ", trick }],
    ["from length one with its neighbour", "hJ", { me: "c7 hKJ7 s7", next: "hQ", trick }],
    [
      "from length the best when he bid",
      "hK",
      {
        me: "c7 hKJ7 s7",
        next: "hQ",
        trick,
        bids: { partner: "hearts" },
      },
    ],
    ["a bare card that is beaten", "dT", { me: "cA dT s78", next: "dA cT", trick }],
    ["the best of its last suit", "cT", { me: "cT7", trick }],
    ["the best of a last pair", "cK", { me: "cK7", next: "cA", trick }],
  ]);
});

describe("fourth", () => {
  inNoTrumps([
    ["takes with the second-best card", "hQ", { me: "hAQ7", trick: "h9 h8 hJ" }],
    ["takes with the best of neighbours", "hA", { me: "hAT7", trick: "h9 h8 hJ" }],
    ["keeps its winner under the partner's trick", "h7", { me: "hK7", trick: "h9 hA h8" }],
    ["gives the partner what would be lost", "hK", { me: "hK7", next: "hT", trick: "h9 hA h8" }],
  ]);
});
