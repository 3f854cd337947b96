import { expect, test, vi } from "vitest";
import { moves, pass, tableWindow } from "../../app/testWindow.ts";
import { NO_TIME_SOUND } from "../../framework/signals.ts";
import { touch } from "../../framework/table/touches.fixture.ts";
import { anySnapshots } from "../../framework/table/snapshot.fixture.ts";
import type { CBlato } from "./CBlato.ts";
import { noRequests } from "./exchange.ts";
import { SendCHCards } from "./hostMessages.ts";
import { openTalonPlace, START_BUTTON } from "./layout.ts";
import { tapCard } from "./person.fixture.ts";
import { Phase } from "./phases.ts";
import { shownCards } from "./shownCards.ts";
import { handOf, TALON } from "./table.ts";

/** Seat 1 has all clubs and 2 to 4 of diamonds, seat 2 the rest of them and hearts to 7; the talon is of spades. */
const deck = [1, 2, 3, 4].flatMap((suit) => Array.from({ length: 13 }, (_, i) => 100 * suit + i + 2));
const deal = (starter: number): string => `$|b|${starter}|${deck.map((card) => `$|c|${card}|`).join("")}`;

/** "ann" has a seat at bob's table, where a deal has just been dealt; `rows` are those before it. */
async function bobsTable({
  starter,
  rows = "",
  code = "C358",
}: {
  starter: number;
  rows?: string;
  code?: string;
}) {
  const test = await tableWindow("Blato", code);
  const { server, win } = test;
  await server.send(`$|a|cid|$|a|bob|${rows}${deal(starter)}`);
  await pass(7000);
  server.take();
  return { ...test, game: win.current as CBlato };
}

/** "ann" has opened a table, at which bob and cid sit. */
async function annsTable() {
  const test = await tableWindow("Blato", "358");
  const { server, win } = test;
  await server.send("F|bob|F|cid|");
  win.m_d432.OnStart();
  await pass();
  server.take();
  return { ...test, game: win.current as CBlato };
}

test("A player tells the table his game, what he draws and swaps, and his card", async () => {
  const { game, server } = await bobsTable({ starter: 1, rows: "$|r|2|-1|-1|" });
  game.m_obbla.choose(4);
  await pass(1100);
  expect(moves(server.take())).toEqual(["$|m|4|"]);
  const { get_cardsdlg } = game;
  expect([get_cardsdlg.draws.length, get_cardsdlg.mayDraw(0, 3), get_cardsdlg.mayDraw(0, 4)]).toEqual([
    2,
    false,
    false,
  ]);
  get_cardsdlg.choose(0, { suit: 2 });
  get_cardsdlg.choose(1, { suit: 2 });
  get_cardsdlg.OnOk();
  await pass(2100);
  expect(moves(server.take())).toEqual(["$|i|0|0|2|2|1|", "$|i|0|0|2|3|1|", "$|i|0|0|0|0|0|"]);
  expect(handOf(game.k, 1).filter((card) => card > 200)).toEqual([203, 204, 214]);
  expect(game.online_timer, "He has twice the time to swap").toBeGreaterThan(game.online_timer_time);

  const { x, y } = openTalonPlace(TALON + 3);
  touch(game, x, y);
  tapCard(game, 1);
  touch(game, START_BUTTON.x, START_BUTTON.y);
  await pass();
  expect(moves(server.take())).toEqual(["$|g|102|1014|", "$|g|-|-|"]);
  await pass(600);
  // The edge of his last card lies beside the button for a pause.
  touch(game, 679, 481);
  expect(moves(server.take())).toEqual(["$|l|1014|"]);
});

test("The host turns the seats for everybody whom he tells what is drawn", async () => {
  const { game, server } = await annsTable();
  game.HaveWatch = true;
  game.ChCards[1][1][2] = 1;
  game.ChCards[1][2][3] = 4;
  SendCHCards(game, 1);
  expect(server.take()).toEqual([
    "$|i|2|3|1|1|1|",
    "$|i|2|3|2|2|4|",
    "$|i|2|3|0|0|0|",
    "$|i|3|2|1|3|1|",
    "$|i|3|2|2|1|4|",
    "$|i|3|2|0|0|0|",
    "$|i|1|1|1|2|1|",
    "$|i|1|1|2|3|4|",
    "$|i|1|1|0|0|0|",
  ]);
});

test("Whoever leaves while cards are drawn and swapped is played on from where he was", async () => {
  const { game, server } = await annsTable();
  await pass(5000);
  server.take();
  // Seat 2 has named one card and not said that it is all.
  Object.assign(game, { Faza: Phase.exchange, Naddavane: 4, KoiZapochva: 2, LastResult: [0, -2, 2, 0] });
  await server.send("$|m|2|1|1|1|");
  await pass(2000);
  expect(game.Faza, "He is waited for").toBe(Phase.exchange);
  await server.send("$|g|bob|");
  await pass(1000);
  expect(game.ChCards[2]).toEqual(Object.assign(noRequests(), { 1: [0, 1, 0, 0] }));
  expect(moves(server.take())).toEqual(["$|i|3|3|1|2|1|", "$|i|3|3|0|0|0|"]);
});

test("A swap that its player has told before he left is made once", async () => {
  const { game, server } = await annsTable();
  await pass(5000);
  const [put, taken] = [game.k[17], game.k[49]];
  Object.assign(game, { Faza: Phase.othersSwap, Naddavane: 5, KoiZapochva: 2 });
  await server.send(`$|e|${put}|${taken}|`);
  server.take();
  await server.send("$|g|bob|");
  await pass(1000);
  expect(moves(server.take())[0]).toBe("$|g|-|-|");
  expect([game.Faza, handOf(game.k, 2).includes(taken)]).toEqual([Phase.play, true]);
});

