import { expect, test, vi } from "vitest";
import { moves, pass, tableWindow } from "../../app/testWindow.ts";
import { anySnapshots } from "../../framework/table/snapshot.fixture.ts";
import type { CSantase } from "./CSantase.ts";
import { touchCard } from "./person.fixture.ts";
import { position } from "./position.fixture.ts";
import { shownCards } from "./shownCards.ts";
import { handOf, OPEN_TRUMP, Phase } from "./table.ts";

/** "ann" sits down at bob's table, or watches it. */
async function bobsTable(code: "CS" | "WS") {
  const test = await tableWindow("Santase", code);
  return { ...test, game: test.win.current as CSantase };
}

/** She plays against bob at her own table. */
async function annsTable() {
  const test = await tableWindow("Santase", "S");
  const { server, win } = test;
  await server.send("F|bob|");
  win.m_d432.OnStart();
  await pass(3000);
  server.take();
  return { ...test, game: win.current as CSantase };
}

/** Nines, the lower hearts and queens for the player, the aces and the trump nine for the other. */
const hands = [11, 21, 41, 32, 33, 34, 16, 26, 46, 31, 35, 13];
const rest = [12, 14, 15, 22, 23, 24, 25, 42, 43, 44, 45, 36];
const deal = (starter: number): string =>
  `$|b|${starter}|${[...hands, ...rest].map((card) => `$|c|${card}|`).join("")}`;

test("What the other player does with the talon waits for its place between his cards", async () => {
  const { game, server } = await bobsTable("CS");
  await server.send(deal(1));
  await pass(3000);
  server.take();
  touchCard(game, 11);
  await server.send("$|f|2|$|a|$|d|$|f|1|");
  expect([game.ParviPuska, game.VtoriPuska, game.close]).toEqual([11, 16, 0]);
  await pass(6000);
  expect([game.hand, game.close, game.k[OPEN_TRUMP], game.ParviPuska]).toEqual([1, 2, 101, 12]);
  expect(handOf(game, 2)).toContain(106);
  expect(moves(server.take())).toEqual(["$|k|1|", "L|"]);
});

test("The clock plays for whoever does not, until the third card in a row", async () => {
  const { game, server, win } = await bobsTable("CS");
  await server.send(deal(2));
  server.take();
  for (; win.game !== ""; await pass(1000)) if (game.awaited === 2) await server.send("$|f|1|");
  expect(moves(server.take()).slice(0, 3)).toEqual(["$|k|1|", "$|k|1|", "*|H|"]);
});

test("Moves that wait are made for a player who has left, and a new watcher knows them", async () => {
  const { game, server } = await annsTable();
  const cards = {
    own: [11, 21, 41, 22, 105],
    other: [12, 13, 26, 46, 106],
    talon: [14, 15, 16],
    openTrump: 104,
  };
  const trick = { KoiPuskaParvi: 2, KoiENaRed: 1, ParviPuska: 25, VtoriPuska: 23, hand: 2, strelka: 2 };
  // The first trick was two nines.
  Object.assign(game, position(cards, { ...trick, Faza: Phase.open, points: [0, 24], vz: [1, 2] }));
  await server.send("$|d|$|f|1|$|g|bob|$|i|7|");
  expect([game.strelka, game.close]).toEqual([2, 0]);
  const [snapshot, ...others] = moves(server.take());
  await pass(3000);
  expect([game.strelka, game.close, game.ParviPuska, game.KoiENaRed]).toEqual([0, 2, 12, 1]);
  expect([others, moves(server.take())]).toEqual([[], []]);
  const seen = [handOf(game, 1), handOf(game, 2), game.k.slice(13)];

  const watcher = await bobsTable("WS");
  await watcher.server.send(snapshot.replace("$|o|7|", "$|j|"));
  const { close, k, Name, ParviPuska, points, vz } = watcher.game;
  expect([handOf({ k }, 1), handOf({ k }, 2), k.slice(13)]).toEqual(seen);
  expect([Name[1], Name[2], close, ParviPuska]).toEqual(["ann", "Computer2", 2, 12]);
  expect([points, vz]).toEqual([
    [0, 24],
    [1, 2],
  ]);
});

test("Whoever takes over the table reads the score before he deals", async () => {
  const { game, server } = await bobsTable("CS");
  for (const starter of [1, 2]) {
    await server.send(deal(starter));
    await pass(3000);
    game.points = [70, 20];
    if (starter === 2) await server.send("$|g|bob|$|k|2|$|o|5|$|l|1|");
    await pass(3000);
    expect([game.m_rez.shown, game.points, game.k[OPEN_TRUMP]]).toEqual([true, [70, 20], 106]);
    game.m_rez.OnOK();
    await pass();
  }
  await pass(3000);
  expect([game.points, game.total, game.endgame]).toEqual([[0, 0], [6, 0], false]);
});

test("An open score waits with its user for the other player, and closes when it keeps him waiting", async () => {
  const { game } = await annsTable();
  game.endgame = true;
  void game.showScore();
  for (const isReady of [true, false]) {
    game.PG[1] = isReady;
    await pass(30_000);
    expect(game.m_rez.shown).toBe(isReady);
  }
});

test("Who left gets his seat back unasked until the next match begins", async () => {
  const { game, server, win } = await annsTable();
  for (const isAsked of [false, true]) {
    await server.send("$|g|bob|$|p|bob|1500|");
    expect(win.dialogs.boxes.at(-1)?.asks).toBe(isAsked);
    game.total = [11, 5];
    game.InitGame();
  }
});

test("A watcher sees at the seat who has left", async () => {
  const { boxes, game, server } = await bobsTable("WS");
  await server.send("$|j|bob?cid?0?|$|g|cid|");
  expect([game.Name[2], boxes()]).toEqual(["Computer2", []]);
});

test("A watcher who comes late counts the game points as the players do", async () => {
  const { game, server } = await bobsTable("WS");
  const slots = position({ own: [106], other: [16] }, {})
    .k.slice(1)
    .flatMap((card) => [card, 66, 200]);
  // Seat 1 leads the last trick, and the other one has taken some before.
  const table = [3, 0, 3, ...slots, 11, 1, 0, 0, 64, 20, 4, 5, 1, 0, 1, 1, 0, 0, 0, 0];
  await server.send(`$|j|bob?Computer2?${table.join("?")}?|$|f|1|$|f|1|`);
  await pass(5000);
  expect([game.points, game.total, game.endgame]).toEqual([[97, 20], [6, 5], true]);
});

test("A snapshot may hold anything", async () => {
  const { game, server } = await bobsTable("WS");
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  for (const [n, snapshot] of anySnapshots(200, 100, [5, 11, 16, 44, 101, 106, 230]).entries()) {
    await server.send(`$|j|${snapshot}?|$|f|1|$|a|$|d|$|f|2|`);
    if (n % 2 === 0) await server.send(deal(1));
    await pass(5000);
    shownCards(game);
  }
  expect(logged.mock.calls).toEqual([]);
});
