import { expect, onTestFinished, test, vi } from "vitest";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { onlineWindow, pass } from "../app/testWindow.ts";
import { setGame } from "../platform/manifest.memory.ts";
import { items } from "../platform/storage.memory.ts";
import { inLobby, roomText, tableText } from "./lobby/lobby.fixture.ts";

const listed = ({ m_list }: Awaited<ReturnType<typeof inLobby>>["lobby"]) =>
  [...m_list.all()].map(({ owner, players }) => `${owner} ${players}`);

test.each([
  { game: "Bridge Rubber", room: "General Room" },
  { language: "Bulgarian", game: "Belote 4 Players", room: "General Room" },
  { saved: true, game: "Ludo", room: "Vip Room" },
  { saved: true, height: 380, game: "Ludo", room: "General Room" },
  { saved: true, build: "Tabla", game: "Backgammon", room: "Vip Room" },
  // Where the table is that awaits the user.
  { auto_connect: "bob", height: 380, build: "Tabla", game: "Backgammon - Tapa", room: "Vip Room" },
] as const)("the lobby opens with $game in $room", async (choice) => {
  const { auto_connect, language, saved, ...rest } = { auto_connect: "", language: "English", ...choice };
  const { height = 512, build = "All", game, room } = rest;
  const { win, server } = await onlineWindow();
  const { WindowHeight } = CGlobalSettings;
  onTestFinished(() => {
    CGlobalSettings.WindowHeight = WindowHeight;
    setGame("All");
  });
  CGlobalSettings.WindowHeight = height;
  setGame(build);
  win.m_main.language = language;
  if (saved) items.set("Options_sel_online", "Ludo").set("Options_sel_type", "Vip Room");
  win.m_dbo.m_table_password = "abc";
  if (auto_connect) Object.assign(win.m_dbo, { auto_connect, sel_online: game, sel_type: room });
  void win.m_dbo.DoModal();
  await pass();
  expect(server.take()).toEqual([`E|${game}|`, `V|${game}|${room}|`]);
  expect(win.m_dbo.m_table_password).toBe(auto_connect && "abc");
});

test("the lists follow the server, and hold only what was chosen", async () => {
  const { lobby, server } = await inLobby();
  const others = [{ game: "Ludo" }, { room: "Vip Room" }].map((table) =>
    tableText("C", { owner: "eve", ...table }),
  );
  const first = [tableText("C"), tableText("C", { players: "4/4" }), tableText("C", { owner: "dan" })];
  await server.send([...first, ...others, tableText("D", { owner: "eve" })].join(""));
  expect(listed(lobby)).toEqual(["bob 2/4", "dan 2/4"]);
  await server.send(tableText("D", { players: "3/4" }) + "E|dan|E|nobody|");
  expect(listed(lobby)).toEqual(["bob 3/4"]);

  await server.send(roomText({ game: "Ludo", name: "Vip Room" }) + roomText({ access: "VIP" }));
  await server.send("*|G|General Room|7|9|OPTION|Belote 4 Players|*|G|Vip Room|7|9|OPTION|Belote 4 Players|");
  expect([...lobby.m_rooms.all()]).toMatchObject([{ access: "GUEST", tables: "7", players: "9" }]);
  expect(lobby.m_tournament).toBe(true);

  lobby.OnSelchangeFilterGame("Ludo");
  lobby.OnSelchangeFilterGame("Ludo");
  expect(server.take()).toEqual(["E|Ludo|", "V|Ludo|General Room|"]);
  expect([listed(lobby), [...lobby.m_rooms.all()]]).toEqual([[], []]);
});

test("the lists are drawn at once, also after the device's clock was set back", async () => {
  const { lobby, server } = await inLobby();
  await pass(200);
  const drawn = lobby.m_list.version();
  vi.setSystemTime(Date.now() - 3_600_000);
  await server.send(tableText("C", { owner: "eve" }));
  await pass(200);
  expect(lobby.m_list.version()).not.toBe(drawn);
});

