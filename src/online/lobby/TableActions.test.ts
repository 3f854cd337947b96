import { expect, onTestFinished, test, vi } from "vitest";
import { pass } from "../../app/testWindow.ts";
import { setDevice } from "../../platform/device.memory.ts";
import { items } from "../../platform/storage.memory.ts";
import { inLobby, tableText } from "./lobby.fixture.ts";

const LOG_IN = "To play in this room you must log in with your username.";
const VIPS_ONLY = "To play in this room you must be a VIP user.";

test.each([
  { level: "GUEST", access: "NOVIP", refusal: LOG_IN },
  { level: "GUEST", access: "VIP", refusal: VIPS_ONLY },
  { level: "NOVIP", access: "VIP", refusal: VIPS_ONLY },
  { level: "NOVIP", access: "NOVIP" },
  { level: "VIP", access: "VIP" },
])("a room for $access and a user who is $level", async ({ level, access, refusal }) => {
  const { win, lobby, server, boxes } = await inLobby({ level, rooms: [{ access }] });
  const codes: string[] = [];
  vi.spyOn(win.tables, "CloseDlgOnline").mockImplementation(async () => void codes.push(lobby.Game));
  await server.send(tableText("C"));
  lobby.OnClickList1(lobby.shownTables()[0]);
  for (const action of ["OnGameCreate", "OnConnectToGame", "OnGameWatch"] as const) {
    void lobby.actions[action]();
    await pass();
  }
  expect(codes).toEqual(refusal ? [] : ["B4", "CB4", "WB4"]);
  // The second and the third refusal find the first one open.
  expect(boxes()).toEqual(refusal ? [refusal] : []);
});

test("who joins or watches sends a password only where there is one", async () => {
  const { lobby, server } = await inLobby();
  const { actions } = lobby;
  await server.send(
    tableText("C", { password: "1", watch: "0" }) +
      tableText("C", { owner: "dan", players: "4/4" }) +
      tableText("C", { owner: "eve" }),
  );
  const [bob, dan, eve] = lobby.shownTables();
  const may = () => [actions.CheckJoinButton(), actions.CheckWatchButton()];
  expect(may()).toEqual([false, false]);
  lobby.OnClickList1(bob);
  expect(may()).toEqual([false, false]);
  await actions.OnChangeTablePassword("abc");
  expect(may()).toEqual([true, false]);
  lobby.OnClickList1(dan);
  expect(may()).toEqual([false, true]);

  lobby.OnClickList1(eve);
  void actions.OnConnectToGame();
  await pass();
  expect(server.take().at(-1)).toBe("O|eve|-|0|0|");
  expect(lobby.shown).toBe(false);
});

test("a double tap joins the table that it hits", async () => {
  const { lobby, server } = await inLobby();
  await server.send(tableText("C", { players: "4/4" }) + tableText("C", { owner: "dan" }));
  const [full, dan] = lobby.shownTables();
  const OnConnectToGame = vi.spyOn(lobby.actions, "OnConnectToGame").mockResolvedValue();
  for (const row of [full, full, dan, full, dan]) lobby.tapTable(row);
  await pass(500);
  lobby.tapTable(dan);
  expect(OnConnectToGame).not.toHaveBeenCalled();
  lobby.tapTable(dan);
  expect([OnConnectToGame.mock.calls.length, lobby.Select[0]]).toEqual([1, "dan"]);
});

test("an awaited table is joined as soon as it is listed, with the password typed before", async () => {
  const { win, lobby, server } = await inLobby();
  win.dialogs.closeAllDialogs();
  Object.assign(lobby, { auto_connect: "bob", m_table_password: "abc" });
  void lobby.DoModal();
  await pass();
  await server.send(
    tableText("C", { owner: "dan" }) + tableText("C", { password: "1" }) + tableText("C", { owner: "eve" }),
  );
  expect(server.take().at(-1)).toBe("O|bob|abc|0|0|");
  expect([lobby.auto_connect, lobby.shown, lobby.shownTables().length]).toEqual(["", false, 1]);
});

test("a wrong character or a refused right empties the password", async () => {
  const { lobby, boxes, answer } = await inLobby({
    level: "NOVIP",
    rooms: [{ password: "VIP", watch: "VIP" }],
  });
  for (const [text, reason] of [
    ["ab*", /^Unacceptable characters in the password\. The password can be/],
    ["ab", /^You must be a VIP user to set a password/],
  ] as const) {
    void lobby.actions.OnChangeTablePassword(text);
    await pass();
    expect(boxes()).toEqual([expect.stringMatching(reason)]);
    await answer(true);
    expect(lobby.m_table_password).toBe("");
  }
  void lobby.actions.OnCloseEye();
  await pass();
  expect(boxes()).toEqual([expect.stringMatching(/^To disable or enable watching/)]);
  await answer(true);
  expect(lobby.m_eye).toBe(1);
});

test("a Blato table has the length that was chosen for it", async () => {
  const game = "Sergeant Major (3-5-8)";
  const { lobby, server, win } = await inLobby({ game });
  // Its code would come in a time that no test has in its hand.
  await win.load("Blato");
  expect(lobby.m_game_type).toBe("15");
  await lobby.OnSelendcancelComboPlayers("9");
  expect(items.get("Options_blato_type")).toBe("9");
  void lobby.actions.OnGameCreate();
  await pass();
  expect(server.take()).toContain(`B|${game}|-|1|9|0|0|`);

  await lobby.DoModal();
  await pass();
  expect(lobby.m_game_type).toBe("9");
  await server.send(tableText("C", { game, type: "21" }));
  lobby.OnClickList1(lobby.shownTables()[0]);
  void lobby.actions.OnConnectToGame();
  await pass();
  expect(lobby.GameType).toBe(21);
});

test.each([
  ["android", /not available for android at this moment/],
  ["ios", undefined],
] as const)("a game that %s can't play is found elsewhere", async (platformName, question) => {
  const { win, lobby, server, boxes, answer } = await inLobby({ game: "Monopoly" });
  setDevice({ platformName });
  onTestFinished(() => setDevice({ platformName: "web" }));
  void lobby.actions.OnGameCreate();
  await pass();
  expect(boxes()).toEqual(question ? [expect.stringMatching(question)] : []);
  await answer(true);
  expect([win.webPages.shown, lobby.shown, server.take()]).toEqual([question !== undefined, true, []]);
});
