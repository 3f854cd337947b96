import { expect, test } from "vitest";
import { legalCards, Check2040, Strelka } from "./rules.ts";
import { scoreDeal } from "./scoring.ts";
import { Phase, type SantaseTable } from "./table.ts";

/** Hearts are trumps; seat 1 holds the first six. */
const table = (hand: readonly number[], more: Partial<SantaseTable> = {}): SantaseTable => ({
  k: [0, ...hand, ...Array<number>(24 - hand.length).fill(0)],
  Faza: Phase.closed,
  hand: 6,
  Naddavane: 3,
  KoiPuskaParvi: 2,
  KoiENaRed: 1,
  ParviPuska: 0,
  VtoriPuska: 0,
  ...more,
});

test.each([
  ["an open talon leaves the choice", Phase.open, 26, [11, 101], [11, 101]],
  ["suit is followed, and beaten if possible", Phase.closed, 42, [41, 45, 106], [45]],
  ["suit is followed lower", Phase.closed, 46, [41, 45, 106], [41, 45]],
  ["who can't follow trumps", Phase.closed, 42, [11, 26, 101], [101]],
  ["who can do neither throws what he likes", Phase.closed, 42, [11, 26], [11, 26]],
  ["a trump is beaten", Phase.closed, 104, [16, 101, 105], [105]],
])("Legal cards: %s", (_, Faza, ParviPuska, hand, legal) => {
  expect(legalCards(table(hand, { Faza, ParviPuska }), hand)).toEqual(legal);
});

test("A trick goes to the higher card of its suit, or to a trump", () => {
  const winner = (ParviPuska: number, VtoriPuska: number) =>
    Strelka(table([], { ParviPuska, VtoriPuska })).winner;
  expect([winner(12, 16), winner(16, 12), winner(16, 26), winner(16, 101), winner(105, 46)]).toEqual([
    1, 2, 2, 1, 2,
  ]);
  expect(Strelka(table([], { hand: 11, ParviPuska: 15, VtoriPuska: 16 })).points).toBe(32);
});

test("A marriage counts when it is led after the first trick", () => {
  const lead = { KoiPuskaParvi: 1 };
  const cards = [13, 14, 103, 104];
  expect(Check2040(table(cards, lead), 14, 1)).toBe(20);
  expect(Check2040(table(cards, lead), 103, 1)).toBe(40);
  expect(Check2040(table(cards, { ...lead, hand: 0 }), 103, 1)).toBe(0);
  expect(Check2040(table([13], lead), 13, 1)).toBe(0);
});

test.each([
  [[70, 40], [1, 2], 0, [1, 0]],
  [[70, 20], [1, 2], 0, [2, 0]],
  [[0, 66], [2, 2], 0, [0, 3]],
  [[58, 62], [1, 2], 1, [0, 3]],
  [[66, 60], [1, 2], 2, [3, 0]],
] as const)("%j with tricks of %j, closed by %i, counts %j", (points, vz, close, score) => {
  expect(scoreDeal({ points, vz, close })).toEqual(score);
});
