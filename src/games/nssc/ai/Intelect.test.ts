import { expect, test } from "vitest";
import { position } from "../positions.fixture.ts";
import { Intelect, PlayRnd, scores } from "./Intelect.ts";

const NEVER = -10_000;

test("The computer takes a pawn out when none is on its way", () => {
  const game = position(6, {}, 3);
  expect(scores(game, 3)).toEqual([240, 240, 240, 240]);
  expect(Intelect(game, 3)).toBe(1);
});

test.each([
  ["to its goal once the game is nearly won", 4, { 2: [122, 127, 128, 129] }, [50, NEVER, NEVER, NEVER]],
  ["to its goal otherwise", 4, { 2: [122] }, [0, NEVER, NEVER]],
  ["onto its own pawn on the way home", 1, { 2: [122, 123] }, [-5]],
  ["off the ring", 6, { 2: [10, 30] }, [104]],
  ["off the ring, away from somebody behind", 6, { 2: [12, 30], 3: [9, 11] }, [104 + 38 + 36]],
])("What the computer thinks of a pawn that gets %s", (_, die, places, expected) => {
  expect(scores(position(die, places, 2), 2).slice(0, expected.length)).toEqual(expected);
});

test("It hunts whoever has come far, and the more the better", () => {
  const value = (...hunted: number[]) => scores(position(4, { 1: hunted, 2: [30] }, 2), 2)[0];
  const [nobody, one, two] = [value(), value(34), value(34, 34)];
  expect(one - nobody).toBeGreaterThan(150);
  expect(two - one).toBeGreaterThan(6 * 34);
});

test("The clock moves the first pawn that can", () => {
  expect(PlayRnd(position(3, { 1: [116, 212, 20, 30] }), 1)).toBe(3);
});
