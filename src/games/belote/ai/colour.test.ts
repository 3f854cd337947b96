import { describe, expect, test } from "vitest";
import { freshKnowledge } from "../knowledge.ts";
import { cardPlayed, type Case } from "./position.fixture.ts";

const inSpades = (cases: readonly Case[]) =>
  test.each(cases)("%s: %s", (_, card, position) =>
    expect(cardPlayed({ contract: "spades", ...position })).toBe(card),
  );

describe("leading", () => {
  inSpades([
    ["the jack of its trumps", "sJ", { me: "cA sJ7", next: "s8", bids: { me: "spades" } }],
    ["a low trump from length", "s7", { me: "c78 d78 hA s79Q", next: "sJ", bids: { me: "spades" } }],
    ["no trump later", "hA", { me: "c7 d78 hA s79Q", next: "h7 sJ8K", bids: { me: "spades" } }],
    ["the ten to the partner's trumps", "sT", { me: "cA sJT", next: "s8", bids: { partner: "spades" } }],
    ["its last trumps", "sJ", { me: "sJ7", next: "s8" }],
    ["the ace that nobody ruffs", "dA", { me: "cA dA", next: "d7 s7", previous: "c7 d8" }],
    ["an ace before a ten", "dA", { me: "cT dA", next: "c7 d7", previous: "c8 d8" }],
    ["the lowest suit", "d9", { me: "cK8 d9", next: "cA dA" }],
  ]);

  test("a suit that the next player lacks", () => {
    const knowledge = freshKnowledge();
    knowledge.Pniama[3][1] = true;
    expect(cardPlayed({ contract: "spades", me: "cK8 d9", partner: "cA dA" }, knowledge)).toBe("c8");
  });

  test("the partner's suit, which he wants once and not in trumps", () => {
    const knowledge = freshKnowledge();
    Object.assign(knowledge.Piska[4], { 1: true, 2: true, 3: true });
    const position = { contract: "clubs", me: "cJ7 hK8 sA" } as const;
    expect([1, 2].map(() => cardPlayed(position, knowledge))).toEqual(["h8", "sA"]);
  });
});

describe("second", () => {
  inSpades([
    ["takes with a master", "cA", { me: "cA8", trick: "c9" }],
    ["follows low", "c8", { me: "cK8", next: "cA", trick: "c9" }],
    ["ruffs low when the higher of two is master", "s8", { me: "d7 sJ8", trick: "cA" }],
    ["ruffs with the higher of two otherwise", "s9", { me: "d7 s98", next: "sJ", trick: "cA" }],
    ["ruffs with a king from length", "sK", { me: "sK87", next: "sQ", trick: "cA" }],
    ["gives up a low card without trumps", "h7", { me: "dA9 h7", trick: "cA" }],
    ["beats a trump with the lowest that can", "sQ", { me: "s9Q", previous: "sJ", trick: "s8" }],
    [
      "saves the nine from the bidder's jack",
      "s9",
      {
        me: "s9Q",
        previous: "sJ",
        trick: "s8",
        bids: { previous: "spades" },
      },
    ],
  ]);

  test("keeps an ace that the next player may ruff", () => {
    const knowledge = freshKnowledge();
    knowledge.Pniama[3][1] = true;
    const position = { contract: "spades", me: "cA8", trick: "c9" } as const;
    expect(cardPlayed(position, knowledge)).toBe("c8");
    knowledge.Pniama[3][4] = true;
    expect(cardPlayed(position, knowledge)).toBe("cA");
  });
});

describe("third", () => {
  inSpades([
    ["gives points to the partner's ace", "cK", { me: "c7K", trick: "cA c8" }],
    ["keeps the nine under the partner's jack", "s7", { me: "s97", trick: "sJ s8" }],
    ["gives a trump that the nine would take", "sA", { me: "sA7", next: "s9", trick: "sJ s8" }],
    ["overruffs", "s9", { me: "d8 s97", trick: "c9 sT" }],
    ["throws a low card when it can't overruff", "d8", { me: "d8 hA sQ", trick: "c9 sT" }],
    ["throws a bare ten that the ace would take", "hT", { me: "dA7 hT", next: "hA s7", trick: "cA c7" }],
    [
      "throws an ace with its ten once trumps are dangerous",
      "dA",
      {
        me: "dAT hT",
        next: "s7",
        trick: "cA c7",
        bids: { next: "spades" },
      },
    ],
  ]);
});

describe("fourth", () => {
  inSpades([
    ["gives points to the partner", "cT", { me: "cT7", trick: "c9 cA c8" }],
    ["gives the king that touches its queen", "sK", { me: "d7 sKQ", trick: "s7 sJ s8" }],
    ["keeps the king over another's queen", "s8", { me: "d7 sK8", next: "sQ", trick: "s7 sJ s9" }],
    ["beats the partner's king with the ten and keeps the jack", "sT", { me: "sJT", trick: "s7 sK s8" }],
    ["beats the partner's ten with the nine and keeps the ace", "s9", { me: "s9A", trick: "s7 sT s8" }],
    ["takes with the higher of two trumps", "sT", { me: "sTK", trick: "s8 d7 s7" }],
    ["takes with the lower where the higher is needed", "sK", { me: "sTK", trick: "sQ d7 s7" }],
    ["takes with its best card", "cK", { me: "cK7", next: "cA", trick: "cJ c8 cQ" }],
    ["saves its best card under a better one", "c7", { me: "cK7", trick: "cA c8 cQ" }],
    ["ruffs above an opponent's trump", "s9", { me: "hA s97", trick: "cA c8 sT" }],
  ]);
});
