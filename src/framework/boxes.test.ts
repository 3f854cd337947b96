import { expect, onTestFinished, test, vi } from "vitest";
import { AskYesNo, ShowOK } from "./boxes.ts";
import { onlineWindow, pass, testWindow } from "../app/testWindow.ts";
import { setDevice } from "../platform/device.memory.ts";

test("only at an online table a question closes itself, as answered with No", async () => {
  const { win, boxes } = await testWindow();
  void ShowOK(win, "Hello");
  await pass(60_000);
  expect(boxes()).toEqual(["Hello"]);
  (await win.open("OKEY")).OP = true;
  const answer = AskYesNo(win, "Again?");
  // Meant for the game below.
  win.dialogs.boxes[1].press(true);
  await pass(14_000);
  expect(boxes()).toEqual(["Hello", "Again?"]);
  await pass(1000);
  expect(boxes()).toEqual([]);
  expect(await answer).toBe(false);
});

test("nobody reads boxes while a phone's app is in the background", async () => {
  setDevice({ platformName: "android" });
  onTestFinished(() => setDevice({ platformName: "web" }));
  const { win, boxes } = await testWindow();
  const answer = AskYesNo(win, "Again?");
  win.setActive(false);
  expect(await answer).toBe(false);
  expect(await AskYesNo(win, "Again?")).toBe(false);
  expect(boxes()).toEqual([]);
});

test("whoever looks at another tab can still answer, but nobody waits longer for him than for others", async () => {
  const { win, server, boxes } = await onlineWindow();
  void ShowOK(win, "Hello");
  win.setActive(false);
  void AskYesNo(win, "Again?");
  await pass(60_000);
  expect(boxes()).toEqual(["Hello", "Again?"]);
  (await win.open("OKEY")).OP = true;
  const answer = AskYesNo(win, "And now?");
  // The clock of a hidden page may stand still for a minute, while messages go on.
  vi.setSystemTime(Date.now() + 15_000);
  await server.send("N|1|");
  expect([await answer, boxes()]).toEqual([false, []]);
});

test("whoever has lost his seat meanwhile finds no news of that table, but reads why", async () => {
  const { win, server, boxes } = await onlineWindow();
  (await win.open("Belot4")).OP = true;
  win.setActive(false);
  await server.send("$|g|cid|");
  await server.send("*|I|");
  expect(boxes()).toEqual(["You have been kicked of this table!"]);
});

test("boxes lie one above the other until all are closed", async () => {
  const { win, answer } = await testWindow();
  for (const text of ["1", "2", "3"]) void ShowOK(win, text);
  void AskYesNo(win, "Again?");
  expect(win.dialogs.boxes.map(({ slot }) => slot)).toEqual([0, 1, 2, 0]);
  win.dialogs.closeAllDialogs();
  void ShowOK(win, "4");
  expect(win.dialogs.boxes.map(({ slot }) => slot)).toEqual([0]);
  await answer(true);
  expect(win.dialogs.haveOpenDialog()).toBe(false);
});

test("A question that is closed from outside is answered with No", async () => {
  const { win } = await testWindow();
  const answer = AskYesNo(win, "Again?");
  win.dialogs.closeAllDialogs();
  expect(await answer).toBe(false);
});

test("Going back closes the uppermost box or dialog, unless the user has to choose", async () => {
  const { win, boxes } = await testWindow();
  const { dialogs, languagePickerDlg, m_con, m_dbo, m_izbor, m_yesnochips } = win;
  languagePickerDlg.open();
  void AskYesNo(win, "Again?");
  expect([dialogs.goBack(), boxes(), languagePickerDlg.shown]).toEqual([true, [], true]);
  expect([dialogs.goBack(), languagePickerDlg.shown]).toEqual([true, false]);
  expect([dialogs.goBack(), m_con.shown]).toEqual([false, true]);
  m_con.OnLocalGame();
  expect([m_izbor.shown, dialogs.goBack(), m_con.shown]).toEqual([true, true, true]);
  dialogs.closeAllDialogs();
  dialogs.show(m_dbo);
  void m_yesnochips.DoModal("Buy", "Time?", 1);
  expect([dialogs.goBack(), m_yesnochips.shown, dialogs.goBack()]).toEqual([true, false, false]);
});
