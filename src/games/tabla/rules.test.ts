import { expect, test } from "vitest";
import { RandNumber } from "../../framework/chance.ts";
import { seeded } from "../../platform/chance.fixture.ts";
import { setRandom } from "../../platform/chance.ts";
import {
  BESIDE,
  canMove,
  GULBARA,
  hasWon,
  legalMoves,
  OFF,
  ORDINARY,
  pipCount,
  play,
  type Position,
  sideWith,
  startingSides,
  TAPA,
} from "./board.ts";
import { positionOf } from "./position.fixture.ts";
import { isHopeless } from "./scoring.ts";
import { stateWith } from "./state.fixture.ts";
import {
  begin,
  moveChecker,
  passBlocked,
  placeFor,
  positionFor,
  THROWS,
  throwDice,
  topChecker,
  turned,
  winnerOf,
} from "./state.ts";

const shown = (where: Position, dice: readonly number[]): string =>
  legalMoves(where, dice)
    .map(({ from, to, die }) => `${from}-${to === OFF ? "off" : to}/${die}`)
    .join(" ");

test.each([
  ["a checker on the bar comes in first", ORDINARY, { [BESIDE]: 1, 5: 2 }, { 21: 2 }, [3, 5], "25-4/5"],
  ["two enemies close a point, one doesn't", ORDINARY, { 5: 1 }, { 15: 2, 14: 1 }, [3, 4], "5-9/4"],
  ["both dice are played if they can", ORDINARY, { 18: 1, 19: 1 }, { 3: 2 }, [1, 6], "18-19/1"],
  ["a larger die takes off the last checker only", ORDINARY, { 20: 1, 22: 1 }, {}, [6], "20-off/6"],
  ["nothing goes off before all are at home", ORDINARY, { 17: 1, 20: 1 }, {}, [4], "17-21/4"],
  ["the reserve comes before the first point", TAPA, { 0: 2, [BESIDE]: 13 }, {}, [4], "25-4/4"],
  ["a pinned checker stays, and nothing goes off", TAPA, { 19: -1, 20: 2 }, { 4: 1 }, [4], ""],
  ["a point where one is pinned is closed", TAPA, { 4: -1, 0: 1 }, { 19: 1 }, [4], ""],
  ["one enemy closes a point", GULBARA, { 0: 1, 1: 1 }, { 15: 1 }, [2, 3], "0-2/2 1-4/3"],
] as const)("Rules: %s", (_, variant, own, other, dice, moves) => {
  expect(shown(positionOf(variant, own, other), dice)).toBe(moves);
});

test("a lone checker is hit, or pinned until the last enemy leaves", () => {
  const move = { from: 0, to: 4, die: 4 };
  expect(play(positionOf(ORDINARY, { 0: 1 }, { 19: 1 }), move).other).toEqual(sideWith({ [BESIDE]: 1 }));
  const pinned = play(positionOf(TAPA, { 0: 1 }, { 19: 1 }), move);
  expect(pinned.other).toEqual(sideWith({ 19: -1 }));
  expect(play(pinned, { from: 4, to: 6, die: 2 }).other).toEqual(sideWith({ 19: 1 }));
  expect(hasWon(positionOf(TAPA, { 23: 1 }, { 0: -1 }))).toBe(true);
});

test.each([
  [
    "twice as many left as he has, and none can meet",
    ORDINARY,
    { 19: 12, [OFF]: 3 },
    { 23: 5, [OFF]: 10 },
    true,
  ],
  ["not twice as many", ORDINARY, { 19: 12, [OFF]: 3 }, { 18: 6, [OFF]: 9 }, false],
  ["he could still be hit", ORDINARY, { 19: 12, [OFF]: 3 }, { 0: 1, 23: 1, [OFF]: 13 }, false],
  ["nothing is off yet", ORDINARY, { 18: 15 }, { 23: 1, [OFF]: 14 }, false],
  ["Gulbara asks for much more", GULBARA, { 19: 12, [OFF]: 3 }, { 23: 3, [OFF]: 12 }, false],
  ["and gets it", GULBARA, { 18: 14, [OFF]: 1 }, { 23: 2, [OFF]: 13 }, true],
] as const)("A game is hopeless against a person: %s", (_, variant, own, other, isLost) => {
  expect(isHopeless(positionOf(variant, own, other))).toBe(isLost);
});

