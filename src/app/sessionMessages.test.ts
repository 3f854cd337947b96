import { expect, onTestFinished, test, vi } from "vitest";
import { setDevice } from "../platform/device.memory.ts";
import { secrets } from "../platform/secrets.web.ts";
import { items } from "../platform/storage.memory.ts";
import { onlineWindow, testWindow } from "./testWindow.ts";

/** The profile's values whose keys begin so. */
const kept = (start: string) =>
  Object.fromEntries([...items].filter(([key]) => key.startsWith(`Options_${start}`)));

test("rooms, tables and counters reach the lobby while it is shown", async () => {
  const { win, server } = await onlineWindow();
  const lobby = win.m_dbo;
  const [AddRoom, AddRow, UpdateRow, SetRegistrations] = (
    ["AddRoom", "AddRow", "UpdateRow", "SetRegistrations"] as const
  ).map((name) => vi.spyOn(lobby, name));
  const text = [
    "*|E|General Room|NONE|-|GUEST|about|NOVIP|-|VIP|VIP|tip|1|2|Ludo|-|",
    "C|bob|Ludo|1/4|Wait|1480|1|0|General Room|-|-|",
    "D|bob|Ludo|2/4|Play|1480|1|0|General Room|cid|-|",
    "Y|5|",
  ].join("");
  await server.send(text);
  expect(AddRoom).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      room: "General Room",
      chat: "NOVIP",
      tooltip: "tip",
      tables: "1",
      game: "Ludo",
    }),
  );
  expect(AddRow).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ owner: "bob", players: "1/4" }));
  expect(UpdateRow).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ others: "cid", type: "-" }));
  win.dialogs.closeAllDialogs();
  await server.send(text);
  expect([AddRoom, AddRow, UpdateRow].map((spy) => spy.mock.calls.length)).toEqual([1, 1, 1]);
  expect(SetRegistrations).toHaveBeenCalledTimes(2);
});

test("ratings and details go to the lobby, or to the players of the table", async () => {
  const { win, server } = await onlineWindow();
  const [SetRating, SetPlayerInfo] = (["SetRating", "SetPlayerInfo"] as const).map((name) =>
    vi.spyOn(win.m_dbo, name),
  );
  const bob = "*|D|bob|Bob|Bulgaria|-|English|1|30|-|497|https://b/ob.png|1480|h5c|NOVIP|0|50|70|";
  await server.send(`X|1500|ann|50|70|${bob}`);
  expect(SetRating).toHaveBeenCalledExactlyOnceWith("1500");
  expect(SetPlayerInfo).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ user: "bob", os: "h5c" }));
  expect(win.m_main.users.isNoVipPlayer("bob")).toBe(true);
  expect(win.m_main.users.GetCustomImage("bob")).toBe("https://b/ob.png");

  win.dialogs.closeAllDialogs();
  const table = Object.assign(await win.open("OKEY"), { Players: 2, Name: ["", "ann", "bob"] });
  await server.send(`X|1480|bob|50|70|X|many|bob|50|70|${bob}`);
  expect(table.rating[2]).toBe(1480);
  expect(table.details[2]).toMatchObject({ name: "Bob", country: "Bulgaria" });
  expect(SetPlayerInfo).toHaveBeenCalledOnce();
});

test("a new user finds his name and password on the login screen", async () => {
  const { win, server, boxes, answer } = await testWindow();
  win.connection.initConnection();
  Object.assign(win.oreg, { m_username: "bob", m_password: "secret" });
  await server.send("M|1|");
  expect(boxes()).toEqual(["This User name is not free"]);
  await answer(true);
  await server.send("M|0|");
  expect(boxes()).toEqual(["The registration is successful"]);
  await answer(true);
  expect(win.m_con).toMatchObject({ shown: true, m_user: "bob", m_password: "secret", m_save: true });
  expect(secrets.get("password")).toBe("secret");
  expect(items.get("Options_or"), "Registrations are counted").toBe("1");
  expect([...items.values()]).not.toContain("secret");
});

test.each([
  ["web", "To play online, clear your browser cache!", false],
  ["android", "Download the latest version of the game!", true],
] as const)("an old version on %s can't log in", async (platformName, text, isPageShown) => {
  const { win, server, boxes, answer } = await testWindow();
  setDevice({ platformName });
  onTestFinished(() => setDevice({ platformName: "web" }));
  win.m_con.setLoading(true);
  win.connection.initConnection();
  await server.send("*|L|");
  expect(boxes()).toEqual([text]);
  await answer(true);
  expect(win.m_con).toMatchObject({ shown: true, loading: false });
  expect(win.webPages.shown).toBe(isPageShown);
});

test("banners and further servers are kept for the next start", async () => {
  const { server } = await onlineWindow();
  await server.send(
    "Q|a.gif|3|http://a|5|6|all|70|80|Q|b.gif|17|end|0|0|all|0|0|Q|b.gif|20|end|0|0|all|0|0|",
  );
  expect(kept("banner")).toEqual({
    Options_banner3: expect.stringMatching(/\/adv\/banners\/a\.gif$/),
    Options_bannerurl3: "http://a",
    Options_bannerx3: "5",
    Options_bannery3: "6",
    Options_bannerlanguage3: "all",
    Options_bannerwidth3: "70",
    Options_bannerheight3: "80",
    Options_banner17: "kv",
    Options_banner18: "kv",
    Options_banner19: "kv",
  });
  await server.send("G|10.0.0.1|spare|b.example|443|G|10.0.0.1|server|c.example|443|");
  expect(kept("spare")).toEqual({
    Options_spare: "b.example",
    Options_spare_ip: "10.0.0.1",
    Options_spare_port: "443",
  });
  expect(kept("cserver")).toEqual({ Options_cserver: "c.example" });
  await server.send("G|-|spare|b.example|443|");
  expect(kept("spare").Options_spare).toBe("");
});
