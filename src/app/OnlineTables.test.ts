import { expect, test, vi } from "vitest";
import type { Dlg432Players } from "../online/Dlg432Players.ts";
import type { GameId } from "../games/games.ts";
import { CPoint } from "../framework/geometry.ts";
import { onlineWindow, pass } from "./testWindow.ts";

/** "ann" in the lobby, who has chosen to create, join or watch a table. */
async function choose(
  code: string,
  game: GameId,
  options: object = {},
  atSeatDialog: (seating: Dlg432Players) => unknown = () => {},
) {
  const test = await onlineWindow();
  const { win, server } = test;
  const chosen = { Game: code, Select: ["bob"], p1_rating: 1500, auto_connect: "dan", m_tournament: false };
  Object.assign(win.m_dbo, chosen, options);
  const table = await win.load(game);
  vi.spyOn(win, "load").mockResolvedValue(table);
  const InitOP = vi.spyOn(table, "InitOP").mockResolvedValue();
  const sendOpening = vi.spyOn(table, "sendOpening").mockImplementation(() => {});
  atSeatDialog(win.m_d432);
  void win.tables.CloseDlgOnline();
  await pass();
  return { ...test, table, InitOP, sendOpening, sent: () => server.take() };
}

/** The host seats these people, by seat, and presses "Start". */
const start = (names: Readonly<Record<number, string>>) => (seating: Dlg432Players) =>
  vi.spyOn(seating, "DoModal").mockImplementation(async () => {
    seating.Name = ["", "", "Computer", "Computer", "Computer"].map((name, seat) => names[seat] ?? name);
    return true;
  });

test("the host opens a table, seats the people and begins", async () => {
  const options = { m_table_password: "abc" };
  const { win, table, InitOP, sendOpening, sent } = await choose(
    "B4",
    "Belot4",
    options,
    start({ 3: "cid" }),
  );
  const ratings = ["ann", "cid"].flatMap((name) => [`Z|${name}|`, `*|B|${name}|`]);
  expect(sent()).toEqual(["B|Belote 4 Players|abc|1|0|0|", "F|", "C|3|cid|", ...ratings, "G|"]);
  expect(win.m_d432).toMatchObject({ Players: 4, m_pl1: "ann" });
  expect(win.m_dbo).toMatchObject({ shown: false, auto_connect: "" });
  expect(win.tableSwitches.isLocked()).toBe(true);
  expect(table.Name.slice(0, 5)).toEqual(["", "ann", "Computer2", "cid", "Computer4"]);
  expect(table.POP.slice(0, 5)).toEqual([false, false, false, true, false]);
  expect(table.rating.slice(1, 5)).toEqual([1500, 33, -1, 33]);
  expect(table.details[2].version).toBe("497");
  expect(InitOP).toHaveBeenCalledExactlyOnceWith(true, undefined);
  expect(sendOpening).toHaveBeenCalledAfter(InitOP);
});

test("at a table for two the server knows who sits where", async () => {
  const options = { m_eye: 0, m_tournament: true };
  const { win, table, InitOP, sent } = await choose("Ba2", "Tabla", options, start({ 2: "bob" }));
  const ratings = ["ann", "bob"].flatMap((name) => [`Z|${name}|`, `*|B|${name}|`]);
  expect(sent()).toEqual(["B|Backgammon - Tapa|-|0|1|0|", "F|", ...ratings]);
  expect(win.m_main.enable_watch_game).toBe(false);
  expect(table.last_Name[2]).toBe("bob");
  expect(InitOP).toHaveBeenCalledExactlyOnceWith(true, 1);
});

test("the length of a match is part of the table", async () => {
  const { sent } = await choose("358", "Blato", { GameType: 9 });
  expect(sent()).toEqual(["B|Sergeant Major (3-5-8)|-|1|9|0|0|"]);
});

test("a host who gives up is in the lobby again", async () => {
  const { win, InitOP, sent } = await choose("Ludo", "NSSC");
  sent();
  win.dialogs.closeAllDialogs();
  await pass();
  expect(sent()[0]).toBe("*|F|");
  expect([win.game, win.m_dbo.shown]).toEqual(["", true]);
  expect(InitOP).not.toHaveBeenCalled();
});

