import { expect, onTestFinished, test, vi } from "vitest";
import { moves, pass, tableWindow } from "../../app/testWindow.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { touch } from "../../framework/table/touches.fixture.ts";
import { anySnapshots } from "../../framework/table/snapshot.fixture.ts";
import { items } from "../../platform/storage.memory.ts";
import type { CNSSC } from "./CNSSC.ts";
import { Phase } from "./phases.ts";
import { position } from "./positions.fixture.ts";

const places = (game: CNSSC): string =>
  game.PPos.map((row) => row.slice(1).join())
    .join(" ")
    .trim();

async function ludoWindow(choice: "Ludo" | "CLudo" | "WLudo") {
  const test = await tableWindow("NSSC", choice);
  return { ...test, game: test.win.current as CNSSC };
}

/** "ann" has a seat at bob's table, where a game has just begun. */
async function bobsTable(starter: number) {
  const test = await ludoWindow("CLudo");
  await test.server.send(`$|a|cid|$|a|bob|$|a|Computer4|$|b|${starter}|`);
  test.server.take();
  return test;
}

/** "ann" hosts a table with "bob" on seat 3 and the computer. */
async function ownTable() {
  const test = await ludoWindow("Ludo");
  const { game, server, win } = test;
  win.m_d432.OnStart();
  await pass();
  game.nameSeat(3, "bob");
  game.POP[3] = true;
  server.take();
  return test;
}

test("Throws and moves of the others are seen here; what can't be leaves the pawn, and the turn goes on", async () => {
  const { game, server } = await bobsTable(2);
  await server.send("$|e|6|$|f|1|6|2|$|e|3|$|f|1|6|2|");
  expect([places(game), game.KoiENaRed]).toEqual([
    "211,212,213,214 17,222,223,224 231,232,233,234 241,242,243,244",
    3,
  ]);
  await server.send("$|e|7|$|e|0|$|f|5|6|3|$|f|1|6|9|$|f|1|6|2|");
  expect(game.KoiENaRed).toBe(3);
  // Nobody moves before he has thrown.
  await server.send("$|f|1|6|3|");
  expect(game.KoiENaRed).toBe(3);
  await server.send("$|e|5|$|f|1|6|3|");
  expect([places(game), game.KoiENaRed]).toEqual([
    "211,212,213,214 17,222,223,224 231,232,233,234 241,242,243,244",
    4,
  ]);
});

test("Whoever may have a seat gets it while the next move is made by the host", async () => {
  const { answer, game, server } = await ownTable();
  Object.assign(game, position(4, { 3: [30] }, 3));
  await server.send("$|p|cid|2|1500|");
  await answer(true);
  expect(moves(server.take())).toEqual([]);
  await server.send("$|f|1|6|3|");
  await pass();
  const [seated, snapshot, colour] = moves(server.take());
  expect([seated, colour]).toEqual(["$|w|2|cid|", "$|c|2|2|"]);
  // Bob's pawn has moved, and the computer after him is on turn.
  expect(snapshot).toMatch(/^\$\|q\|2\|bob\?Computer4\?ann\?1\?3\?0\?4\?0\?.*\?20\?222\?/);
  expect([game.Name[2], game.POP[2], game.PG[2]]).toEqual(["cid", true, false]);
});

test("Whoever sat down during the game takes his words along, and gets his seat back without a question", async () => {
  const { answer, game, server, win } = await ownTable();
  game.letStart(1);
  await server.send("$|p|cid|2|1500|");
  expect(win.dialogs.boxes[0].asks).toBe(true);
  await answer(true);
  game.SetChatMessage("cid", "hello");
  await server.send("$|g|cid|");
  expect([game.Name[2], game.chat_message[2]]).toEqual(["Computer2", ""]);
  await server.send("$|p|cid|2|1500|");
  expect(win.dialogs.boxes.map(({ asks }) => asks)).toEqual([false]);
});

test("Between two games a newcomer sits down at once and is ready", async () => {
  const { answer, game, server } = await ownTable();
  Object.assign(game, { Faza: Phase.over, KoiENaRed: 3 });
  await server.send("$|p|cid|2|1500|");
  await answer(true);
  expect(moves(server.take())[0]).toBe("$|w|2|cid|");
  expect(game.PG[2]).toBe(true);

  const guest = await ludoWindow("CLudo");
  const board = "211?212?213?214?221?222?223?224?231?232?233?234?241?242?243?244?";
  await guest.server.send(`$|w|bob?Computer4?ann?2?3?0?4?0?${board}3?|$|c|2|`);
  expect([guest.game.Faza, guest.game.color_index, guest.game.Name[3]]).toEqual([
    Phase.ready,
    2,
    "Computer3",
  ]);
});