test("the players of the selected table can be looked at", async () => {
  const { lobby, server } = await inLobby();
  const { card } = lobby;
  const details = (user: string) => server.send(`*|D|${user}|-|-|-|English|0|0|-|497|-|1480|an|VIP|0|5|5|`);
  await server.send(tableText("C") + tableText("C", { owner: "dan" }));
  const [bob] = lobby.shownTables();
  lobby.tapTable(bob);
  await server.send("W|bob, cid, Computer, Computer|");
  expect(server.take()).toEqual(["U|bob|", "*|B|bob|"]);
  await details("cid");
  expect(card.sel_player).toBe("");
  await details("bob");
  expect(card).toMatchObject({ sel_player: "bob", details: { rating: "1480" } });

  card.OnButtonNext();
  expect([card.sel_player, card.details]).toEqual(["bob", undefined]);
  await details("cid");
  expect(card.sel_player).toBe("cid");
  card.OnButtonNext();
  card.OnButtonPrev();
  card.OnButtonPrev();
  expect(server.take()).toEqual(["*|B|cid|", "*|B|cid|", "*|B|cid|", "*|B|bob|"]);

  await server.send(tableText("D", { players: "3/4" }));
  expect(server.take()).toEqual(["U|bob|"]);
  expect(lobby.Select.slice(0, 2)).toEqual(["bob", "3/4"]);
  // The answer about a table that is not selected any more comes too late.
  await server.send("E|bob|W|bob, cid|");
  expect([lobby.Select[0], lobby.m_game_description, card.sel_player]).toEqual(["", "", ""]);
  expect(server.take()).toEqual([]);
});

test("another room takes away what only its users may do", async () => {
  const { lobby, server } = await inLobby({
    level: "NOVIP",
    rooms: [{}, { name: "Vip Room", password: "VIP", watch: "VIP" }],
  });
  Object.assign(lobby, { m_table_password: "abc", m_eye: 0 });
  const [general, vip] = lobby.m_rooms.all();
  lobby.OnClickRooms(general);
  expect([server.take(), lobby.m_table_password]).toEqual([[], "abc"]);
  lobby.OnClickRooms(vip);
  expect(server.take()).toEqual(["V|Belote 4 Players|Vip Room|"]);
  expect(lobby).toMatchObject({ m_table_password: "", m_eye: 1, user_enable_watch: "VIP" });
  expect(items.get("Options_sel_type")).toBe("Vip Room");
});

test("whoever chooses another table, room or game is not taken to the one that he has awaited", async () => {
  const { lobby, server } = await inLobby({ rooms: [{}, { name: "Vip Room" }] });
  await server.send(tableText("C", { owner: "dan" }));
  const [dan] = lobby.shownTables();
  const [, vipRoom] = lobby.m_rooms.all();
  for (const choose of [
    () => lobby.tapTable(dan),
    () => lobby.OnClickRooms(vipRoom),
    () => lobby.OnSelchangeFilterGame("Ludo"),
  ]) {
    lobby.auto_connect = "bob";
    choose();
    expect(lobby.auto_connect).toBe("");
  }
});

test("a search and the friends filter hide tables, but keep the selection", async () => {
  const { win, lobby, server } = await inLobby();
  await server.send(["bob", "dan", "Eve"].map((owner) => tableText("C", { owner })).join(""));
  lobby.OnClickList1(lobby.shownTables()[0]);
  const owners = () => lobby.shownTables().map(({ owner }) => owner);
  lobby.changeSearch("EV");
  expect([owners(), lobby.Select[0]]).toEqual([["Eve"], "bob"]);
  lobby.changeSearch("cid");
  expect(owners()).toEqual(["bob", "dan", "Eve"]);
  win.m_main.friends_list = ["eve", "dan"];
  lobby.OnFriends();
  expect(owners()).toEqual(["dan", "Eve"]);
  // Without friends there is no switch to get the tables back.
  win.m_main.friends_list = [];
  expect(owners()).toHaveLength(3);
});
