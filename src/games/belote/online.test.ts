import { expect, onTestFinished, test, vi } from "vitest";
import { moves, pass, tableWindow } from "../../app/testWindow.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { touch } from "../../framework/table/touches.fixture.ts";
import { anySnapshots } from "../../framework/table/snapshot.fixture.ts";
import { ownCardX } from "./layout.ts";
import { beloteOf, tapCard } from "./person.fixture.ts";
import { Phase } from "./phases.ts";
import { shownCards } from "./shownCards.ts";
import { readSnapshot } from "./snapshot.ts";

/** The own hand has the queen and king of hearts and a run of spades; the others have the rest in order. */
const own = [41, 42, 43, 36, 37, 11, 22, 18];
const rest = [1, 2, 3, 4].flatMap((suit) => [1, 2, 3, 4, 5, 6, 7, 8].map((face) => 10 * suit + face));
const deck = [...own, ...rest.filter((card) => !own.includes(card))];
const deal = (starter: number): string => `$|b|${starter}|${deck.map((card) => `$|c|${card}|`).join("")}`;

/** "ann" has a seat at bob's table, where the first deal has just been dealt. */
async function bobsTable(starter: number) {
  const test = await tableWindow("Belot4", "CB4");
  const { server, win } = test;
  await server.send(`$|a|cid|$|a|bob|$|a|Computer3|${deal(starter)}`);
  await pass(3500);
  server.take();
  return { ...test, game: beloteOf(win) };
}

test("A player tells the table his bid, what he announces and his card", async () => {
  const { game, server } = await bobsTable(1);
  expect(game.Name.slice(1, 5)).toEqual(["ann", "cid", "bob", "Computer4"]);
  game.m_n.say(3);
  await pass();
  expect(moves(server.take())).toEqual(["L|", "$|m|3|"]);
  await server.send("$|d|0|$|d|0|$|d|0|");
  await pass(5000);
  tapCard(game, 7);
  game.m_ann.Exit();
  await pass();
  expect(game.m_ann.rows).toEqual([
    { text: "Twenty to 9", announced: true },
    { text: "", announced: true },
  ]);
  game.m_ann.Exit();
  await pass();
  expect(moves(server.take())).toEqual(["$|p|0|", "$|r|0|", "$|l|7|"]);
});

test("The last that is seen of a card can be touched, too", async () => {
  const { game, server } = await bobsTable(1);
  game.m_n.say(3);
  await server.send("$|d|0|$|d|0|$|d|0|");
  await pass(5000);
  const { x, y } = game.CardsPos[8];
  touch(game, ownCardX(8, x) - 10, y);
  expect(game.m_ann.shown).toBe(true);
});

test("Whoever touches a player's card plays none of his own that it covers on a small phone", async () => {
  const { game, server } = await bobsTable(1);
  CGlobalSettings.scale = 0.4;
  onTestFinished(() => void (CGlobalSettings.scale = 1));
  game.m_n.say(3);
  await server.send("$|d|0|$|d|0|$|d|0|");
  await pass(5000);
  game.show_user[2] = true;
  tapCard(game, 7);
  await pass();
  expect([game.show_user[2], game.m_ann.shown, game.P1puska]).toEqual([false, false, 0]);
  tapCard(game, 7);
  await pass();
  expect(game.m_ann.shown).toBe(true);
});

test("The clock passes and plays for whoever does not, until the third card in a row", async () => {
  const { game, server } = await bobsTable(1);
  await pass(20_000);
  expect(moves(server.take())).toEqual(["$|m|0|"]);
  await server.send("$|d|0|$|d|0|$|d|1|");
  await pass(25_000);
  expect(moves(server.take())).toEqual(["$|m|0|"]);
  await server.send("$|d|0|$|d|0|");
  await pass(3000);

  tapCard(game, 7);
  await pass(19_000);
  expect(game.m_ann.shown, "He has the whole time for what he announces").toBe(true);
  await pass(3000);
  expect(moves(server.take())).toEqual(["$|r|0|", "$|l|7|", "L|"]);

  for (; game.win.game !== ""; await pass(1000)) if (game.awaited > 1) await server.send("$|f|1|");
  const [first, second, third] = moves(server.take());
  expect([first, second, third]).toEqual([
    expect.stringMatching(/^\$\|l\|/),
    expect.stringMatching(/^\$\|l\|/),
    "*|H|",
  ]);
});

