import { expect, onTestFinished, test, vi } from "vitest";
import { Client, deal, GAME, login, runningTable, server, visitor } from "./clients.fixture.ts";
import type { GameDefinition } from "./games.ts";
import { notes } from "../../src/framework/relay.ts";
import { Table } from "./Table.ts";

test("Names, cards, bids and declarations arrive in the receiver's own order", () => {
  const { ann, bob } = runningTable();
  ann.send("$|d|Computer4", "$|d|ann", "$|d|Computer2", "$|e|4", "$|f|31", "$|q|2|0", "$|k|5");
  expect(bob.heard()).toEqual([
    "$|a|Computer4|",
    "$|a|ann|",
    "$|a|Computer2|",
    "$|b|4|",
    "$|c|31|",
    "$|n|0|4|",
    "$|f|5|",
  ]);
  bob.send("$|r|1", "$|l|6", "R");
  expect(ann.heard()).toEqual(["$|n|1|3|", "$|f|6|", "$|i|"]);
});

test("Whoever comes while the host sets up his board waits, and then gets a seat that is free", () => {
  const [ann, bob, cid, dan, eve] = ["ann", "bob", "cid", "dan", "eve"].map(login);
  ann.send(`B|${GAME}|-|1|0|0`);
  bob.send("O|ann|-|0|0");
  cid.send("O|ann|-|0|0");
  ann.send("F");
  dan.send("O|ann|-|0|0");
  eve.send("P|ann|-");
  ann.heard();
  ann.send("C|2|bob", "G", "$|y");
  expect(ann.heard()).toEqual(["$|p|dan|3|1500|", "$|u|1|"]);
  expect(cid.heard().at(-1)).toBe("K|");
});

test("Somebody joins a running table, and sits down after the deal", () => {
  const { ann, bob } = runningTable();
  const [cid, dan, eve] = ["cid", "dan", "eve"].map(login);
  expect(cid.ask("O|ann|-|0|0")).toEqual([]);
  dan.send("O|ann|-|0|0");
  expect(eve.ask("O|ann|-|0|0")).toEqual(["O|"]);
  expect(ann.heard()).toEqual(["$|p|cid|2|1500|", "$|p|dan|4|1500|"]);
  // The host still takes eve for a player.
  ann.send("$|s|4|0", "$|s|2|1", "$|t|2|bob|eve|ann", "$|k|1");
  eve.send("P|ann|-");
  ann.send("K|ann : hello", "$|u|2|16|0", "$|*|b|8", "$|v|2", "$|w|2|cid");
  expect(dan.heard()).toEqual(["$|q|0|"]);
  expect(cid.heard()).toEqual([
    "$|q|1|",
    "$|a|bob|",
    "$|a|eve|",
    "$|g|eve|",
    "$|a|ann|",
    "S|ann : hello|",
    "$|r|16|0|",
    "$|e|8|",
    "*|J|eve|",
    "$|s|1|cid|",
  ]);
  expect(bob.heard("$")).toEqual(["$|f|1|", "$|s|4|cid|"]);
});

