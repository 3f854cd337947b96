import { afterEach, expect, test } from "vitest";
import { pass, testWindow } from "../../app/testWindow.ts";
import { touch } from "../../framework/table/touches.fixture.ts";
import { setRandom } from "../../platform/chance.ts";
import { items } from "../../platform/storage.memory.ts";
import { pointOf } from "./board.ts";
import type { CNSSC } from "./CNSSC.ts";
import { nssc } from "./game.ts";
import { Phase } from "./phases.ts";
import { position } from "./positions.fixture.ts";

afterEach(() => setRandom());

/** The user is on turn and throws nothing but threes. */
async function offlineTable() {
  const { win } = await testWindow();
  await win.load("NSSC");
  items.set("Options_automatic_td", "0");
  setRandom(() => 0.4);
  void win.start.StartOffline(nssc);
  await pass();
  const game = win.current as CNSSC;
  game.become({ ...position(1, { 1: [20, 22, 30] }), mdice1: 0 });
  const tap = async (square: number, beside = 0) => {
    const { x, y } = pointOf(1, square);
    touch(game, x + beside, y);
    await pass();
  };
  const tapDie = () => touch(game, game.dice_point[1].x, game.dice_point[1].y);
  return { game, tap, tapDie };
}

test("Two quick taps throw the die and move the pawn that is nearest to the finger", async () => {
  const { game, tap, tapDie } = await offlineTable();
  await tap(30);
  expect(game.mdice1).toBe(0);
  tapDie();
  expect(game.mdice1).toBe(3);
  await tap(22, 12);
  expect([game.PPos[1].slice(1, 4), game.KoiENaRed]).toEqual([[20, 25, 30], 2]);
});

test("After the game nobody throws; a long press still changes the die", async () => {
  const { game, tapDie } = await offlineTable();
  game.Faza = Phase.over;
  tapDie();
  expect(game.mdice1).toBe(0);
  const { x, y } = game.dice_point[1];
  const designs = [1, 2, 3, 4].map(() => {
    void game.OnRButtonDown({ x: x + 5, y: y + 5 });
    return items.get("Options_dicenssc");
  });
  expect(designs).toEqual(["2", "3", "4", "1"]);
});
