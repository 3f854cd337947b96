import { expect, test, vi } from "vitest";
import { onlineWindow, pass } from "./testWindow.ts";

const row = "C|bob|Ludo|1/4|Wait|1480|1|0|General Room|-|-|";

test.each([
  ["ab|c|", 5, "ab", "c|"],
  ["ab|c|", 0, "ab", "c|"],
  ["f|12|", 1, "f", "12|"],
  ["abcd|e|", 3, "abc", "d|e|"],
  ["ab", 5, "ab", ""],
  ["", 5, "", ""],
  ["a||b|", 5, "a", "b|"],
  ["a|||b|", 5, "a", "b|"],
  ["a||||b|", 5, "a", "|b|"],
  ["a|||b|", 1, "a", "|b|"],
])("of %j a field of at most %i characters is %j", async (text, width, field, rest) => {
  const { win } = await onlineWindow();
  win.m_pClientSocket.m_strRecv = text;
  expect(win.wire.ReceiveString(width)).toBe(field);
  expect(win.m_pClientSocket.m_strRecv).toBe(rest);
});

test("a message waits until all its fields have arrived, and what follows it waits too", async () => {
  const { win, server } = await onlineWindow();
  const AddRow = vi.spyOn(win.m_dbo, "AddRow");
  const SetInfo = vi.spyOn(win.m_dbo, "SetInfo");
  for (const part of ["C|", "bob|Ludo|1/4|Wait|1480|", "1|0|General Room|-|"]) await server.send(part);
  expect(AddRow).not.toHaveBeenCalled();
  await server.send("-|N|7|N|8");
  expect(AddRow).not.toHaveBeenCalled();
  await server.send("1|");
  expect(AddRow).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ owner: "bob", game: "Ludo", others: "-", type: "-" }),
  );
  expect(SetInfo.mock.calls).toEqual([["7"], ["81"]]);
});

test("a message goes on while an earlier one waits for the user", async () => {
  const { win, server, boxes } = await onlineWindow();
  const SetInfo = vi.spyOn(win.m_dbo, "SetInfo");
  await server.send("T|Hello|N|7|");
  expect(boxes()).toEqual(["Hello"]);
  expect(SetInfo).toHaveBeenCalledWith("7");
});

test("what the client does not understand it reports when the server asks for it", async () => {
  const { server } = await onlineWindow();
  await server.send("BOO|$|k|*|X|");
  expect(server.take()).toEqual([]);
  await server.send("R|client_log_min_ver=498;|BOO|R|client_log_min_ver=497;|BOO|*|X|");
  const unknown = "Y|Izpusnato e saobshtenie!View : ";
  expect(server.take()).toEqual([`${unknown}BOO|`, `${unknown}*|`]);
});

test("a chat line is no command, however long it is", async () => {
  const { win, server, boxes } = await onlineWindow();
  const AddMessage = vi.spyOn(win.m_chat_bar, "AddMessage");
  const line = `bob : ${"x".repeat(294)}`;
  await server.send(`S|${line}I|*|A|${line}I|`);
  expect(AddMessage.mock.calls).toEqual([[line], [line]]);
  expect(boxes()).toEqual([]);
});

test("after any text whole messages are read again", async () => {
  const { win, server } = await onlineWindow();
  const errors = vi.spyOn(console, "error");
  const SetInfo = vi.spyOn(win.m_dbo, "SetInfo");
  const heads = "ABCDEFGHIJKLMNOPQRSTUVWXYZ***$$0123".split("");
  const fields = [...heads, "", "", "-1", "NaN", "constructor", "x".repeat(600)];
  let seed = 1;
  const random = (most: number) => (seed = (seed * 48_271) % 2_147_483_647) % most;
  for (let round = 0; round < 500; round++) {
    const text = Array.from({ length: random(60) }, () => fields[random(fields.length)]).join("|");
    await server.send(text);
    // The longest message has sixteen fields.
    await server.send(`${"|N|1".repeat(8)}|`);
    // Whatever opens a box holds up the reader until the next tick; a text can also end the session.
    await pass(1000);
    if (!win.m_pClientSocket.connected) win.connection.initConnection();
    win.dialogs.closeAllDialogs();
    await pass();
    await server.send(`N|${round}|`);
    expect(SetInfo, `after ${text}`).toHaveBeenLastCalledWith(String(round));
  }
  expect(errors).not.toHaveBeenCalled();
});

test.each(["C|cid|Ludo|I", "I"])(
  "a new connection does not go on with the unfinished %j",
  async (unfinished) => {
    const { win, server, boxes } = await onlineWindow();
    const AddRow = vi.spyOn(win.m_dbo, "AddRow");
    const SetInfo = vi.spyOn(win.m_dbo, "SetInfo");
    server.sockets[0].message(`N|7|${row}${unfinished}`);
    win.timers.send_ping = true;
    win.connection.initConnection();
    server.sockets[0].message("N|8|");
    await pass();
    server.sockets[0].close();
    await server.send("N|9|");
    expect(AddRow).toHaveBeenCalledOnce();
    expect(SetInfo.mock.calls).toEqual([["7"], ["9"]]);
    expect(win.m_pClientSocket.connected).toBe(true);
    expect(win.timers.send_ping).toBe(false);
    expect(boxes()).toEqual([]);
  },
);