test("pips at the start", () => {
  expect(([0, 1, 2] as const).map((variant) => pipCount(variant, startingSides[variant]))).toEqual([
    167, 360, 360,
  ]);
});

const FOURS = { thrown: [4, 4], mdice: [4, 4], Began: true } as const;
/** Who stands at 1 is blocked for a 4 by the other's checker 16 further on, at 5 of the own way. */
const blocked = { 1: 15 };
const free = { 17: 1, 3: 14 };

test.each([
  ["the other seat plays the rest of a double", GULBARA, FOURS, { seat: 2, mdice: [4, 4], Doigravane: true }],
  ["not of one that was never begun", GULBARA, { ...FOURS, Began: false }, { seat: 2, mdice: [] }],
  ["and not in Tapa", TAPA, FOURS, { seat: 2, mdice: [] }],
  [
    "who is blocked while playing out hands it back",
    GULBARA,
    { ...FOURS, Doigravane: true },
    { seat: 2, mdice: [4, 4], Doigravane: false },
  ],
] as const)("A blocked turn: %s", (_, variant, turn, expected) => {
  const other = variant === TAPA ? { 18: 2, 3: 13 } : free;
  expect(passBlocked(stateWith(variant, [blocked, other], turn))).toMatchObject(expected);
});

test("whoever plays out a double throws for himself, also when both are stuck", () => {
  const stuck = { 1: 1, 9: 1, 17: 1, [OFF]: 12 };
  const turn = { ...FOURS, Doigravane: true };
  expect(passBlocked(stateWith(GULBARA, [stuck, stuck], turn))).toMatchObject({
    seat: 1,
    mdice: [],
    Began: false,
    Doigravane: false,
  });
  const last = stateWith(GULBARA, [{ 1: 15 }, { 0: 15 }], { ...FOURS, mdice: [4], Doigravane: true });
  expect(moveChecker(last, 0, 5)).toMatchObject({ seat: 1, mdice: [], Doigravane: false, broihodove: 1 });
});

test("a long game of Gulbara goes on with the next double", () => {
  const turn = { thrown: [5, 5], mdice: [5], Began: true, broihodove: 6 } as const;
  const after = moveChecker(stateWith(GULBARA, [{ 1: 15 }, { 0: 15 }], turn), 0, 6);
  expect(after).toMatchObject({ seat: 1, thrown: [6, 6], mdice: [6, 6, 6, 6] });
  const early = moveChecker(stateWith(GULBARA, [{ 1: 15 }, { 0: 15 }], { ...turn, broihodove: 5 }), 0, 6);
  expect(early).toMatchObject({ seat: 2, mdice: [], broihodove: 6 });
});

test.each([ORDINARY, TAPA, GULBARA] as const)(
  "Random games of variant %i come to an end",
  (variant) => {
    setRandom(seeded(7));
    for (let n = 0; n < 10; n++) {
      let state = begin(variant, n % 2 === 0 ? 1 : 2);
      for (let step = 0; !winnerOf(state); step++) {
        expect(step).toBeLessThan(20_000);
        if (state.mdice.length === 0) state = throwDice(state, RandNumber(THROWS));
        const { seat, mdice } = state;
        const position = positionFor(state, seat);
        const moves = legalMoves(position, mdice);
        expect(moves.length > 0).toBe(canMove(position, mdice));
        if (moves.length === 0) {
          state = passBlocked(state);
          continue;
        }
        const move = moves[RandNumber(moves.length)];
        const checker = topChecker(state, seat, placeFor(variant, seat, move.from));
        const next = moveChecker(state, checker, placeFor(variant, seat, move.to));
        expect(positionFor(next, seat)).toEqual(play(position, move));
        expect(turned(turned(next))).toEqual(next);
        state = next;
      }
    }
    setRandom();
  },
  60_000,
);