test("A pause goes with the player who wanted it", async () => {
  const { game, server } = await bobsTable(2);
  await server.send("*|C|bob|");
  expect(game.pause_player).toBe("bob");
  await server.send("$|g|bob|");
  expect(game.pause_player).toBe("");
});

test("Whoever sits down learns the points that hang", async () => {
  const { game, server } = await bobsTable(2);
  await server.send("$|e|81|");
  expect(game.Visiashti).toBe(81);
});

test("Between two deals a new host takes nobody for unready", async () => {
  const { game, server } = await bobsTable(2);
  game.Faza = Phase.waiting;
  await server.send("$|o|2|$|o|6|$|l|1|");
  expect(game.PG.slice(2, 4)).toEqual([true, true]);
});

test("A watcher sees who has bid, even if the host still sees the cards dealt", async () => {
  const { game, server } = await bobsTable(2);
  await server.send(`${deal(2)}$|d|0|$|d|0|$|d|3|$|u|7|`);
  const [snapshot] = server.take().filter((text) => text.startsWith("$|z|7|"));
  readSnapshot(game, snapshot.slice(6, -1));
  expect([game.bidder, game.KoiObiaviava]).toEqual([4, 1]);
});

test("A slow watcher still learns that all have passed", async () => {
  const { server, win } = await tableWindow("Belot4", "WB4");
  await server.send(`${deal(2)}${"$|d|0|".repeat(4)}${deal(3)}`);
  expect(win.m_info_bar.tableData.map(({ bid }) => bid).slice(1, 5)).toEqual(Array(4).fill("Pass"));
});

test("An open score waits with its user for the others; when his own time is up, it closes before a bid is made", async () => {
  const { game, server } = await bobsTable(2);
  void game.m_orez.DoModal(game.Name, 4);
  await pass(30_000);
  expect(game.m_orez.shown).toBe(true);
  await server.send("$|d|0|$|d|0|$|d|0|");
  await pass(1000 * game.online_timer);
  expect([game.m_orez.shown, game.m_n.shown]).toEqual([false, true]);
});

test("A new host may deal before the last trick is collected and its score read", async () => {
  const { game, server } = await bobsTable(2);
  Object.assign(game, {
    Faza: Phase.play,
    Naddavane: 1,
    hand: 8,
    strelka: 1,
    vz: [0, 1, 1, 1, 1, 1, 1, 1, 2],
  });
  game.Pkazal[1][1] = true;
  await server.send(deal(3));
  expect(game.m_rez.shown).toBe(true);
  game.m_rez.OnOK();
  await pass();
  expect(game.m_orez.orez).toHaveLength(1);
  game.m_orez.OnOK();
  await pass(3000);
  expect(moves(server.take()).filter((text) => text === "R|")).toEqual([]);
  expect(game.Faza).toBe(Phase.bidding);
});

test("Whoever waits for a seat is told so until he has cards, and gets to know the table of a new host", async () => {
  const { boxes, game, server } = await bobsTable(2);
  await server.send("$|q|1|$|a|Computer2|$|a|dan|$|a|eve|");
  expect(game.Name.slice(1, 5)).toEqual(["ann", "Computer2", "dan", "eve"]);
  // The next host accepts him, too.
  await server.send("$|q|1|");
  await pass(60_000);
  expect(boxes()).toEqual(["Please wait for the next deal"]);
  await server.send(deal(2));
  expect(boxes()).toEqual([]);
});

test("Only an asker who is still there gets his seat", async () => {
  const { answer, server, win } = await tableWindow("Belot4", "B4");
  win.m_d432.OnStart();
  await pass();
  server.take();
  await server.send("$|p|bob|3|1500|$|g|bob|$|p|bob|2|1500|");
  await answer(true);
  await answer(true);
  expect(moves(server.take())).toEqual(["$|s|3|0|", "$|s|2|1|", "$|t|2|Computer3|Computer4|ann|"]);
});

test("A snapshot may hold anything", async () => {
  const { server, win } = await tableWindow("Belot4", "WB4");
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  for (const [n, snapshot] of anySnapshots(200, 130, [5, 8, 18, 107, 230, 180]).entries()) {
    await server.send(`$|v|${snapshot}?|$|f|1|$|d|2|`);
    if (n % 2 === 0) await server.send(deal(1));
    await pass(5000);
    shownCards(beloteOf(win));
  }
  expect(logged.mock.calls).toEqual([]);
});
