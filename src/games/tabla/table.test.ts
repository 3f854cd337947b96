import { expect, test } from "vitest";
import { moves, pass, tableWindow } from "../../app/testWindow.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPoint } from "../../framework/geometry.ts";
import { touch } from "../../framework/table/touches.fixture.ts";
import { items } from "../../platform/storage.memory.ts";
import { BESIDE, GULBARA, OFF, ORDINARY, TAPA } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
// Loaded here, its time counts for no test.
import "./CTabla.ts";
import { OnNewGameButton } from "./gameEnd.ts";
import { checkerPoint, dicePoints } from "./layout.ts";
import { tapChecker, tapPlace } from "./person.fixture.ts";
import { stateWith } from "./state.fixture.ts";
import { readSnapshot, tableSnapshot, watchSnapshot } from "./snapshot.ts";
import { moveChecker, turned } from "./state.ts";

/** "ann" has a seat at bob's table, where a game has just begun; seat 2 is bob. */
async function bobsTable(code = "CBa1", starter = 1) {
  const test = await tableWindow("Tabla", code);
  const { server, win } = test;
  await server.send(`$|b|${starter}|`);
  server.take();
  return { ...test, game: win.current as CTabla };
}

/** "ann" has opened a table and plays against the computer. */
async function annsTable(code = "Ba1") {
  const test = await tableWindow("Tabla", code);
  const { server, win } = test;
  win.m_d432.OnStart();
  await pass(100);
  server.take();
  return { ...test, game: win.current as CTabla };
}

/** Both seats lack only one checker, 3 pips before its end. */
const near = { 21: 1, [OFF]: 14 };
const lastMove = (seat: 1 | 2) => stateWith(ORDINARY, [near, near], { seat, thrown: [5, 3], mdice: [3, 5] });

test("A player tells his throws and moves as the other one counts them", async () => {
  const { game, server } = await bobsTable();
  // The first throw is his own: no die throws itself before it.
  await pass(3000);
  expect(moves(server.take())).toEqual([]);
  touch(game, 252, 249);
  await pass();
  expect(moves(server.take())).toEqual([expect.stringMatching(/^\$\|p\|\d+\|$/), "L|"]);

  game.change(stateWith(ORDINARY, [{ 0: 2, 18: 13 }, { 12: 15 }], { thrown: [3, 5], mdice: [3, 5] }));
  await pass(600);
  tapChecker(game, 0);
  expect(game.Marked).toEqual([3, 5]);
  // Two quick taps on two places are no double tap.
  tapPlace(game, 3);
  await pass(600);
  tapChecker(game, 18);
  tapChecker(game, 18);
  expect(moves(server.take())).toEqual(["$|l|16|23|20|0|0|", "$|l|29|5|0|0|0|"]);
});

test("What the other player sends counts within its limits only", async () => {
  const { game, server } = await bobsTable("CBa3", 2);
  const { state } = game;
  for (const nonsense of [
    "f|36",
    "f|x",
    "c|14|25|15|0|0",
    "c|17|25|26|0|0",
    "c|17|25|15|8|0",
    "c|17|26|15|0|2",
  ])
    await server.send(`$|${nonsense}|`);
  expect(game.state).toBe(state);
  await server.send("$|f|1|$|c|17|25|13|0|0|$|c|18|25|14|0|0|");
  expect(game.state).toMatchObject({ seat: 1, thrown: [1, 2], mdice: [], broihodove: 1 });
  expect([13, 14].map((place) => game.state?.places[place])).toEqual([[17], [18]]);
});

test("A pause is over as soon as whoever wanted it moves", async () => {
  const { game, server } = await bobsTable("CBa1", 2);
  await server.send("$|f|1|*|C|bob|");
  expect(game.pause_player).toBe("bob");
  await server.send("$|c|16|23|22|0|0|");
  expect(game.pause_player).toBe("");
});

test("A game that ends while the user is asked whether he gives up is over, and so is the question", async () => {
  const { answer, boxes, game, server } = await bobsTable();
  game.change(lastMove(2));
  await server.send("*|D|bob|-|-|-|English|0|0|-|497|-|1500|h5c|VIP|0|9000|9000|");
  void OnNewGameButton(game);
  await server.send("$|c|15|2|27|0|0|");
  server.take();
  expect([game.endgame, boxes().at(-1)]).toEqual([true, "The game profit bob"]);
  await answer(true);
  expect(boxes()).toEqual(["New Game"]);
  await answer(true);
  await server.send("$|b|1|");
  expect(moves(server.take())).toEqual(["X|0 : 0|", "$|e|", "$|y|"]);
  expect([game.endgame, game.begun]).toEqual([false, 2]);
});

test("Who gives up loses at once; a surrender that comes after the end means nothing", async () => {
  const { answer, boxes, game, server } = await bobsTable("CBa31");
  await server.send("$|h|2|");
  expect([game.rez, game.endgame]).toEqual([[2, 0], true]);
  expect(boxes()).toEqual(["User bob surrendered.\nscoring : 2 - 0"]);
  await server.send("$|h|2|");
  expect(game.rez).toEqual([2, 0]);
  await answer(true);
  await server.send("$|b|1|");
  expect(game.type).toBe(GULBARA);
});

test("A finished game is kept under its variant, and told to the server", async () => {
  const { game, server } = await bobsTable("CBa2");
  game.change({ ...lastMove(1), variant: TAPA });
  tapChecker(game, 21);
  tapChecker(game, 21);
  await pass();
  expect(moves(server.take())).toEqual(["$|l|15|2|27|6|1|", "$|n|1|1 : 0|"]);
  expect(items.get("Options_Backgammon - Tapa")).toMatch(/> ann against bob scoring : 1 : 0w;$/);
});

