import { expect, test, vi } from "vitest";
import { failStorage, items } from "../platform/storage.memory.ts";
import { onlineWindow, pass } from "../app/testWindow.ts";

const KEY = "Options_ignore_list_ann";

test("a stored list is read up to its last separator", async () => {
  const { win } = await onlineWindow();
  items.set(KEY, "ann;Bob;carl");
  await win.lists.LoadIgnoreList("ann");
  expect(["bob", "ANN", "carl", ""].map((user) => win.lists.ExistInIgnoreList(user))).toEqual([
    true,
    true,
    false,
    false,
  ]);
  items.set(KEY, Array.from({ length: 301 }, (_, i) => `user${i};`).join(""));
  await win.lists.LoadIgnoreList("ann");
  expect(win.m_main.ignore_list).toHaveLength(300);
});

test("the server's lists take the place of the stored ones", async () => {
  const { win, server } = await onlineWindow();
  await server.send("*|P|dan;|*|Q|bob;cid;|");
  expect([win.m_main.ignore_list, win.m_main.friends_list]).toEqual([["dan"], ["bob", "cid"]]);
  expect(win.lists.ExistInFriendsList("CID")).toBe(true);
  await win.lists.AddToIgnoreList("eve");
  expect(server.take()).toEqual(["*|M|+|eve|"]);
  expect([items.get(KEY), win.m_main.ignore_list]).toEqual(["dan;eve;", ["dan", "eve"]]);
  await server.send("*|P|-|");
  expect(win.m_main.ignore_list).toEqual([]);
});

test("the ignored users stay so when the store can't be read for a moment", async () => {
  const { win } = await onlineWindow();
  vi.spyOn(console, "error").mockImplementation(() => {});
  await win.lists.AddToIgnoreList("bob");
  failStorage(new Error("busy"));
  const added = win.lists.AddToIgnoreList("cid");
  failStorage(undefined);
  await added;
  expect(win.m_main.ignore_list).toEqual(["bob"]);
});

test("a list is changed in its dialog, which learns who exists", async () => {
  const { win, server, boxes, answer } = await onlineWindow();
  const InsertUsername = vi.spyOn(win.pf, "InsertUsername");
  void win.lists.OnOnlinegameFriendslist();
  expect(win.pf).toMatchObject({ shown: true, list_type: "friends", reg_key: "friends_list_ann" });
  await server.send("*|R|1|bob|*|R|0|nobody|");
  expect(InsertUsername.mock.calls).toEqual([["bob"]]);
  expect(boxes()).toEqual(["This username not exist!"]);
  await answer(true);
  items.set("Options_friends_list_ann", "bob;");
  win.dialogs.closeAllDialogs();
  await pass();
  expect(win.m_main.friends_list).toEqual(["bob"]);
  await server.send("*|R|1|cid|");
  expect(InsertUsername).toHaveBeenCalledOnce();
});

test("guests keep no lists", async () => {
  const { win, boxes } = await onlineWindow("GUEST");
  void win.lists.OnOnlinegameIgnorelist();
  void win.lists.OnOnlinegameFriendslist();
  expect(boxes()).toHaveLength(2);
  expect(win.pf.shown).toBe(false);
});
