import { expect, test, vi } from "vitest";
import { items } from "../platform/storage.memory.ts";
import type * as LoadLanguage from "../translations/loadLanguage.ts";
import { Translation } from "../translations/Translation.ts";
import { pass, testWindow } from "./testWindow.ts";

/** Milliseconds until a language's file comes. */
const slow: Record<string, number> = { German: 1e9, French: 2000 };

vi.mock("../translations/loadLanguage.ts", async (load) => {
  const original = await load<typeof LoadLanguage>();
  const loadLanguage = async (name: string) => {
    await new Promise((resolve) => setTimeout(resolve, slow[name] ?? 0));
    return original.loadLanguage("English");
  };
  return { ...original, loadLanguage };
});

test("Of several languages the last one holds, whatever comes first", async () => {
  const { win } = await testWindow();
  const { languagePickerDlg, m_main } = win;
  languagePickerDlg.open();
  void languagePickerDlg.changeLanguage("French");
  void languagePickerDlg.changeLanguage("Dutch");
  await pass(5000);
  expect([m_main.language, languagePickerDlg.shown]).toEqual(["Dutch", false]);
  expect(items.get("Options_language"), "It is there at the next start").toBe("Dutch");
  Translation.setTranslation("English");
});

test("A language that never comes doesn't keep the first screen away", async () => {
  const { win } = await testWindow();
  win.dialogs.closeAllDialogs();
  items.set("Options_language", "German");
  void win.OnFirstTick();
  await pass(3000);
  expect(win.m_con.shown).toBe(true);
});
