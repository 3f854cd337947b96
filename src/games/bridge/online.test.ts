import { expect, test, vi } from "vitest";
import { moves, pass, tableWindow } from "../../app/testWindow.ts";
import { anySnapshots } from "../../framework/table/snapshot.fixture.ts";
import "./CBridge.ts";
import type { CBridge } from "./CBridge.ts";
import { Phase } from "./phases.ts";
import { totalsOf } from "./rubber.ts";
import { impRows } from "./sheetRows.ts";
import { shownCards } from "./shownCards.ts";
import { snapshotOf } from "./snapshot.ts";
import { seats, suits } from "./table.ts";

/** Each seat holds a whole suit: seat 1 the clubs, seat 4 the spades. */
const deck = suits.flatMap((suit) => Array.from({ length: 13 }, (_, i) => 100 * suit + 2 + i));
const deal = (dealer: number, zones = "00"): string =>
  `$|b|${dealer}${zones}|${deck.map((card) => `$|c|${card}|`).join("")}`;

/** "ann" plays or watches at bob's table. */
async function bobsTable(code = "CBr1") {
  const test = await tableWindow("Bridge", code);
  const { server, win } = test;
  await server.send("$|a|cid|$|a|bob|$|a|Computer3|");
  return { ...test, game: win.current as CBridge };
}

test("A player tells the table his call and his cards, and the dummy's when he declares", async () => {
  const { game, server } = await bobsTable();
  await server.send(deal(1));
  await pass(8000);
  server.take();
  game.bidd.say(11);
  await server.send("$|d|2000|$|d|4000|$|d|3000|");
  await pass(3000);
  expect(moves(server.take())).toEqual(["L|", "$|m|1011|"]);
  expect([game.Mor, game.KoiENaRed]).toEqual([3, 2]);
  await server.send("$|f|202|");
  await pass(25_000);
  expect(moves(server.take()), "The clock plays for him").toEqual(["$|l|302|"]);
});

test("An open score waits with its user for the others; when his own time is up, it closes before a call is made", async () => {
  const { game, server } = await bobsTable();
  await server.send(deal(4));
  await pass(8000);
  void game.sheet.DoModal();
  await pass(40_000);
  expect(game.sheet.shown).toBe(true);
  await server.send("$|d|4000|");
  await pass(1000 * game.online_timer);
  expect([game.sheet.shown, game.bidd.shown]).toEqual([false, true]);
});

test("What waits when its player leaves is played, and told to nobody", async () => {
  const { game, server } = await bobsTable();
  await server.send(deal(2));
  await pass(8000);
  // The call comes from a seat that is the computer's for the new host.
  await server.send("$|g|bob|$|k|2|$|k|3|$|k|4|$|o|5|$|o|6|$|o|7|$|l|1|");
  game.amessage.Write("2022");
  await game.Timer2();
  expect([game.Anon, game.PlayerI[2].MinBroiKari]).toEqual([[2022], 4]);
  expect(moves(server.take()).filter((text) => text.startsWith("$|m"))).toEqual([]);

  game.setCalls([2022, 3000, 4000, 1000]);
  await game.Timer2();
  expect(game.Faza).toBe(Phase.lead);
  game.message.Write("303");
  await game.Timer3();
  expect(game.kd).toEqual([303]);
  expect(moves(server.take()).filter((text) => text.startsWith("$|k"))).toEqual([]);
});

test("A call that may not be made is a pass for everybody", async () => {
  const { game, server } = await bobsTable();
  await server.send(deal(2));
  await pass(8000);
  await server.send("$|d|2024|");
  await server.send("$|d|3023|");
  await pass(3000);
  await server.send("$|d|4381|");
  expect(game.Anon).toEqual([2024, 3000, 4000]);
});

test("A deal that has passed an IMP match counts, and in a rubber it doesn't", async () => {
  for (const [code, phase, rows] of [
    ["CBr1", Phase.waiting, 0],
    ["CBr2", Phase.scoring, 1],
  ] as const) {
    const { game, server } = await bobsTable(code);
    await server.send(deal(2, "11"));
    await pass(8000);
    await server.send("$|d|2000|$|d|3000|$|d|4000|");
    await pass(3000);
    game.bidd.OnPass();
    await pass(6000);
    expect([game.Faza, game.imp_result.result1.length]).toEqual([phase, rows]);
  }
});

