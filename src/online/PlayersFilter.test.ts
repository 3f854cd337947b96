import { expect, test } from "vitest";
import { onlineWindow, pass } from "../app/testWindow.ts";
import { items } from "../platform/storage.memory.ts";

const FRIENDS = "Options_friends_list_ann";

/** "ann" has opened one of her lists. */
async function openList(stored: string, list: "friends" | "ignore" = "friends") {
  const test = await onlineWindow();
  const { win } = test;
  const dialog = win.pf;
  items.set(list === "friends" ? FRIENDS : "Options_ignore_list_ann", stored);
  void (list === "friends" ? win.lists.OnOnlinegameFriendslist() : win.lists.OnOnlinegameIgnorelist());
  await pass();
  return {
    ...test,
    dialog,
    add: async (user: string) => {
      dialog.ChangeUsernameInput(user);
      void dialog.OnAdd();
      await pass();
    },
  };
}

test("a user is added when the server knows him, and removed at once", async () => {
  const { win, server, dialog, add } = await openList("bob;Bob;cid");
  expect(dialog.tableData).toEqual(["bob", "Bob"]);
  await add("dan");
  expect([server.take(), dialog.m_newusername, dialog.tableData.length]).toEqual([["*|N|+|dan|"], "", 2]);
  await server.send("*|R|1|Dan|");
  expect(items.get(FRIENDS)).toBe("bob;Bob;Dan;");
  dialog.OnSelchangeList1("Bob");
  void dialog.OnDelete();
  await pass();
  expect([server.take(), items.get(FRIENDS), dialog.sel_username]).toEqual([["*|N|-|Bob|"], "Bob;Dan;", ""]);
  dialog.OnOK();
  await pass();
  expect(win.m_main.friends_list).toEqual(["Bob", "Dan"]);
});

const many = Array.from({ length: 300 }, (_, i) => `user${i};`).join("");

test.each([
  ["ann;", "ANN", "This user has already been added.", "ANN"],
  ["", "a|b", "This username not exist!", "a|b"],
  ["", "a;b", "This username not exist!", "a;b"],
  [many, "new", "You can add up to 300 users.", ""],
])("to %.9j can't be added %j", async (stored, user, reason, left) => {
  const { server, boxes, dialog, add } = await openList(stored, "ignore");
  await add(user);
  expect([boxes(), dialog.m_newusername, server.take()]).toEqual([[reason], left, []]);
});

test("answers to other questions don't change the open list", async () => {
  const { win, server, dialog, add } = await openList("");
  await add("bob");
  dialog.OnOK();
  await pass();
  void win.lists.OnOnlinegameIgnorelist();
  await pass();
  await server.send("*|R|1|bob|");
  expect([dialog.tableData, items.get(FRIENDS)]).toEqual([[], ""]);
});

test("what changes the stored list meanwhile is kept", async () => {
  const { win, server, dialog, add } = await openList("bob;", "ignore");
  await add("cid");
  await win.lists.AddToIgnoreList("dan");
  await server.send("*|R|1|cid|*|R|1|dan|");
  expect(dialog.tableData).toEqual(["bob", "dan", "cid"]);
  await server.send("*|P|eve;|");
  expect([dialog.tableData, items.get("Options_ignore_list_ann")]).toEqual([["eve"], "eve;"]);
});
