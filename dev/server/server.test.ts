import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { GameServer } from "./GameServer.ts";
import type { Session } from "./Session.ts";

const GAME = "Belote 4 Players";
let server: GameServer;

beforeEach(() => {
  vi.useFakeTimers();
  server = new GameServer({ users: { ann: "ann1", bob: "bob1", cid: "cid1" } });
});
afterEach(() => {
  server.stop();
  vi.useRealTimers();
});

/** A client that keeps what it hears. */
class Client {
  readonly session: Session;
  #heard: string[] = [];
  isClosed = false;

  constructor() {
    this.session = server.connect({
      send: (text) => this.#heard.push(text),
      close: () => (this.isClosed = true),
    });
  }

  send(...messages: string[]): void {
    for (const message of messages) this.session.receive(`${message}|`);
  }

  /** What has come since the last question. */
  heard(begin = ""): string[] {
    const heard = this.#heard.filter((text) => text.startsWith(begin));
    this.#heard = [];
    return heard;
  }
}

function login(name: string): Client {
  const client = new Client();
  client.send(`A|${name}|${name}1|497|English|h5call1|0|-`);
  return client;
}

test("A login brings name, details, prices and lists before it is accepted", () => {
  const heads = login("ann")
    .heard()
    .map((text) => text.slice(0, 4));
  expect(heads).toEqual(["P|an", "*|D|", "R|cl", "*|P|", "*|Q|", "A|"]);

  const guest = new Client();
  guest.send("N|497|German|an1|0|-");
  const [name, details, ...rest] = guest.heard();
  expect(name).toMatch(/^P\|guest\d+\|$/);
  expect(details).toContain("|German|");
  expect(details).toContain("|an|GUEST|0|");
  expect(rest.at(-1)).toBe("A|");
});

test("Wrong passwords, old versions and taken names are refused", () => {
  const client = new Client();
  client.send("A|ann|wrong|497|English|h5c1|0|-");
  expect(client.heard()).toEqual(["B|"]);
  client.send("A|ann|ann1|300|English|h5c1|0|-");
  expect(client.heard()).toEqual(["*|L|"]);
  const register = (name: string) =>
    client.send(`I|Dan|-|dan@x.org|${name}|secret|h5c1|497|English|Auto|1|h5c|-|`);
  for (const name of ["Ann", "dan", "Computer2"]) register(name);
  expect(client.heard()).toEqual(["M|1|", "M|0|", "M|2|"]);
});

test("A second login sends the first one away", () => {
  const first = login("ann");
  first.heard();
  login("ann");
  expect(first.heard()).toEqual(["I|"]);
  expect(first.isClosed).toBe(true);
});

/** Ann hosts a running table with bob at her seat 3. */
function runningTable(): { ann: Client; bob: Client } {
  const [ann, bob] = [login("ann"), login("bob")];
  ann.send(`E|${GAME}`, `V|${GAME}|General Room`, `B|${GAME}|-|1|0|0`);
  bob.send(`E|${GAME}`, `V|${GAME}|General Room`);
  expect(bob.heard("C|")).toEqual([
    `C|ann|${GAME}|1/4|Wait|1500|1|0|General Room|Computer, Computer, Computer|-|`,
  ]);
  ann.heard();
  bob.send("O|ann|-|0|0");
  expect(ann.heard()).toEqual(["F|bob|"]);
  ann.send("F", "C|3|bob", "Z|ann", "*|B|ann", "G", "$|y");
  ann.heard();
  bob.heard();
  return { ann, bob };
}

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

const deal = (host: Client, letter: string, start: string) => {
  host.send(`$|${start}|4`);
  for (let card = 0; card < 32; card++) host.send(`$|${letter}|31`);
};

test("When the host leaves, a player who knows the table takes it over", () => {
  const { ann, bob } = runningTable();
  deal(ann, "f", "e");
  const lobby = login("cid");
  lobby.send(`E|${GAME}`, `V|${GAME}|General Room`);
  lobby.heard();
  bob.heard();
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
    "*|H|1|",
    "*|H|3|",
  ]);
  expect(lobby.heard().filter((text) => /^[CE]\|/.test(text))).toEqual([
    "E|ann|",
    `C|bob|${GAME}|1/4|Play|1500|1|0|General Room|Computer, Computer, Computer|-|`,
  ]);
});

test("In the middle of the deal nobody can take over: the table ends", () => {
  const { ann, bob } = runningTable();
  ann.send("$|e|4", "$|f|31", "*|F");
  expect(bob.heard().at(-1)).toBe("$|q|2|");
  expect(server.findTable("ann")).toBeUndefined();
});

test("Somebody joins a running table, and sits down after the deal", () => {
  const { ann, bob } = runningTable();
  const cid = login("cid");
  cid.heard();
  cid.send("O|ann|-|0|0");
  expect(ann.heard()).toEqual(["$|p|cid|2|1500|"]);
  ann.send("$|s|2|1", "$|t|2|bob|Computer4|ann", "$|u|2|16|0", "$|v|2", "$|w|2|cid");
  expect(cid.heard("$")).toEqual([
    "$|q|1|",
    "$|a|bob|",
    "$|a|Computer4|",
    "$|a|ann|",
    "$|r|16|0|",
    "$|s|1|cid|",
  ]);
  expect(bob.heard("$")).toEqual(["$|s|4|cid|"]);
});

test("An asker who has gone is no longer seated", () => {
  const { ann } = runningTable();
  const cid = login("cid");
  cid.send("O|ann|-|0|0", "*|F");
  ann.heard();
  ann.send("$|s|2|1");
  expect(ann.heard()).toEqual(["$|g|cid|"]);
});

test("A watcher first gets the snapshot, then what came meanwhile from others than the host", () => {
  const { ann, bob } = runningTable();
  const cid = login("cid");
  cid.heard();
  cid.send("P|ann|-");
  expect(ann.heard()).toEqual(["S|cid <Watch Table>|", "$|u|1|"]);
  ann.send("$|k|1");
  bob.send("$|l|2");
  expect(cid.heard()).toEqual([]);
  ann.send(`$|z|1|${"a?".repeat(400)}`);
  expect(cid.heard().map((text) => text.slice(0, 6))).toEqual(["$|v|a?", "$|f|2|"]);
});

test("Nonsense harms only its sender", () => {
  const { ann, bob } = runningTable();
  let state = 1;
  const random = (n: number) => (state = (Math.imul(state, 48271) >>> 0) % 2147483647) % n;
  const pieces = [
    "$",
    "*",
    "|",
    "||",
    "A",
    "B",
    "k",
    "m",
    "w",
    "constructor",
    "-1",
    "99",
    "x".repeat(400),
    "ann",
  ];
  const troll = login("cid");
  troll.send("O|ann|-|0|0");
  for (let i = 0; i < 5000; i++)
    troll.session.receive(
      Array.from({ length: random(8) }, () => pieces[random(pieces.length)]).join(random(2) ? "|" : ""),
    );
  ann.heard();
  bob.heard();
  ann.send("$|k|3");
  expect(bob.heard("$|f")).toEqual(["$|f|3|"]);
  bob.send("$|nonsense|1");
  expect(bob.heard()).toEqual(["*|I|"]);
  expect(ann.heard("$")).toEqual(["$|g|bob|"]);
});