test("a lost connection ends the wait for players", async () => {
  const { win, server, boxes } = await choose("Ludo", "NSSC");
  server.drop();
  await pass(1000);
  expect([boxes(), win.game]).toEqual([["No connection with server"], ""]);
});

test("a table that was left before it began stays silent", async () => {
  const { win, server, sent, InitOP } = await choose("CBr1", "Bridge");
  expect(sent().at(-1)).toBe("O|bob|-|0|0|");
  InitOP.mockImplementation(() => pass(1000).then(() => {}));
  void win.tables.CloseDlgOnline();
  await pass(100);
  sent();
  await server.send("*|I|");
  await pass(2000);
  expect(sent().filter((text) => text.startsWith("O|"))).toEqual([]);
});

test("who joins asks for a seat once his table is set up", async () => {
  const { win, table, InitOP, sent } = await choose("CBa31", "Tabla", { m_table_password: "abc" });
  expect(sent()).toEqual(["Z|ann|", "*|B|ann|", "Z|bob|", "*|B|bob|", "O|bob|abc|0|0|"]);
  expect(InitOP).toHaveBeenCalledExactlyOnceWith(false, 3);
  expect(table).toMatchObject({ KoiENaRed: -1, Name: expect.arrayContaining(["ann", "bob"]) });
  expect([win.m_main.watch, win.m_chat_bar.nick]).toEqual([false, "ann"]);
});

test("a watcher sits behind the owner", async () => {
  const { win, table, InitOP, sent } = await choose("WB4", "Belot4", { m_eye: 0 });
  expect(sent()).toEqual(["*|B|bob|", "P|bob|-|"]);
  expect(InitOP).toHaveBeenCalledExactlyOnceWith(false, undefined);
  expect(table).toMatchObject({ watch: true, Speed: [0, 100, 10, 10, 15] });
  expect(table.Name[1]).toBe("bob");
  expect([win.m_main.watch, win.m_main.enable_watch_game]).toEqual([true, true]);
});

test("a watcher who wants a computer's seat takes the table's password along", async () => {
  const { win, table } = await choose("WB4", "Belot4", { m_table_password: "abc" });
  table.Name[2] = "Computer2";
  table.NamePos[2] = new CPoint(100, 100);
  await table.OnRButtonDown(new CPoint(105, 105));
  await pass();
  expect(win.m_dbo).toMatchObject({ shown: true, auto_connect: "bob", m_table_password: "abc" });
});

test("whoever began to watch the last table while the user left it is not listed at the next one", async () => {
  const { server, win } = await choose("CB4", "Belot4");
  win.tables.GoToLobby();
  await server.send("S|eve <Watch Table>|");
  win.m_dbo.Game = "CB4";
  void win.tables.CloseDlgOnline();
  await server.send("*|J|cid|");
  expect(win.m_chat_bar.watchers).toEqual(["cid"]);
});

test("a code that nobody knows leaves the user in the lobby", async () => {
  const { win, sent } = await choose("CChess", "OKEY");
  expect([win.game, win.m_dbo.shown, sent()]).toEqual(["", true, []]);
});

test("a watcher can be invited while a computer's seat is not promised", async () => {
  const { win } = await onlineWindow();
  expect(win.tables.HaveFreePositionsToTable()).toBe(false);
  const seats = async (game: GameId, names: string[], promised?: number) => {
    const wait_opplayers = [1, 2, 3, 4].map((seat) => seat === promised);
    Object.assign(await win.open(game), {
      Players: 3,
      Name: ["", "ann", ...names],
      wait_opplayers: [false, ...wait_opplayers],
    });
    return win.tables.HaveFreePositionsToTable();
  };
  expect(await seats("OKEY", ["bob", "Computer3", "Computer4"])).toBe(true);
  expect(await seats("OKEY", ["bob", "Computer3", "Computer4"], 3)).toBe(false);
  expect(await seats("NSSC", ["bob", "Computer3", "Computer4"], 3)).toBe(true);
  expect(await seats("OKEY", ["bob", "", "Computer4"])).toBe(false);
  expect(win.players.FindUsernameInTable("bob")).toBe(true);
  expect(["ann", "Bob", "Computer4"].some((user) => win.players.FindUsernameInTable(user))).toBe(false);
});
