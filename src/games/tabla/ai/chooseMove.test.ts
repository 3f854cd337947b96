import { expect, test } from "vitest";
import {
  BESIDE,
  type Checkers,
  type Choice,
  GULBARA,
  OFF,
  ORDINARY,
  PINNED,
  TAPA,
  type Variant,
} from "../board.ts";
import { positionOf } from "../position.fixture.ts";
import { chooseMove } from "./chooseMove.ts";

type Thrown = Choice["thrown"];
type Case = readonly [why: string, from: number, to: number, thrown: Thrown, own: Checkers, other: Checkers];

function moveOf(variant: Variant, thrown: Thrown, own: Checkers, other: Checkers, turns = 0) {
  const [one, two] = thrown;
  const dice = one === two ? [one, one, one, one] : [Math.min(one, two), Math.max(one, two)];
  const search = chooseMove({ position: positionOf(variant, own, other), thrown, dice, turns });
  let step = search.next();
  while (!step.done) step = search.next();
  return step.value;
}

// The last checker, 5, can play either die, but then the next point is closed.
const last: Checkers = { 5: 1 };
const closing: Checkers = { 11: 2 };

test.each<Case>([
  ["the better of two dice that exclude each other", 5, 10, [5, 2], last, closing],
  ["both dice where the first one allows it", 18, 19, [6, 1], { 18: 1, 19: 1 }, { 3: 2 }],
])("ordinary, %s", (_, from, to, thrown, own, other) =>
  expect(moveOf(ORDINARY, thrown, own, other)).toMatchObject({ from, to }),
);

test.each<Case>([
  ["the second die when they exclude each other", 5, 7, [5, 2], last, closing],
  ["which is the one thrown last", 5, 10, [2, 5], last, closing],
  ["an enemy on his first point above all", 17, 23, [6, 1], { 10: 1, 17: 1 }, { 0: 1, 5: 3 }],
  ["from home, off with the larger die", 20, OFF, [1, 4], { 18: 1, 20: 1, 23: 5 }, {}],
  ["else on to an empty point", 20, 22, [2, 1], { 18: 2, 20: 2, 23: 1 }, {}],
  ["or to one that is lower", 18, 20, [2, 1], { 18: 3, 20: 2 }, { 1: 2 }],
  ["a second guard comes for the enemy", 20, 22, [2, 1], { 18: 1, 20: 1, 22: 1 }, { 1: PINNED }],
  ["a lone one leaves him only at the end", 22, OFF, [2, 1], { 22: 1, 23: 2 }, { 1: PINNED }],
  ["the smaller die when the larger is blocked", 18, 19, [5, 1], { 18: 1 }, { 0: 2 }],
])("Tapa, %s", (_, from, to, thrown, own, other) =>
  expect(moveOf(TAPA, thrown, own, other)).toMatchObject({ from, to }),
);

test("in a long game of Gulbara a double is planned with those that follow", () => {
  const own = { 0: 2, 2: 3, 3: 1, 4: 1, 5: 2, 6: 1, 7: 1, 15: 1, 17: 1, [BESIDE]: 2 };
  const other = { 0: 2, 1: 1, 2: 1, 4: 1, 6: 2, 13: 1, [BESIDE]: 7 };
  expect(moveOf(GULBARA, [3, 3], own, other, 5).from).toBe(2);
  expect(moveOf(GULBARA, [3, 3], own, other, 6).from).toBe(3);
});
