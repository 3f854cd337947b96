import { expect, test } from "vitest";
import { BESIDE, type Checkers, GULBARA, OFF, ORDINARY, TAPA } from "../board.ts";
import { positionOf } from "../position.fixture.ts";
import { takequefdu } from "./gulbara.ts";
import { PosToBeKilled, TakeQuefOb } from "./ordinary.ts";
import { takequef } from "./tapa.ts";

type Case = readonly [why: string, worth: number, own: Checkers, other: Checkers];

test.each<Case>([
  ["contact", -825, { 0: 15 }, { 0: 15 }],
  ["a lost race", -1250, { 17: 15 }, { 23: 15 }],
  ["bearing off", 4973, { 22: 1, 23: 1 }, { 20: 15 }],
  ["two more off in this turn", 5093, { 22: 1, 23: 1, [OFF]: 2 }, { 20: 15 }],
  ["the last to pass an enemy in an even race", -229, { 12: 1 }, { 10: 1 }],
  ["a blot before a closed board", -314, { 10: 1 }, { 8: 1, 18: 2, 19: 2, 20: 2, 21: 2, 22: 2, 23: 2 }],
])("ordinary, %s: %i", (_, worth, own, other) =>
  expect(TakeQuefOb(positionOf(ORDINARY, own, other))).toBe(worth),
);

test.each<readonly [why: string, rolls: number, point: number, own: Checkers, other: Checkers]>([
  ["six away", 17, 10, { 10: 1 }, { 7: 1 }],
  ["one and two away", 23, 10, { 10: 1 }, { 11: 1, 12: 1 }],
  ["six away behind a wall", 11, 10, { 10: 1, 11: 2, 12: 2, 13: 2, 14: 2, 15: 2 }, { 7: 1 }],
  ["at home, from the bar", 11, 20, { 20: 1 }, { 0: 1, [BESIDE]: 2 }],
])("rolls that hit a blot, %s: %i", (_, rolls, point, own, other) =>
  expect(PosToBeKilled(point, positionOf(ORDINARY, own, other)) * 36).toBeCloseTo(rolls),
);

test.each<Case>([
  // -80 as a point, -26 as a stack, 22 for the fourth checker, four times -35 for those that wait
  ["a full reserve late in the game", -224, { [BESIDE]: 4 }, {}],
])("Tapa, %s: %i", (_, worth, own, other) => {
  const position = positionOf(TAPA, own, other);
  expect(takequef(position)(position)).toBe(worth);
});

test.each<Case>([
  // 400 for the points, 600 for all six, 15 for each of the 12 points that the other seat still has to run from there
  ["the first six points", 1180, { 0: 1, 1: 1, 2: 1, 3: 1, 4: 1, 5: 1, [BESIDE]: 9 }, { 0: 2, [BESIDE]: 13 }],
])("Gulbara, %s: %i", (_, worth, own, other) => {
  const position = positionOf(GULBARA, own, other);
  expect(takequefdu(position)(position)).toBe(worth);
});