test("A card of a player who has left is played if he held it", async () => {
  const { game, server } = await annsTable();
  await pass(5000);
  const [card] = handOf(game.k, 2);
  Object.assign(game, { Faza: Phase.play, Naddavane: 5, KoiENaRed: 2, KoiPuskaParvi: 2, Move: true });
  await server.send(`$|f|999|$|f|${card}|$|g|bob|`);
  await pass(3000);
  expect(game.kd[0]).toBe(card);
});

test("A card that the host deals again while others are played gets into no hand", async () => {
  const { game, server } = await bobsTable({ starter: 2 });
  Object.assign(game, { Faza: Phase.play, Naddavane: 5 });
  await server.send("$|f|208|$|c|208|");
  expect([game.kd, handOf(game.k, 2).length]).toEqual([[208], 15]);
});

test("After a pass the same seat starts again, whoever is the host by then", async () => {
  const { game, server } = await bobsTable({ starter: 3 });
  await server.send("$|d|0|");
  expect(moves(server.take())).toEqual(["R|"]);
  await server.send("$|g|bob|$|k|5|$|k|3|$|o|5|$|o|6|$|l|1|");
  await pass(1100);
  const sent = moves(server.take());
  expect([sent[0], sent.length, game.KoiZapochva]).toEqual(["$|b|2|", 53, 3]);
  await pass(9000);
  expect(game.Obiavi[3].filter(Boolean), "He can't pass again").toHaveLength(2);
});

test("A slow watcher still learns why the cards are dealt again", async () => {
  const { server, win } = await bobsTable({ starter: 2, code: "W358" });
  win.m_info_bar.Clear();
  await server.send(`${deal(3)}$|d|0|${deal(3)}`);
  expect(win.m_info_bar.tableData.map(({ player }) => player)).toEqual(["bob", "------------"]);
});

test("A new host may deal while the last score is read", async () => {
  const { answer, game, server } = await bobsTable({ starter: 2 });
  Object.assign(game, { Faza: Phase.play, Naddavane: 5, hand: 16, strelka: 1, tricks: [0, 7, 6, 3] });
  await server.send(deal(3));
  expect([game.m_orez.shown, game.LastResult]).toEqual([true, [0, 2, -2, 0]]);
  game.m_orez.OnOK();
  await pass(7000);
  await answer(true);
  expect(moves(server.take()).filter((text) => text === "R|")).toEqual([]);
  expect([game.Faza, game.m_orez.orez]).toEqual([Phase.choice, [[2, -2, 0]]]);
});

test("A forgotten choice falls on a game that is left, at last on clubs", async () => {
  const { game, server } = await bobsTable({ starter: 1 });
  game.type = 21;
  game.Obiavi[1] = [true, true, false, true, true, true];
  expect(game.win.dialogs.goBack(), "Escape is no choice").toBe(false);
  const play = vi.spyOn(game.win.m_sndSound, "Play");
  await pass(1000 * game.online_timer);
  expect(play.mock.calls).toEqual([[NO_TIME_SOUND]]);
  expect(game.Naddavane).toBe(2);
  await server.send(deal(1));
  await pass(7000);
  game.Obiavi[1].fill(true);
  game.win.dialogs.closeAllDialogs();
  await pass();
  expect(game.m_obbla.shown, "He can't pass, and is asked again").toBe(true);
  game.m_obbla.AutoObiava();
  await pass();
  expect(game.Naddavane).toBe(1);
});

test("Nobody is warned of the time that another seat has", async () => {
  const { game } = await bobsTable({ starter: 2 });
  const play = vi.spyOn(game.win.m_sndSound, "Play");
  await pass(1000 * game.online_timer);
  expect([game.awaited, play.mock.calls]).toEqual([2, []]);
});

test("Who begins to watch while cards are chosen sees the same exchange", async () => {
  const host = await annsTable();
  await pass(5000);
  Object.assign(host.game, { Faza: Phase.exchange, Naddavane: 4, LastResult: [0, -2, 2, 0] });
  await host.server.send("$|m|2|1|1|1|$|u|7|");
  const sent = moves(host.server.take());
  expect([sent[0].slice(0, 8), sent.slice(1)]).toEqual(["$|z|7|an", ["$|i|1|2|1|1|1|"]]);

  const { game, server } = await bobsTable({ starter: 1, code: "W358" });
  await server.send(`$|v|${sent[0].split("|")[3]}|$|m|2|1|1|1|`);
  await pass(3000);
  expect([game.Faza, game.LastResult, game.ChCards[2][1][1]]).toEqual([Phase.exchange, [0, -2, 2, 0], 1]);
  await server.send("$|m|2|0|0|0|");
  await pass(3000);
  expect(game.Faza).toBe(Phase.othersSwap);
});

test("A watcher sees the score of a deal as soon as it is told", async () => {
  const { game, server } = await bobsTable({ starter: 2, code: "W358" });
  const drawn = game.version();
  await server.send("$|r|-5|2|3|");
  expect(game.version()).toBeGreaterThan(drawn);
});

test("A snapshot may hold anything", async () => {
  const { game, server } = await bobsTable({ starter: 1, code: "W358" });
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  for (const [n, snapshot] of anySnapshots(100, 250, [5, -10, -15, 1005, 230, 180]).entries()) {
    await server.send(`$|v|${snapshot}?|$|f|105|$|d|2|$|m|1|2|3|1|$|e|-|-|`);
    if (n % 2 === 0) await server.send(deal(1));
    await pass(5000);
    shownCards(game);
  }
  expect(logged.mock.calls).toEqual([]);
});