test("Whoever has waited long for his seat, and is on turn at once, has the whole time for his move", async () => {
  const { game, server } = await ludoWindow("CLudo");
  await pass(15_000);
  const board = "10?20?213?214?221?222?223?224?231?232?233?234?241?242?243?244?";
  await server.send(`$|w|bob?Computer4?ann?1?1?4?4?1?${board}3?|`);
  await pass(3000);
  expect([game.awaited, game.sit_out_count]).toEqual([1, 0]);
});

test("After a game nobody throws, and whoever answers too late goes on with the next one", async () => {
  const { answer, boxes, game, server } = await bobsTable(2);
  game.become(position(1, { 2: [125, 127, 128, 129] }, 2));
  await server.send("$|f|1|6|2|");
  // The last pawn is still on its way.
  expect([boxes(), moves(server.take())]).toEqual([[], ["$|n|2|"]]);
  await pass(1000);
  expect(boxes()).toEqual(["The game profit cid"]);
  expect(items.get("Options_Ludo")).toMatch(/^<.*> ann, cid, bob, Computer4 : 2l;$/);
  game.KoiENaRed = 1;
  await pass(5000);
  expect([game.awaited, moves(server.take())]).toEqual([0, []]);
  await answer(true);
  await server.send("$|b|3|");
  await answer(true);
  expect([game.Faza, moves(server.take())]).toEqual([Phase.play, ["$|y|"]]);
});

test("A new host begins the next game once it has heard of everybody", async () => {
  const { game, server } = await bobsTable(2);
  game.Faza = Phase.ready;
  await server.send("$|g|bob|$|l|1|$|k|5|$|");
  await pass(100);
  expect(game.Faza).toBe(Phase.ready);
  await server.send("k|3|$|k|4|$|o|5|$|o|6|$|o|7|");
  await pass();
  expect(moves(server.take())).toEqual(["$|y|", "$|b|2|"]);
});

test("The clock throws and moves for whoever does not, until the third time in a row", async () => {
  const { game, server, win } = await bobsTable(1);
  CGlobalSettings.automatic_td = false;
  game.PPos = position(1, { 1: [20, 30] }).PPos;
  await pass(14_000);
  expect(server.take().filter((text) => text.startsWith("$"))).toEqual([]);
  await pass(2000);
  expect(moves(server.take())).toEqual([expect.stringMatching(/^\$\|o\|[1-6]\|$/), "L|"]);
  await pass(16_000);
  expect(moves(server.take())).toEqual(["$|k|1|6|1|"]);
  game.KoiENaRed = 1;
  await pass(17_000);
  expect([moves(server.take())[0], win.game]).toEqual(["*|H|", ""]);
});

test("Whoever pauses on a small phone doesn't move the pawn beside the button", async () => {
  const { game, server } = await bobsTable(1);
  CGlobalSettings.scale = 0.4;
  onTestFinished(() => void (CGlobalSettings.scale = 1));
  game.become(position(6, {}));
  const { left, top } = game.pause_rect;
  touch(game, left - 15, top);
  await pass();
  expect(moves(server.take())).toEqual(["*|A|ann|"]);
  touch(game, left - 15, top);
  await pass();
  expect(moves(server.take())).toEqual(["$|k|4|9|1|"]);
});

test("A pause is over with the turn in which it began, and the next player has no more time than usual", async () => {
  const { game, server } = await ownTable();
  game.POP[4] = true;
  game.become(position(0, {}, 3));
  await server.send("$|e|1|*|C|bob|");
  expect(game.pause_player).toBe("bob");
  await pass(1500);
  expect([game.KoiENaRed, game.pause_player]).toEqual([4, ""]);
  expect(game.online_timer).toBeLessThanOrEqual(game.online_timer_time);
});

test("Whoever has stopped the clock keeps his time when others come and go", async () => {
  const { game, server } = await bobsTable(1);
  game.become(position(6, {}));
  touch(game, game.pause_rect.left, game.pause_rect.top);
  await server.send("$|g|cid|$|p|dan|2|1500|");
  expect(game.online_timer).toBeGreaterThan(170);
});

test("A snapshot may hold anything", async () => {
  const { game, server } = await ludoWindow("WLudo");
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  for (const [n, snapshot] of anySnapshots(200, 30, [55, 56, 116, 146, 211, 249]).entries()) {
    await server.send(`$|${n % 2 ? "v" : "w"}|${snapshot}?|$|e|6|$|f|1|6|2|`);
    await pass(1000);
    expect(places(game)).toMatch(/^(\d+[, ]?){16}$/);
  }
  expect(logged.mock.calls).toEqual([]);
});
