import { expect, test } from "vitest";
import { onlineWindow, pass } from "../app/testWindow.ts";

/** The dialog over the lobby, with a password typed in. */
async function deletion(typed: string) {
  const test = await onlineWindow();
  const dialog = test.win.m_delete_profile;
  void dialog.DoModal();
  dialog.changePassword(typed);
  return { ...test, dialog };
}

test("the right password deletes the account and ends the session", async () => {
  const { win, server, dialog } = await deletion("secret");
  await dialog.deleteProfile();
  expect(server.take()).toEqual(["S|secret|removed_acct?|removed_acct?|", "D|"]);
  expect([dialog.shown, win.m_dbo.shown, win.m_con.shown]).toEqual([false, false, true]);
  expect(win.m_con.m_user).toBe("ann");
});

test("a changed password is the right one from then on", async () => {
  const { win, server, dialog } = await deletion("changed");
  win.m_settings.changePassword("changed");
  win.m_settings.changePassword2("changed");
  await win.m_settings.updatePassword();
  await dialog.deleteProfile();
  expect(server.take()).toEqual([
    "S|secret|changed|changed|",
    "S|changed|removed_acct?|removed_acct?|",
    "D|",
  ]);
});

test.each([
  ["", "Please enter a Password"],
  ["Secret", "Invalid Password!"],
])("%j is not enough", async (typed, fault) => {
  const { server, boxes, dialog } = await deletion(typed);
  void dialog.deleteProfile();
  await pass();
  expect(boxes()).toEqual([fault]);
  expect(server.take()).toEqual([]);
  expect(dialog.shown).toBe(true);
});

test("an earlier password is forgotten, and without a connection nothing is deleted", async () => {
  const { server, boxes, answer, dialog } = await deletion("secret");
  dialog.OnOk();
  void dialog.DoModal();
  void dialog.deleteProfile();
  await pass();
  expect(boxes()).toEqual(["Please enter a Password"]);
  await answer(true);
  dialog.changePassword("secret");
  server.drop();
  void dialog.deleteProfile();
  await pass();
  expect(boxes()).toEqual(["No connection with server"]);
  expect(server.take()).toEqual([]);
  expect(dialog.shown).toBe(true);
});