test("Seats of askers who have gone or are ignored become free, and the host hears of it", () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  onTestFinished(() => void vi.useRealTimers());
  const { ann } = runningTable();
  const [cid, dan] = [login("cid"), login("dan")];
  const ask = (client: Client) => {
    ann.heard();
    client.send("O|ann|-|0|0");
    return ann.heard();
  };
  expect(ask(cid)).toEqual(["$|p|cid|2|1500|"]);
  expect(cid.ask("*|F")).toEqual([]);
  expect(ann.heard()).toEqual(["$|g|cid|"]);
  // The question about cid is still open at the host.
  expect(ask(dan)).toEqual(["$|p|dan|4|1500|"]);
  expect(ann.ask("$|s|2|1")).toEqual(["$|g|cid|"]);
  // Nobody is asked about the same user again and again.
  expect([ask(cid), cid.heard()]).toEqual([[], ["O|"]]);
  const wait = (time = 30_000) => vi.setSystemTime(Date.now() + time);
  wait();
  expect(ask(cid)).toEqual(["$|p|cid|2|1500|"]);
  ann.send("$|x|cid");
  expect(cid.heard()).toEqual(["$|q|2|"]);
  // He may come at once when the host himself invites him.
  cid.send("P|ann|-");
  ann.send("*|G|cid");
  expect(cid.heard("*|K")).toEqual(["*|K|ann|ann|"]);
  cid.send("*|F");
  expect(ask(cid)).toEqual(["$|p|cid|2|1500|"]);

  // Cid leaves as a newcomer, and the host seats him before he hears of it.
  ann.send("$|s|2|1");
  cid.send("*|F");
  expect(ann.ask("$|v|2", "$|w|2|cid")).toEqual(["$|g|cid|"]);
  expect(ask(cid)).toEqual([]);
  // He had been let in, and his line may have broken; now it breaks before the host answers.
  for (let time = 0; time < 2; time++) {
    wait(5000);
    expect(ask(cid)).toEqual(["$|p|cid|2|1500|"]);
    cid.send("*|F");
    ann.send("$|s|2|0");
  }
  // Whoever is refused waits longer.
  wait(5000);
  ask(cid);
  ann.send("$|s|2|0");
  wait(5000);
  expect(ask(cid)).toEqual([]);

  // Each login gives a guest another name.
  const guest = new Client();
  const questions = Array.from({ length: 6 }, () => {
    wait(1000);
    guest.send("N|497|English|h5c1|0|-");
    const asked = ask(guest);
    ann.send("$|s|2|0");
    return asked.length;
  });
  expect(questions).toEqual([1, 1, 1, 1, 0, 0]);
});

test("Nobody plays twice in a trick or bids out of turn: it would count as another player's move", () => {
  const { ann, bob } = runningTable();
  // The computer before bob begins.
  deal(ann);
  ann.send("$|m|0");
  expect(bob.ask("$|m|2")).toEqual([]);
  ann.send("$|k|1", "$|k|2", "$|k|3");
  // Bob wins the trick and begins the next one.
  expect(bob.ask("$|l|1", "$|l|2")).toEqual([]);
  expect(bob.ask("$|l|3")).toEqual(["*|I|"]);
  expect(ann.heard()).toEqual(["$|d|2|", "$|f|1|", "$|f|2|", "$|g|bob|"]);

  ann.send("*|F");
  const next = runningTable();
  deal(next.ann);
  expect(next.bob.ask("$|m|2")).toEqual(["*|I|"]);
});

test("A watcher first gets the snapshot, then what came meanwhile from others than the host", () => {
  const { ann, bob } = runningTable();
  const cid = login("cid");
  cid.send("P|ann|-");
  expect(ann.heard()).toEqual(["S|cid <Watch Table>|", "$|u|1|"]);
  ann.send("$|k|1");
  bob.send("$|l|2");
  expect(cid.heard()).toEqual([]);
  const snapshot = "12?".repeat(300);
  ann.send(`$|z|1|${snapshot}`, "$|k|3");
  expect(cid.heard()).toEqual([`$|v|${snapshot}|`, "$|f|2|", "$|f|3|"]);
  expect(cid.ask("*|F")).toEqual([]);
  expect(ann.heard("S")).toEqual(["S|cid <Logout>|"]);
});

test("When the host leaves, a player who knows the table takes it over and shows it to the watchers", () => {
  const { ann, bob } = runningTable();
  deal(ann);
  const [cid, dan, lobby] = [login("cid"), login("dan"), visitor("eve")];
  cid.send("P|ann|-");
  dan.send("O|ann|-|0|0");
  ann.send("$|z|1|1?", "$|s|2|1");
  for (const client of [bob, cid, dan, lobby]) client.heard();
  ann.send("*|F");
  expect(bob.heard()).toEqual([
    "$|g|ann|",
    "$|k|2|",
    "$|k|3|",
    "$|k|4|",
    "$|o|5|",
    "$|o|6|",
    "$|o|7|",
    "$|l|1|",
    "$|u|1|",
    "$|p|dan|4|1500|",
    "*|H|1|",
    "*|H|3|",
  ]);
  expect([cid.heard(), dan.heard()]).toEqual([["$|g|ann|"], ["$|g|ann|"]]);
  expect(lobby.heard()).toEqual([
    "E|ann|",
    `*|G|General Room|0|0|NONE|${GAME}|`,
    `C|bob|${GAME}|1/4|Play|1500|1|0|General Room|Computer, Computer, Computer|-|`,
    `*|G|General Room|1|1|NONE|${GAME}|`,
  ]);
  // He gets back his own seat, not the first one that a computer has.
  ann.send("O|bob|-|0|0");
  expect(bob.heard()).toEqual(["$|p|ann|3|1500|"]);
  // While he waits for the next deal his line breaks once more.
  bob.send("$|s|3|1");
  ann.send("*|F");
  vi.setSystemTime(Date.now() + 5000);
  ann.send("O|bob|-|0|0");
  expect(bob.heard()).toEqual(["$|g|ann|", "$|p|ann|3|1500|"]);
});

