import { expect, test, vi } from "vitest";
import { Client, GAME, login, runningTable, visitor } from "./clients.fixture.ts";

test("The lobby shows its rooms, the user's own chips, the tournament and the tables", () => {
  runningTable();
  const cid = login("cid");
  expect(cid.ask(`E|${GAME}`, `V|${GAME}|General Room`)).toEqual([
    `*|E|General Room|NONE|NONE|GUEST|-|GUEST|GUEST|GUEST|GUEST|-|1|2|${GAME}|-|`,
    `*|E|Free Room|OPTION|NONE|GUEST|Play for free|NOVIP|NOVIP|NOVIP|NOVIP|-|0|0|${GAME}|-|`,
    `*|E|Vip Room|NONE|NONE|VIP|Only for vip Players|VIP|VIP|VIP|VIP|-|0|0|${GAME}|-|`,
    `*|E|Tournaments|REQUIRED|NONE|NOVIP|-|VIP|VIP|VIP|VIP|-|0|0|${GAME}|-|`,
    "X|1500|cid|10000|10000|",
    "L|0|",
    "*|F|Winter Cup|500|1|0|-|",
    "N|3|",
    "Y|5|",
    `C|ann|${GAME}|2/4|Play|1500|1|0|General Room|Computer, bob, Computer|-|`,
  ]);
  expect(cid.ask("U|ann", "U|nobody")).toEqual(["W|ann, Computer, bob, Computer|"]);
});

test("Rows follow what happens at a table, until the visitor goes to one himself", () => {
  const [ann, bob, cid] = [visitor("ann"), visitor("bob"), visitor("cid")];
  const elsewhere = visitor("dan", "Free Room");
  cid.heard();
  ann.send(`B|${GAME}|pass|1|0|0`);
  const row = (players: string, state: string, password: string) =>
    `ann|${GAME}|${players}|${state}|1500|1|${password}|General Room|Computer, Computer, Computer|-|`;
  const room = (tables: number) => `*|G|General Room|${tables}|${tables}|NONE|${GAME}|`;
  expect(cid.heard()).toEqual([`C|${row("1/4", "Wait", "1")}`, room(1)]);
  expect(elsewhere.heard()).toEqual([room(1)]);
  expect(bob.ask("O|ann|pass|0|0")).toEqual([]);
  ann.send("*|E|1", "*|F");
  expect(cid.heard()).toEqual([
    `D|${row("2/4", "Wait", "1")}`,
    room(1),
    `D|${row("2/4", "Wait", "0")}`,
    room(1),
    "E|ann|",
    room(0),
  ]);
  expect(bob.heard()).toEqual(["$|q|2|"]);
});

test("Tables refuse whom they can't take", () => {
  const ann = visitor("ann", "Vip Room");
  ann.send(`B|${GAME}|-|1|0|0`);
  const bob = visitor("bob");
  bob.send(`B|${GAME}|pass|0|0|0`);
  const guest = new Client();
  guest.send("N|497|English|h5c1|0|-");
  for (const question of ["O|ann|-|0|0", "P|ann|-", "O|bob|wrong|0|0", "P|bob|pass", "O|nobody|-|0|0"])
    expect(guest.ask(question), question).toEqual(["O|"]);
  expect(guest.ask(`V|${GAME}|Vip Room`, `B|${GAME}|-|1|0|0`).at(-1)).toBe("O|");
  expect(guest.ask("B|Monopoly|-|1|0|0")).toEqual(["O|"]);

  const others = ["cid", "dan", "eve"].map(login);
  for (const other of others) expect(other.ask("O|bob|pass|0|0")).toEqual([]);
  expect(guest.ask("O|bob|pass|0|0")).toEqual(["O|"]);
});

test("Of many who come at once the others hear together", () => {
  const cid = visitor("cid");
  for (const other of ["ann", "bob", "dan"]) login(other);
  vi.advanceTimersByTime(1000);
  expect(cid.heard("N")).toEqual(["N|4|"]);
});

test("Others hear only a few times a second of somebody who comes and goes", () => {
  const { ann } = runningTable();
  const [cid, dan] = [visitor("cid"), login("dan")];
  cid.heard();
  for (let i = 0; i < 100; i++) dan.send("P|ann|-", "*|F", `B|${GAME}|-|1|0|0`, "*|F");
  expect(ann.heard("S")).toHaveLength(4);
  expect(cid.heard("C")).toHaveLength(2);
});
