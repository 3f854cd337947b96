import { expect, test, vi } from "vitest";
import { Client, GAME, log, login, runningTable, server, visitor } from "./clients.fixture.ts";

test("A login brings name, details, prices and lists before it is accepted", () => {
  const ann = new Client();
  expect(ann.ask("A|ANN|ann1|497|English|h5call1|0|-")).toEqual([
    "P|ann|",
    expect.stringMatching(
      /^\*\|D\|ann\|-\|Bulgaria\|-\|English\|0\|0\|-\|497\|-\|1500\|h5c\|VIP\|\d+\|10000\|10000\|$/,
    ),
    "R|client_log_min_ver=1;kick_price=100;vip_price=5000;delete_statistic_price=2000;|",
    "*|P|-|",
    "*|Q|-|",
    "A|",
  ]);
  const heads = new Client().ask("N|497|German|an1|0|-").map((text) => text.slice(0, 8));
  expect(heads).toEqual(["P|guest1", "*|D|gues", "R|client", "A|"]);
});

const registration = (name: string, password = "secret") =>
  `I|-|-|dan@x.org|${name}|${password}|h5c1|497|English|Auto|1|h5c|-|`;

test.each([
  ["a wrong password", "A|ann|ann2|497|English|h5c1|0|-", "B|"],
  ["an unknown user", "A|nobody|ann1|497|English|h5c1|0|-", "B|"],
  ["an old client", "A|ann|ann1|496|English|h5c1|0|-", "*|L|"],
  ["an old client of a guest", "N|496|English|h5c1|0|-", "*|L|"],
  ["a provider's user without identity", `*|S${"|-".repeat(7)}|497|English${"|-".repeat(8)}`, "B|"],
  ["a name that is taken", registration("ANN"), "M|1|"],
  ["a computer's name", registration("Computer2"), "M|2|"],
  ["a password that nobody could type", registration("fay", "a b c"), "M|2|"],
])("Refused: %s", (_, message, answer) => {
  expect(new Client().ask(message)).toEqual([answer]);
});

test("Whoever registers can log in and change his password; deleting his account ends it", () => {
  const fay = new Client();
  const enter = (password: string) => fay.ask(`A|fay|${password}|497|English|h5c1|0|-`).at(-1);
  expect(fay.ask(registration("fay"))).toEqual(["M|0|"]);
  expect(enter("secret")).toBe("A|");
  fay.send("S|wrong|newone|newone", "S|secret|newone|newone", "D");
  expect([enter("secret"), enter("newone")]).toEqual(["B|", "A|"]);
  fay.send("S|newone|removed_acct?|removed_acct?", "D");
  expect(enter("newone")).toBe("B|");
});

test("After ten wrong passwords the line ends, and is heard no more", () => {
  const client = login("bob");
  for (let i = 0; i < 5; i++) client.send("A|ann|wrong|497|English|h5c1|0|-", "S|wrong|newone|newone");
  expect(client.heard()).toEqual(Array(5).fill("B|"));
  expect(client.isClosed).toBe(true);
  expect(client.ask("A|ann|ann1|497|English|h5c1|0|-")).toEqual([]);
});

test("A provider's user finds his account again", () => {
  const message = `*|S|maria@x.org|Maria|Petrova|https://x.org/m.png|uid7|Maria Petrova|-|497|English|ip1${"|-".repeat(7)}`;
  const [name, details] = new Client().ask(message);
  expect(name).toBe("P|maria1|");
  expect(details).toContain("|Maria Petrova|");
  expect(new Client().ask(message)[0]).toBe(name);
});

test("A second login sends the first one away, which is heard no more", () => {
  const first = login("ann");
  const second = login("ann");
  expect(first.heard()).toEqual(["I|"]);
  expect(first.isClosed).toBe(true);
  expect(first.ask("A|ann|ann1|497|English|h5c1|0|-")).toEqual([]);
  expect(second.ask("J|12")).toEqual(["H|12|"]);
});

test("Friends are found however their names are written, and kept", () => {
  const ann = login("ann");
  expect(ann.ask("*|N|+|BOB", "*|N|+|nobody", "*|N|+|cid", "*|N|-|CID")).toEqual([
    "*|R|1|bob|",
    "*|R|0|nobody|",
    "*|R|1|cid|",
  ]);
  expect(new Client().ask("A|ann|ann1|497|English|h5c1|0|-")).toContain("*|Q|bob;|");
});

test("Chips buy VIP time; when it ends, so do its rights and the stay in the VIP room", () => {
  const bob = visitor("bob");
  const [details, rating, time] = bob.ask("*|R|bob");
  expect(details).toContain("|VIP|43200|5000|5000|");
  expect([rating, time]).toEqual(["X|1500|bob|5000|5000|", "L|43200|"]);
  expect(bob.ask("*|Q|Ludo", "*|R|bob")).toHaveLength(2);

  bob.send(`V|${GAME}|Vip Room`, `B|${GAME}|-|1|0|0`);
  vi.setSystemTime(Date.now() + 31 * 86_400_000);
  bob.heard();
  vi.advanceTimersByTime(1000);
  expect(bob.heard().map((text) => text.slice(0, 5))).toEqual(["*|D|b", "L|0|", "J|"]);
});

test("After ten matches of a tournament a user can only begin anew, for chips", () => {
  const { ann, bob } = runningTable();
  ann.send("*|F");
  bob.send("*|F", `E|${GAME}`, `V|${GAME}|Tournaments`, `B|${GAME}|-|1|1|0`, "F", "$|y");
  for (let match = 0; match < 10; match++) bob.send("$|n|1|151 : 90");
  bob.send("*|F");
  const lobby = bob.ask(`E|${GAME}`);
  expect(lobby).toContain("*|F|Winter Cup|500|1|1|1|");
  expect(lobby.filter((text) => text.startsWith("*|E")).map((text) => text.split("|")[3])).toEqual([
    "NONE",
    "FINISHED",
    "NONE",
    "FINISHED",
  ]);
  expect(bob.ask(`*|O|${GAME}|1`).slice(1)).toEqual([
    "X|1600|bob|9500|9500|",
    "*|F|Winter Cup|500|1|0|-|",
    `*|G|General Room|0|0|NONE|${GAME}|`,
    `*|G|Free Room|0|0|OPTION|${GAME}|`,
    `*|G|Vip Room|0|0|NONE|${GAME}|`,
    `*|G|Tournaments|0|0|REQUIRED|${GAME}|`,
  ]);
});

test("No password gets into the log", () => {
  new Client().send("A|ann|ann1|497", "S|ann1|ann2|ann2", "ann1", registration("fay", "ann1|"));
  expect(log).toHaveLength(4);
  expect(log.join()).not.toMatch(/ann\d/);
  expect(server.accounts.registered).toBe(5);
});