test("Whoever lacks cards when the host leaves can't go on; the others hear it", () => {
  const [ann, bob, cid] = ["ann", "bob", "cid"].map(login);
  ann.send(`B|${GAME}|-|1|0|0`);
  for (const client of [bob, cid]) client.send("O|ann|-|0|0");
  ann.send("F", "C|2|bob", "C|3|cid", "G", "$|y");
  deal(ann);
  ann.send("$|b|1", "$|c|11");
  for (const client of [bob, cid]) client.heard();
  ann.session.closed();
  expect(bob.heard()).toEqual(["$|q|2|"]);
  expect(cid.heard().slice(0, 5)).toEqual(["$|g|ann|", "$|g|bob|", "$|k|2|", "$|k|3|", "$|k|4|"]);
  deal(cid, 0);
  cid.send("*|F");
  expect(server.lobby.tables()).toEqual([]);
});

test("A VIP player silences watchers and has others leave; a player costs chips", () => {
  const { ann, bob } = runningTable();
  const cid = login("cid");
  cid.send("P|ann|-");
  cid.heard();
  ann.send("K|bob : (chatoff) cid");
  expect(cid.heard()).toEqual(["S|ann : (chatoff) cid|", "*|M|0|"]);
  bob.heard();
  cid.send("K|cid : hello");
  expect(bob.heard()).toEqual([]);
  expect(ann.ask("K|ann : (kick) bob")).toEqual([]);
  expect(bob.heard()).toHaveLength(1);
  expect(ann.ask("*|P|1|kick user: bob", "K|ann : (kick) bob")[1]).toBe("X|1500|ann|9900|9900|");
  expect(bob.heard()).toEqual(["S|ann : (kick) bob|", "*|I|"]);
  expect(bob.ask("O|ann|-|0|0", "P|ann|-")).toEqual(["O|", "O|"]);
  vi.setSystemTime(Date.now() + 1000);
  ann.send("K|ann : (kick) cid");
  expect(cid.heard().slice(-2)).toEqual(["*|I|", "*|M|1|"]);
});

/** A game for two whose host has nothing to show in the first seconds of a deal. */
const duel: GameDefinition = {
  name: "Duel",
  seats: 2,
  cards: 0,
  showsTable: ["b", "a"],
  snapshot: { ask: "i", answer: "j", after: 3000 },
  sitsAtOnce: true,
  tellsReady: "never",
  widths: {},
  rules: [
    ...notes(2),
    { from: "host", letter: "o", count: 2, to: "#", messages: [["j", 2]] },
    { from: "host", letter: "c", count: 1, to: 2, action: "sit", messages: [["a", 1]] },
  ],
};

