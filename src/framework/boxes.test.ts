import { expect, test } from "vitest";
import { AskYesNo, ShowOK } from "./boxes.ts";
import { pass, testWindow } from "../app/testWindow.ts";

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

test("nobody reads boxes in the background", async () => {
  const { win, boxes } = await testWindow();
  const answer = AskYesNo(win, "Again?");
  win.setActive(false);
  expect(await answer).toBe(false);
  expect(await AskYesNo(win, "Again?")).toBe(false);
  expect(boxes()).toEqual([]);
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
  const { dialogs, languagePickerDlg, m_con } = win;
  languagePickerDlg.open();
  void AskYesNo(win, "Again?");
  expect([dialogs.goBack(), boxes(), languagePickerDlg.shown]).toEqual([true, [], true]);
  expect([dialogs.goBack(), languagePickerDlg.shown]).toEqual([true, false]);
  expect([dialogs.goBack(), m_con.shown]).toEqual([false, true]);
});
