import { expect, test } from "vitest";
import { seeded } from "../../platform/chance.fixture.ts";
import { Intelect } from "./ai/Intelect.ts";
import { isOnRing, isPlaceOf, pawns, seats } from "./places.ts";
import { position } from "./positions.fixture.ts";
import {
  allInBase,
  FindPip,
  GetPlayerPosition,
  IsFinnished,
  movePawn,
  passBlocked,
  playablePawns,
  type Position,
  throwDie,
} from "./rules.ts";

test.each([
  ["leaves its base with a six", 1, 211, 6, 0],
  ["stays there without", 1, 211, 5, undefined],
  ["goes around the ring", 2, 50, 6, 0],
  ["turns off to its own goal", 2, 10, 6, 123],
  ["passes its last square", 1, 55, 1, 111],
  ["gets from there to its goal", 2, 13, 6, 126],
  ["gets home with the exact count", 3, 133, 3, 136],
  ["but not with more", 3, 133, 4, undefined],
  ["has come to rest at its goal", 4, 146, 1, undefined],
])("A pawn %s", (_, seat, from, die, to) => {
  const before = position(die, { [seat]: [from] }, seat);
  expect(playablePawns(before, seat).includes(1)).toBe(to !== undefined);
  expect(movePawn(before, 1).PPos[seat][1]).toBe(to ?? from);
});

test("Whoever lands on others sends them all back, and shares a square with his own", () => {
  const { PPos } = movePawn(position(3, { 1: [20, 23], 2: [23, 23], 3: [23, 24] }), 1);
  expect(PPos.map((row) => row.slice(1))).toEqual([
    [],
    [23, 23, 213, 214],
    [221, 222, 223, 224],
    [231, 24, 233, 234],
    [241, 242, 243, 244],
  ]);
});

test("A six gives another throw, even when it is of no use", () => {
  const onWayHome = { 4: [141, 142, 143, 144] };
  const turn = ({ KoiENaRed, mdice1 }: Position) => [KoiENaRed, mdice1];
  expect(turn(movePawn(position(6, {}, 4), 1))).toEqual([4, 0]);
  expect(turn(passBlocked(position(6, onWayHome, 4)))).toEqual([4, 0]);
  expect(turn(movePawn(position(5, onWayHome, 4), 1))).toEqual([1, 0]);
  expect(turn(passBlocked(position(5, {}, 4)))).toEqual([1, 0]);
  expect(turn(passBlocked(position(5, onWayHome, 4)))).toEqual([4, 5]);
});

test("Seats are ranked by the way they have left, and equal ones share the better place", () => {
  const game = position(1, { 1: [116, 117, 118, 119], 2: [14], 3: [28, 28], 4: [42, 42] });
  expect(FindPip(game).slice(1)).toEqual([0, 266, 260, 260]);
  expect(seats.map((seat) => GetPlayerPosition(game, seat))).toEqual([1, 4, 2, 2]);
});

/** What can't be on a board. */
function faultOf({ PPos }: Position): string | undefined {
  const squares = seats.flatMap((seat) => [...new Set(PPos[seat].slice(1).filter((at) => isOnRing(at)))]);
  if (new Set(squares).size < squares.length) return "Two seats share a square";
  const isLost = seats.some((seat) => pawns.some((pawn) => !isPlaceOf(seat, pawn, PPos[seat][pawn])));
  return isLost ? "A pawn is where it can't be" : undefined;
}

test("Every game ends, and nothing impossible happens on its way", () => {
  const random = seeded(1);
  const pick = (count: number) => Math.floor(count * random());
  for (let game = 0; game < 200; game++) {
    let now: Position = { PPos: allInBase(), KoiENaRed: 1 + pick(4), dice1: 6, mdice1: 0 };
    let throws = 0;
    for (; !seats.some((seat) => IsFinnished(now, seat)) && throws < 5000; throws++) {
      now = passBlocked(throwDie(now, 1 + pick(6)));
      const { KoiENaRed: seat, mdice1 } = now;
      const playable = playablePawns(now, seat);
      if (mdice1 > 0) now = movePawn(now, seat === 1 ? playable[pick(playable.length)] : Intelect(now, seat));
      const fault = faultOf(now);
      if (fault) throw new Error(`${fault}: ${JSON.stringify(now)}`);
    }
    expect(throws).toBeLessThan(5000);
  }
});