test("A seat that somebody has taken is the computer's no more", async () => {
  const { game, server } = await annsTable();
  game.change(lastMove(2));
  await game.Timer3();
  game.POP[2] = true;
  await pass(100);
  expect([game.state?.mdice, moves(server.take())]).toEqual([[3, 5], []]);
});

test("Who asks for the computer's seat gets the table, and after the end of a game the next one", async () => {
  const { answer, game, server } = await annsTable();
  // He has asked twice, and gets one answer.
  await server.send("$|p|bob|1500|$|g|bob|");
  await server.send("$|p|bob|1500|");
  await answer(true);
  const seated = [expect.stringMatching(/^\$\|c\|/), "$|y|"];
  expect(moves(server.take()).slice(-2)).toEqual(seated);
  expect([game.Name[2], game.POP[2]]).toEqual(["bob", true]);

  await server.send("$|g|bob|");
  await answer(true);
  game.change(lastMove(1));
  tapChecker(game, 21);
  tapChecker(game, 21);
  await pass();
  await server.send("$|p|cid|1500|");
  await answer(true);
  server.take();
  expect(game.Name[2]).toBe("Computer2");
  while (game.endgame) await answer(true);
  const begins = expect.stringMatching(/^\$\|b\|[12]\|$/);
  expect(moves(server.take()).slice(-3)).toEqual([...seated, begins]);
  expect(game.Name[2]).toBe("cid");
});

test("A checker that is dragged follows the finger, and lies where it is let go", async () => {
  const { game, server } = await bobsTable();
  const { scale } = CGlobalSettings;
  const at = (place: number, before: number): CPoint => {
    const { x, y } = checkerPoint(place, before);
    return new CPoint(x * scale, y * scale);
  };
  const beside = ({ x, y }: CPoint, distance: number): CPoint => new CPoint(x + distance, y);
  const state = stateWith(ORDINARY, [{ 0: 2, 3: 1, 18: 12 }, { 12: 15 }], { thrown: [3, 3], mdice: [3, 3] });
  const drag = (from: CPoint, to: CPoint): boolean => {
    if (!game.drag.down(from)) return false;
    game.drag.move(to);
    return game.drag.up(to);
  };
  game.change(state);
  expect([drag(at(0, 1), at(8, 0)), game.state]).toEqual([true, state]);
  expect([drag(at(12, 0), at(9, 0)), game.movepool]).toEqual([false, -1]);
  game.drag.down(at(0, 1));
  game.drag.move(at(9, 2));
  expect([game.movepool, game.poolpoint]).toEqual([1, checkerPoint(9, 2)]);
  game.drag.cancel();
  expect([game.movepool, game.state]).toEqual([-1, state]);
  // A finger that slips a little has tapped.
  expect([drag(at(0, 1), beside(at(0, 1), 10)), game.movepool, game.poolpoint]).toEqual([true, 1, undefined]);
  game.putBack();
  game.drag.down(at(0, 1));
  game.drag.move(at(9, 2));
  // Beside the point, but no other is marked there.
  game.drag.up(beside(at(3, 5), 28));
  expect(moves(server.take())).toEqual(["$|l|16|23|20|1|0|"]);
});

test("A snapshot shows the other player and a watcher the whole table", async () => {
  const { game } = await annsTable("Ba31");
  const ways = [
    { 3: 1, 18: 9, [BESIDE]: 2, [OFF]: 3 },
    { 2: 10, [OFF]: 5 },
  ] as const;
  const turn = { thrown: [4, 4], mdice: [4, 4], Began: true, Doigravane: true, broihodove: 12 } as const;
  const state = stateWith(GULBARA, ways, turn);
  game.type = GULBARA;
  game.rez = [3, 5];
  game.change(state);

  const { game: other } = await bobsTable("CBa31");
  readSnapshot(other, tableSnapshot(game));
  expect([other.state, other.rez, other.type]).toEqual([turned(state), [5, 3], GULBARA]);
  other.watch = true;
  readSnapshot(other, watchSnapshot(game));
  expect([other.state, other.rez, other.Name[1]]).toEqual([state, [3, 5], "ann"]);
  game.change(lastMove(1));
  game.change(moveChecker(lastMove(1), 0, 26));
  readSnapshot(other, watchSnapshot(game));
  expect(other.endgame).toBe(true);
});

test("Who takes over a table without a game begins one", async () => {
  const { game, server } = await bobsTable();
  game.state = undefined;
  await server.send("$|g|bob|$|k|2|$|l|1|");
  await pass();
  expect([game.state, game.plays(2)]).toEqual([expect.anything(), true]);
});

test("A long press shows the next design of what it touches, and the colours come back with the first one", async () => {
  const { game, win } = await bobsTable();
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  const hold = async ({ x, y }: CPoint): Promise<void> => {
    win.touches.longPress(positionLeft + x * scale, positionTop + y * scale);
    await pass();
  };
  for (const point of [dicePoints[0], checkerPoint(23, 0), checkerPoint(0, 0), new CPoint(250, 200)])
    await hold(point);
  for (let n = 0; n < 4; n++) await hold(dicePoints[1]);
  expect(game.designs).toEqual({ board: 2, poolsnew: 2, dicetabla: 2 });
  await win.m_settings.changePoolsColor();
  const designs = { board: 2, poolsnew: 1, dicetabla: 2 };
  expect(game.designs).toEqual(designs);
  // A finger may rest on the checker, and on the place where it goes.
  game.change(stateWith(ORDINARY, [{ 0: 15 }, { 12: 15 }], { thrown: [3, 5], mdice: [3, 5] }));
  await hold(checkerPoint(0, 0));
  await hold(checkerPoint(3, 0));
  expect([game.state?.mdice, game.designs]).toEqual([[5], designs]);
});
