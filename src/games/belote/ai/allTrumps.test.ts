import { describe, expect, test } from "vitest";
import { freshKnowledge } from "../knowledge.ts";
import { cardPlayed, type Case } from "./position.fixture.ts";

const inAllTrumps = (cases: readonly Case[]) =>
  test.each(cases)("%s: %s", (_, card, position) =>
    expect(cardPlayed({ contract: "allTrumps", ...position })).toBe(card),
  );

describe("leading", () => {
  inAllTrumps([
    ["cashes a strong suit at once", "cJ", { me: "cJ9A d78 h78 s7", bids: { me: "allTrumps" }, draw: 99 }],
    ["drives out a jack with the queen beside the king", "hQ", { me: "c7 d7 h9KQ8 s78", next: "hJ" }],
    ["drives out a jack from a short nine", "s7", { me: "c78 d78 h78 s97", next: "sJ" }],
    [
      "leads low from a jack while its suit is out",
      "d7",
      {
        me: "c78 dJT7 h78 s7",
        next: "d89KQA",
        draw: 99,
      },
    ],
    [
      "gives up its weakest suit when nothing else is left",
      "s7",
      { me: "cA7 dK8 s7", next: "cJ9 dJ sJ", draw: 99 },
    ],
  ]);

  test("asks for the suit that it leads, and the partner returns his best card of it", () => {
    const knowledge = freshKnowledge();
    cardPlayed({ contract: "allTrumps", me: "c7 d7 h9KQ8 s78", next: "hJ" }, knowledge);
    expect(knowledge.Piska[2][3]).toBe(true);

    knowledge.Piska[4] = { ...knowledge.Piska[2] };
    const partner = { contract: "allTrumps", me: "cJ d78 hAT s78", draw: 99 } as const;
    expect(cardPlayed(partner, knowledge)).toBe("hA");
  });
});

describe("second", () => {
  const position = { me: "c7 h9A", previous: "hJ", trick: "hT" };
  inAllTrumps([
    ["takes with the lowest that can", "hA", position],
    [
      "saves the nine from the bidder's jack",
      "h9",
      {
        ...position,
        bids: { previous: "allTrumps" },
        draw: 41,
      },
    ],
    ["but not always", "hA", { ...position, bids: { previous: "allTrumps" }, draw: 40 }],
  ]);
});

describe("third under the partner's jack", () => {
  inAllTrumps([
    ["the higher of neighbours", "hA", { me: "hTA", next: "h9", trick: "hJ h7" }],
    ["keeps the best card left", "h8", { me: "h8A", next: "hK", trick: "hJ h7" }],
    ["gives what the nine would take", "hA", { me: "h8A", next: "hK9", trick: "hJ h7" }],
    ["the nine when nothing lies between", "h9", { me: "h79", trick: "hJ c7" }],
    ["the king beside the queen from length", "hK", { me: "hAKQ", next: "h9", trick: "hJ h7" }],
  ]);
});

describe("fourth", () => {
  const underJack = { trick: "hT hJ h7", bids: { next: "hearts" } } as const;
  inAllTrumps([
    ["gives the partner's jack points in the opponents' suit", "hK", { me: "h9K8", ...underJack }],
    ["but in clubs the lowest", "c8", { me: "c9K8", trick: "cT cJ c7", bids: { next: "clubs" } }],
    ["keeps the jack over the partner's ten in clubs", "cA", { me: "cJA7", trick: "cQ cT c8" }],
    ["but not in another suit", "hJ", { me: "hJA7", trick: "hQ hT h8" }],
    ["beats its own partner when it can", "c9", { me: "cQ9", trick: "c7 cA h7" }],
    ["a bare nine before a bare ace", "d9", { me: "d9 hA s78", next: "dJ hJ9", trick: "cQ cJ c7" }],
    ["saves the nine from a jack that is out", "h9", { me: "hA9", next: "hJ", trick: "hK h7 hQ" }],
    ["takes with the lowest otherwise", "hT", { me: "hAT", trick: "hK h7 hQ" }],
    ["follows low under a better card", "h7", { me: "hA7", trick: "hJ hQ h8" }],
  ]);
});
