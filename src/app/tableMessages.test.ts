import { expect, test, vi } from "vitest";
import { onlineWindow, pass } from "./testWindow.ts";

/** "ann" at an online table. */
async function atTable() {
  const test = await onlineWindow();
  test.win.dialogs.closeAllDialogs();
  (await test.win.open("OKEY")).OP = true;
  return test;
}

test.each([
  ["K|", "This Game Has Started Without You. Please Select Another Game"],
  ["O|", "You can't connect to this game!"],
])("after %s the user reads why, and is in the lobby again", async (message, reason) => {
  const { win, server, boxes, answer } = await atTable();
  await server.send(message);
  expect(boxes()).toEqual([reason]);
  expect([win.game, win.m_dbo.shown]).toEqual(["", false]);
  await answer(true);
  expect(win.m_dbo.shown).toBe(true);
});

test("no lobby opens when the connection was lost meanwhile", async () => {
  const { win, server, boxes, answer } = await atTable();
  await server.send("O|");
  server.drop();
  await pass(1000);
  expect(boxes()).toHaveLength(2);
  await answer(true);
  expect(boxes()).toEqual([]);
  expect([win.m_dbo.shown, win.m_con.shown]).toEqual([false, true]);
});

test("who is kicked is in the lobby at once", async () => {
  const { win, server, boxes } = await atTable();
  void win.m_yesnochips.DoModal("Do you want to kick bob from the game?", "", 100);
  await server.send("*|I|");
  expect(boxes()).toEqual(["You have been kicked of this table!"]);
  expect([win.game, win.m_dbo.shown, win.m_yesnochips.shown]).toEqual(["", true, false]);
});

test("an accepted invitation leads to the host's table", async () => {
  const { win, server, boxes, answer } = await atTable();
  const DoModal = vi.spyOn(win.m_dbo, "DoModal");
  await server.send("*|K|$& bob|bob|*|K|cid|cid|");
  expect(boxes()).toEqual(["$& bob invites you. Do you want to enter into this game?"]);
  await answer(false);
  expect(win.game).toBe("OKEY");

  // Who has said "No" is left alone, at that table.
  await server.send("*|K|cid|cid|");
  expect(boxes()).toEqual([]);
  await win.open("OKEY");
  await server.send("*|K|cid|cid|");
  DoModal.mockResolvedValue();
  await answer(true);
  expect([DoModal.mock.calls.length, win.m_dbo.auto_connect]).toEqual([1, "cid"]);
  await server.send("*|K|dan|dan|");
  expect(boxes()).toEqual([]);
});

test("an invitation waits for whoever looks at another tab; one that he missed is no reason to hear of no others", async () => {
  const { win, server, boxes } = await atTable();
  win.setActive(false);
  await server.send("*|K|bob|bob|");
  expect(boxes()).toEqual([expect.stringMatching(/^bob invites you/)]);
  await pass(20_000);
  expect(boxes()).toEqual([]);
  win.setActive(true);
  await server.send("*|K|cid|cid|");
  expect(boxes()).toEqual([expect.stringMatching(/^cid invites you/)]);
});

test("an invitation ends with the table, and the next one is asked", async () => {
  const { win, server, boxes } = await atTable();
  await server.send("*|K|bob|bob|*|I|");
  expect(win.m_dbo.auto_connect).toBe("");
  await win.open("OKEY");
  await server.send("*|K|cid|cid|");
  expect(boxes().at(-1)).toMatch(/^cid invites you/);
});

test("who asks for a seat at a new table is seated, unless he is ignored", async () => {
  const { win, server } = await atTable();
  win.m_main.ignore_list = ["bob"];
  const ConnectPlayer = vi.spyOn(win.m_d432, "ConnectPlayer");
  void win.m_d432.DoModal();
  await server.send("F|BOB|F|cid|");
  expect(ConnectPlayer.mock.calls).toEqual([["cid"]]);
  expect(server.take()).toEqual(["$|x|BOB|"]);
});

test("a pause stops the clock for three minutes", async () => {
  const { win, server } = await atTable();
  await server.send("*|C|bob|");
  expect(win.current).toMatchObject({ online_timer: 180, pause_player: "bob" });
});
