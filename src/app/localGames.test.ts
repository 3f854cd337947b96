import { afterEach, expect, test, vi } from "vitest";
import { belote } from "../games/belote/game.ts";
import { games } from "../games/games.ts";
import { setDevice } from "../platform/device.memory.ts";
import { setGame } from "../platform/manifest.memory.ts";
import { items } from "../platform/storage.memory.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { addToHistory } from "../framework/history.ts";
import { pass, testWindow } from "./testWindow.ts";

afterEach(() => {
  setGame("All");
  setDevice({ platformName: "web", query: "" });
});

test("From the first screen a newcomer comes to a table, and back", async () => {
  const { win } = await testWindow();
  expect(win.m_con.shown).toBe(true);
  win.m_con.OnLocalGame();
  expect(win.m_izbor.shown).toBe(true);
  await win.m_izbor.choose(win.m_izbor.rows[0][0]);
  await win.choices.Belote.OnSp();
  expect([win.game, items.get("Options_igribelot")]).toEqual(["Belot4", "1"]);
  await win.nd.toggleDrawer();
  expect([win.game, win.m_con.shown]).toEqual(["", true]);
});

test("A game whose code can't be loaded leads back to the first screen", async () => {
  const { win, boxes } = await testWindow();
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(belote, "load").mockRejectedValueOnce(new Error("offline"));
  void win.choices.Belote.OnSp();
  await pass();
  expect([win.game, win.m_con.shown, boxes()]).toEqual(["", true, ["No connection with server"]]);
  expect(logged).toHaveBeenCalledOnce();
});

test("Without a line to fetch the game chooser the first screen comes back", async () => {
  const { win, boxes } = await testWindow();
  win.m_con.OnLocalGame();
  win.m_izbor.cannotBeShown();
  expect([win.m_con.shown, boxes()]).toEqual([true, ["No connection with server"]]);
});

test("A build of one game asks at once how to play it, and remembers the variant", async () => {
  setGame("Tabla");
  const { win } = await testWindow();
  win.m_con.OnLocalGame();
  const dialog = win.choices.Tabla;
  expect(dialog.shown).toBe(true);
  await dialog.select(dialog.options[2]);
  await dialog.OnOp();
  expect([items.get("Options_sel_tabla"), items.get("Options_sel_online")]).toEqual([
    "Backgammon - Gulbara",
    "Backgammon - Gulbara",
  ]);

  await dialog.load();
  expect(dialog.selected.variant).toBe(2);
  items.set("Options_blato_type", "12");
  await win.choices.Blato.load();
  expect(win.choices.Blato.selected.variant).toBe(15);
});

test("A game that is not played here asks for another version, but not on iOS", async () => {
  setDevice({ platformName: "android", query: "showAllGames=true" });
  const { win, boxes, answer } = await testWindow();
  const okey = win.m_izbor.rows.flat().find(({ text }) => text === "OKEY");
  if (!okey) throw new Error("The page asks for all games");
  void win.m_izbor.choose(okey);
  expect(boxes()).toEqual([expect.stringContaining("not available for android")]);
  await answer(true);
  expect(win.webPages.url).toContain("store=gp&platform=android&lang=English");
  setDevice({ platformName: "ios" });
  void win.m_izbor.choose(okey);
  expect(boxes()).toEqual([]);
});

test("The results list and count finished matches, and can be deleted", async () => {
  const { win } = await testWindow();
  await addToHistory("Belot4", "ann; and cid", true);
  await addToHistory("Belot4", "bob", false);
  items.set("Options_Ludo", ";unfinished");
  void win.m_sta.DoModal();
  await pass();
  expect(win.m_sta.tableData).toEqual([
    "Belote 4 Players : ann and cid",
    "Belote 4 Players : bob",
    "Ludo : ",
  ]);
  expect([win.m_sta.m_pob, win.m_sta.m_zag]).toEqual([1, 1]);
  win.m_sta.Delete();
  await pass();
  expect(win.m_sta.tableData).toEqual([]);
  expect(items.get("Options_Belot4")).toBe("");
});

test("The list of all results has those of each game and variant", async () => {
  const { win } = await testWindow();
  const played = games.flatMap((game) => game.options.map(({ variant }) => ({ game, variant })));
  for (const { game, variant } of played) {
    await win.start.StartOffline(game, variant);
    await addToHistory(win.current?.historyKey ?? "", "", true);
  }
  await win.m_sta.InitTable();
  expect(win.m_sta.m_pob).toBe(played.length);
});

test("A saved back counts for every resolution that has it", async () => {
  const { win } = await testWindow();
  const save = async (back: string, grab: number) => {
    void win.m_karti.DoModal();
    await pass();
    win.m_karti.choose({ back, grab });
    win.m_karti.OnOK();
    await pass();
  };
  await save("back_8", 8);
  await save("back_2", 3);
  const kept = ["1.0", "1.5", "2.0"].map((folder) => items.get(`Options_backnewfiles_${folder}`));
  expect(kept).toEqual(["back_2", "back_8", "back_8"]);

  void win.m_karti.DoModal();
  await pass();
  win.m_karti.choose({ face: "cards_5" });
  win.dialogs.closeAllDialogs();
  await pass();
  expect(items.get("Options_facenew")).toBe("cards_1");
});

test("Options act and are kept at once; a new password is checked before it is sent", async () => {
  const { win, boxes, answer } = await testWindow();
  win.m_settings.flip("show_rating");
  void win.m_settings.changePoolsColor();
  await pass();
  expect([CGlobalSettings.show_rating, items.get("Options_show_rating")]).toEqual([false, "0"]);
  expect(items.get("Options_player_pools_color")).toBe("White");
  win.m_settings.flip("show_rating");

  for (const [password, again, fault] of [
    ["ab", "other", "The password must be greater than 2 chars"],
    ["a b", "a b", "Unacceptable characters in the password"],
    ["abc", "abd", "The second password that you provided is different from the first one"],
  ]) {
    win.m_settings.changePassword(password);
    win.m_settings.changePassword2(again);
    void win.m_settings.updatePassword();
    expect(boxes()).toEqual([fault]);
    await answer(false);
  }
});
