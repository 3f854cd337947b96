import { expect, test } from "vitest";
import { onlineWindow } from "../app/testWindow.ts";

/** "ann" creates a table of that many seats. */
async function creating(Players: number) {
  const test = await onlineWindow();
  const dialog = test.win.m_d432;
  dialog.Players = Players;
  const started = dialog.DoModal();
  return { ...test, dialog, started, names: () => dialog.Name.slice(2, Players + 1) };
}

test("who comes first sits first; who comes too late can still be chosen", async () => {
  const { win, dialog, names, started } = await creating(4);
  for (const user of ["bob", "cid", "dan", "eve"]) dialog.ConnectPlayer(user);
  expect(names()).toEqual(["bob", "cid", "dan"]);
  dialog.OnSelchangePlayer(4, "bob");
  expect(names()).toEqual(["Computer", "cid", "bob"]);
  dialog.DisconnectPlayer("cid");
  expect([names(), dialog.choices]).toEqual([
    ["Computer", "Computer", "bob"],
    ["Computer", "bob", "dan", "eve"],
  ]);
  // His name was still in the list that was open.
  dialog.OnSelchangePlayer(2, "cid");
  dialog.OnSelchangePlayer(3, "eve");
  expect(names()).toEqual(["Computer", "eve", "bob"]);
  dialog.OnStart();
  expect(await started).toBe(true);

  // What was chosen last time counts no more.
  const again = dialog.DoModal();
  expect([names(), dialog.choices]).toEqual([["Computer", "Computer", "Computer"], ["Computer"]]);
  win.dialogs.closeAllDialogs();
  expect(await again).toBe(false);
});

test("a table for three has two free seats", async () => {
  const { dialog, names } = await creating(3);
  for (const user of ["bob", "cid", "dan"]) dialog.ConnectPlayer(user);
  expect([names(), dialog.Name[4]]).toEqual([["bob", "cid"], "Computer"]);
});

test("at a table for two only the one who sits there can leave the seat", async () => {
  const { dialog, names } = await creating(2);
  dialog.ConnectPlayer("bob");
  dialog.ConnectPlayer("cid");
  expect([names(), dialog.choices]).toEqual([["cid"], ["cid"]]);
  dialog.DisconnectPlayer("bob");
  dialog.OnSelchangePlayer(2, "Computer");
  expect(names()).toEqual(["cid"]);
  dialog.DisconnectPlayer("cid");
  expect([names(), dialog.choices]).toEqual([["Computer"], ["Computer"]]);
});
