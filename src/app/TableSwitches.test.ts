import { expect, test } from "vitest";
import { onlineWindow, pass } from "./testWindow.ts";

const WATCH = "To disable or enable watching of your table in this room must";
const asGuest = `${WATCH} log in with your username.`;
const asNoVip = `${WATCH} be a VIP user.`;

test.each([
  ["GUEST", "GUEST", undefined],
  ["NOVIP", "GUEST", asGuest],
  ["NOVIP", "NOVIP", undefined],
  ["VIP", "GUEST", asNoVip],
  ["VIP", "NOVIP", asNoVip],
  ["VIP", "VIP", undefined],
])("in a room for %s a %s user gets %j", async (room, user, refusal) => {
  const { win, server, boxes } = await onlineWindow(user);
  win.m_dbo.user_enable_watch = room;
  win.m_main.enable_watch_game = true;
  void win.tableSwitches.enableDisableWatch();
  void win.tableSwitches.enableDisableWatch();
  await pass();
  // A second refusal shows no second box.
  expect(boxes()).toEqual(refusal ? [refusal] : []);
  expect(server.take()).toEqual(refusal ? [] : ["*|E|4|", "*|E|3|"]);
});

test("a table is opened and locked again with the password that it had", async () => {
  const { win, server, boxes, answer } = await onlineWindow();
  const { m_dbo, m_ntp, tableSwitches } = win;
  const press = async () => {
    void tableSwitches.addRemovePassword();
    await pass();
  };
  m_dbo.m_table_password = "abc";
  await press();
  expect(server.take()).toEqual(["*|E|1|"]);
  await press();
  expect(m_ntp).toMatchObject({ shown: true, m_new_table_password: "abc" });
  m_ntp.ChangeTablePassword("a b");
  m_ntp.OnOK();
  await pass();
  expect(boxes()).toEqual([expect.stringMatching(/^Unacceptable characters in the password\. .+ -, _$/)]);
  await answer(true);
  await press();
  m_ntp.OnCancel();
  await pass();
  expect([tableSwitches.isLocked(), server.take()]).toEqual([false, []]);
  await press();
  m_ntp.ChangeTablePassword("a-b");
  m_ntp.OnOK();
  await pass();
  expect([tableSwitches.isLocked(), server.take()]).toEqual([true, ["*|I|a-b|"]]);
  await press();
  await press();
  expect(m_ntp.m_new_table_password).toBe("a-b");
});

test("the server tells the host how his table stands", async () => {
  const { win, server } = await onlineWindow();
  const after = async (message: string) => {
    await server.send(message);
    return [win.tableSwitches.isLocked(), win.m_main.enable_watch_game];
  };
  expect(await after("*|H|0|*|H|3|")).toEqual([true, true]);
  expect(await after("*|H|2|")).toEqual([true, true]);
  expect(await after("*|H|1|*|H|4|")).toEqual([false, false]);
});
