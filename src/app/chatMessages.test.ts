import { expect, test, vi } from "vitest";
import { onlineWindow } from "./testWindow.ts";

/** "ann" at a table for four, with "bob" at seat 3. */
async function atTable() {
  const test = await onlineWindow();
  const { win } = test;
  const table = await win.open("OKEY");
  Object.assign(table, { OP: true, Server: true, Players: 4, Name: ["", "ann", "Computer2", "bob", ""] });
  const chat = win.m_chat_bar;
  return {
    ...test,
    table,
    come: vi.spyOn(chat, "logInWatchUser"),
    go: vi.spyOn(chat, "logOutWatchUser"),
    mute: vi.spyOn(chat, "ChatOff"),
    lines: vi.spyOn(chat, "AddMessage"),
    sound: vi.spyOn(win.m_sndSound, "Play"),
  };
}

test("what a player says is shown in the chat and at his seat", async () => {
  const { server, table, lines, sound } = await atTable();
  await server.send("S|bob : hello (all) |");
  expect(lines).toHaveBeenCalledExactlyOnceWith("bob : hello (all) ");
  expect(sound).toHaveBeenCalledExactlyOnceWith(1112);
  expect(table.chat_message).toEqual(["", "", "", "hello (all) ", ...Array(7).fill("")]);

  const text = "y".repeat(94);
  await server.send(`S|bob : ${text}|`);
  expect(table.chat_message[3]).toBe(text);
  await server.send(`S|bob : ${text}z|`);
  expect(table.chat_message[3]).toBe(`${text}...`);

  await server.send("S|ann : me|");
  expect(table.chat_message[1]).toBe("");
  table.watch = true;
  await server.send("S|ann : me|");
  expect(table.chat_message[1]).toBe("me");
});

test("watchers come and go", async () => {
  const { server, come, go, lines } = await atTable();
  await server.send("S|dan <Watch Table>|S|dan <Logout>|S|eve <Login>|*|J|fay|");
  expect(come.mock.calls).toEqual([["dan"], ["fay"]]);
  expect(go.mock.calls).toEqual([["dan"], ["eve"]]);
  expect(lines).toHaveBeenCalledTimes(3);
  expect(server.take()).toEqual(["*|B|dan|", "*|B|fay|"]);
  await server.send("S|bob : dan <Logout>|S|bob : <Watch Table>|");
  expect([come, go].map((spy) => spy.mock.calls.length)).toEqual([2, 2]);
});

test("the host turns away a watcher whom he ignores", async () => {
  const { win, server, table, come, lines } = await atTable();
  win.m_main.ignore_list = ["Dan"];
  await server.send("S|dan <Watch Table>|");
  expect(server.take()).toEqual(["$|x|dan|"]);
  expect(lines.mock.calls).toEqual([["user dan is in the Ignore List!"]]);
  table.Server = false;
  await server.send("S|dan <Watch Table>|");
  expect(come).toHaveBeenCalledExactlyOnceWith("dan");
  // He is the host already while he waits for players.
  void win.m_d432.DoModal();
  server.take();
  await server.send("S|dan <Watch Table>|");
  expect(server.take()).toEqual(["$|x|dan|"]);
});

test("commands in a line mute watchers and make no noise", async () => {
  const { server, table, mute, lines, sound } = await atTable();
  await server.send("S|bob : (chatoff) dan|S|bob : (chaton) dan|S|bob : (kick) dan|");
  expect(mute.mock.calls).toEqual([
    ["dan", false, false],
    ["dan", true, false],
  ]);
  expect(lines).toHaveBeenCalledTimes(3);
  expect(sound).not.toHaveBeenCalled();
  expect(table.chat_message[3]).toBe("");
});

test("the server blocks the own chat and frees it", async () => {
  const { win, server } = await atTable();
  const EnableChat = vi.spyOn(win.m_chat_bar, "EnableChat");
  await server.send("*|M|0|*|M|1|*|M|2|");
  expect(EnableChat.mock.calls).toEqual([[false], [true]]);
});