test("With two seats the host names nobody; whoever joins later plays at once", () => {
  const [ann, bob, cid, dan] = ["ann", "bob", "cid", "dan"].map(login);
  const options = { password: "-", mayWatch: true, type: "-", room: "General Room", isInTournament: false };
  const table = new Table(ann.session, duel, options, () => {});
  expect(table.join(bob.session, "-", false)).toBe(true);
  expect(table.join(cid.session, "-", false)).toBe(false);
  ann.send("F", "Z|ann", "Z|bob", "$|y");
  expect(table.names).toEqual(["ann", "bob"]);

  vi.setSystemTime(Date.now() + 2000);
  table.watch(cid.session, "-");
  expect(ann.heard("$")).toEqual([]);
  vi.setSystemTime(Date.now() + 1000);
  table.showTable();
  expect(ann.heard()).toEqual(["$|i|1|"]);
  ann.send("$|o|1|now");
  bob.send("*|F");
  cid.heard();

  table.join(bob.session, "-", false);
  expect(ann.heard("$")).toEqual(["$|g|bob|", "$|p|bob|1500|"]);
  expect(bob.ask("J|1")).toEqual(["H|1|"]);
  ann.send("$|c|board");
  expect(bob.heard()).toEqual(["*|J|cid|", "$|a|board|"]);
  expect(cid.heard()).toEqual(["$|p|bob|1500|"]);
  // His line breaks once more.
  bob.send("*|F");
  vi.setSystemTime(Date.now() + 5000);
  expect(table.join(bob.session, "-", false)).toBe(true);
  ann.send("$|c|board");
  bob.heard();
  ann.send("*|F");
  expect(bob.heard("$")).toEqual(["$|g|ann|", "$|k|2|", "$|l|1|", "$|i|1|"]);

  // His answer to an asker who has gone would seat the next one.
  table.join(ann.session, "-", false);
  ann.send("*|F");
  table.join(dan.session, "-", false);
  bob.send("$|c|board");
  expect(bob.heard("$")).toEqual(["$|p|ann|1500|", "$|g|ann|", "$|g|ann|"]);
  vi.setSystemTime(Date.now() + 1000);
  table.askForWaiting();
  expect(bob.heard()).toEqual(["$|p|dan|1500|"]);
});

test("In Ludo a newcomer plays at once, as long as the host he has asked can show him the board", () => {
  const [ann, bob, cid, dan, eve] = ["ann", "bob", "cid", "dan", "eve"].map(login);
  ann.send("B|Ludo|-|1|0|0");
  bob.send("O|ann|-|0|0");
  ann.send("F", "C|2|bob", "G", "$|y", "$|b|4");
  cid.send("O|ann|-|0|0", "*|F");
  expect(dan.ask("O|ann|-|0|0")).toEqual([]);
  // The host has seated cid before it heard that he has gone and that dan wants the seat.
  expect(ann.ask("$|w|3|cid", "$|q|3|Computer4?ann?bob?")).toEqual(["$|g|cid|"]);
  bob.send("*|F");
  ann.send("$|w|3|dan", "$|q|3|Computer4?ann?bob?1?211?");
  expect(dan.heard()).toEqual(["$|s|1|dan|", "$|w|Computer4?ann?bob?1?211?|", "$|g|bob|"]);

  eve.send("O|ann|-|0|0");
  ann.send("$|w|2|eve", "*|F");
  expect(eve.heard()).toEqual(["$|s|1|eve|", "$|q|2|"]);
  expect(dan.heard().slice(0, 6)).toEqual([
    "$|s|4|eve|",
    "$|g|ann|",
    "$|g|eve|",
    "$|k|2|",
    "$|k|3|",
    "$|k|4|",
  ]);
});

test("Nonsense harms only its sender", () => {
  const { ann, bob } = runningTable();
  let state = 1;
  const random = (n: number) => (state = (Math.imul(state, 48271) >>> 0) % 2147483647) % n;
  const pieces = "$ * | || A B E F K O P V R k m w z * constructor -1 2 99 ann cid".split(" ");
  pieces.push("x".repeat(600), GAME, "General Room");
  const trolls = [login("cid"), login("dan")];
  for (let i = 0; i < 20_000; i++) {
    const message = Array.from({ length: random(8) }, () => pieces[random(pieces.length)]);
    trolls[random(2)].session.receive(message.join(random(9) ? "|" : ""));
  }
  for (const troll of trolls) troll.session.closed();
  expect(server.lobby.tables()).toHaveLength(1);
  ann.heard();
  bob.heard();
  ann.send("$|k|3");
  expect(bob.heard()).toEqual(["$|f|3|"]);

  // Without his move nobody could go on.
  expect(bob.ask("$|l|12")).toEqual(["*|I|"]);
  expect(ann.heard()).toEqual(["$|g|bob|"]);
});
