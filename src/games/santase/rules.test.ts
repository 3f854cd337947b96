import { expect, test } from "vitest";
import { position } from "./position.fixture.ts";
import { Check2040_2, forcedCard, legalCards, Strelka, talonMove } from "./rules.ts";
import { scoreDeal } from "./scoring.ts";
import { Phase } from "./table.ts";

test.each([
  ["an open talon leaves the choice", Phase.open, 26, [11, 101], [11, 101]],
  ["suit is followed, and beaten if possible", Phase.closed, 42, [41, 45, 106], [45]],
  ["suit is followed lower", Phase.closed, 46, [41, 45, 106], [41, 45]],
  ["who can't follow trumps", Phase.closed, 42, [11, 26, 101], [101]],
  ["who can do neither throws what he likes", Phase.closed, 42, [11, 26], [11, 26]],
  ["a trump is beaten", Phase.closed, 104, [16, 101, 105], [105]],
])("Legal cards: %s", (_, Faza, ParviPuska, own, legal) => {
  expect(legalCards(position({ own }, { Faza, ParviPuska, KoiPuskaParvi: 2 }))).toEqual(legal);
});

test.each([
  ["the last card", 0, [26], 26],
  ["the only one of its suit", 42, [26, 41, 106], 41],
  ["one of two that could follow", 42, [41, 45], 0],
  ["the only trump against a plain suit", 42, [26, 106], 0],
  ["a lead", 0, [26, 41], 0],
])("Without a choice: %s", (_, ParviPuska, own, card) => {
  expect(forcedCard(position({ own }, { ParviPuska }))).toBe(card);
});

test("A trick goes to the higher card of its suit, or to a trump", () => {
  const winner = (ParviPuska: number, VtoriPuska: number) =>
    Strelka(position({}, { ParviPuska, VtoriPuska })).winner;
  expect([winner(12, 16), winner(16, 12), winner(16, 26), winner(16, 101), winner(105, 46)]).toEqual([
    2, 1, 1, 2, 1,
  ]);
  expect(Strelka(position({}, { hand: 11, ParviPuska: 15, VtoriPuska: 16 })).points).toBe(32);
});

test("A marriage counts when it is led after the first trick", () => {
  const cards = { own: [13, 14, 103, 104] };
  expect(Check2040_2(position(cards), 14, 1)).toBe(20);
  expect(Check2040_2(position(cards), 103, 1)).toBe(40);
  expect(Check2040_2(position(cards, { hand: 0 }), 103, 1)).toBe(0);
  expect(Check2040_2(position(cards, { KoiPuskaParvi: 2 }), 103, 1)).toBe(0);
  expect(Check2040_2(position({ own: [13] }), 13, 1)).toBe(0);
});

test("Who leads may exchange the trump nine or close, from the second trick to the fifth", () => {
  const open = { Faza: Phase.open };
  const tricks = [0, 1, 4, 5].map((hand) => talonMove(position({ own: [12] }, { ...open, hand }), 1));
  expect(tricks).toEqual([undefined, "close", "close", undefined]);
  expect(talonMove(position({ own: [101] }, open), 1)).toBe("exchange");
  expect(talonMove(position({ other: [101] }, open), 2)).toBeUndefined();
  expect(talonMove(position({ own: [12] }), 1)).toBeUndefined();
});

test.each([
  [[70, 40], [1, 2], 0, [1, 0]],
  [[70, 32], [1, 2], 0, [2, 0]],
  [[70, 33], [1, 2], 1, [1, 0]],
  [[0, 66], [2, 2], 0, [0, 3]],
  [[58, 62], [1, 2], 1, [0, 3]],
  [[66, 60], [1, 2], 2, [3, 0]],
] as const)("%j with tricks of %j, closed by %i, counts %j", (points, vz, close, score) => {
  expect(scoreDeal({ points, vz, close })).toEqual(score);
});