test("The sheet of an IMP match says who is vulnerable as soon as somebody has told it", async () => {
  const { game, server } = await bobsTable("CBr2");
  const zones = (): string[] => impRows(game).map(([zone]) => zone);
  expect(zones()).toEqual(Array(8).fill(""));
  await server.send(deal(2, "11"));
  expect(zones().slice(0, 4)).toEqual(["N/S", "E/W", "N/S  E/W", "None"]);
});

test("Two lines stand in the bidding list between two matches", async () => {
  const { game, server, win } = await bobsTable("CBr2");
  for (let row = 1; row <= 8; row++) game.imp_result.add({ balance: row, line: "" });
  await server.send(deal(2, "11"));
  expect(win.m_info_bar.tableData).toHaveLength(2);
});

test("A slow watcher sees the end of a deal before the next one", async () => {
  const { game, server } = await bobsTable("WBr1");
  // Everybody holds a suit, and diamonds are trumps: seat 2 takes all tricks.
  const tricks = Array.from({ length: 13 }, (_, i) => seats.map((seat) => seat * 100 + 2 + i));
  const played = tricks.map(([own, left, top, right], i) => {
    const trump = left + 300;
    return i === 0 ? [top, right, own, trump] : [trump, top, right, own];
  });
  const calls = ["2022", "3000", "4000", "1000"].map((call) => `$|d|${call}|`).join("");
  const cards = played
    .flat()
    .map((card) => `$|f|${card}|`)
    .join("");
  await server.send(`${deal(2)}${calls}${cards}${deal(3, "20")}`);
  expect(game.rubber_result.UnderResult).toEqual([[0, 40, 22]]);
  expect(game.rubber_result.UpResult).toEqual([
    [0, 100, 105],
    [0, 150, 60],
  ]);
  expect([game.KoiZapochva, game.kd]).toEqual([3, []]);
});

test("A watcher gets the whole table, and learns from the opening lead who declares", async () => {
  const { game: host, server } = await bobsTable();
  await server.send(deal(1));
  await pass(8000);
  host.bidd.say(14);
  await server.send("$|d|2000|$|d|3015|$|d|4000|");
  await pass(3000);
  host.bidd.say(24);
  await server.send("$|d|2100|");
  host.rubber_result.add(true, [60, 0, 42]);
  host.rubber_result.add(false, [0, 100, 1211]);

  const watcher = await bobsTable("WBr1");
  await watcher.server.send(`$|v|${snapshotOf(host)}|`);
  const seen = watcher.game;
  const shared = ["LastSays", "Kontra", "Mor", "BrPas", "KoiObiaviava", "k", "zone", "Name"] as const;
  for (const name of shared) expect(seen[name], name).toEqual(host[name]);
  expect(totalsOf(seen.rubber_result)).toEqual([60, 100]);

  await watcher.server.send("$|d|3035|$|d|4000|$|d|1000|$|d|2000|");
  await pass(3000);
  // Seat 1 has named no trump before he came.
  await watcher.server.send("$|f|202|");
  expect([seen.Mor, seen.KoiENaRed, seen.kd]).toEqual([3, 3, [202]]);
});

test("Whoever begins to watch an auction sees who has bid last, and who will declare", async () => {
  const { game: host, server } = await bobsTable();
  await server.send(deal(3));
  await pass(8000);
  await server.send("$|d|3013|$|d|4000|");
  await pass(3000);
  host.bidd.say(23);
  await pass();
  const { game: seen, server: told } = await bobsTable("WBr1");
  await told.send(`$|v|${snapshotOf(host)}|`);
  expect([seen.LastSays, seen.Mor]).toEqual([[1, 2, 3], 1]);
});

test("A snapshot may hold anything", async () => {
  const { game, server } = await bobsTable("WBr1");
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  for (const [n, snapshot] of anySnapshots(100, 300, [4, 6, 7, 8, 13, 114, 514, 230]).entries()) {
    await server.send(`$|v|${snapshot}?|$|f|302|$|d|2022|`);
    if (n % 2 === 0) await server.send(deal(1));
    await pass(5000);
    shownCards(game);
  }
  expect(logged.mock.calls).toEqual([]);
});
