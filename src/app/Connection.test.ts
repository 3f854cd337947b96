import { expect, test, vi } from "vitest";
import { secrets } from "../platform/secrets.web.ts";
import { items } from "../platform/storage.memory.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { onlineWindow, pass, testWindow } from "./testWindow.ts";

const AGAIN = "No connection with server! Please try again";
const LOST = "No connection with server";

/** In front of the login screen, with a name and a password typed in. */
async function loginScreen() {
  const test = await testWindow();
  test.win.m_con.changeUser("ann");
  test.win.m_con.changePassword("secret");
  return { ...test, logIn: () => void test.win.m_con.login() };
}

test("a login goes out once the socket is open, and leads into the lobby", async () => {
  const { win, server, logIn } = await loginScreen();
  server.delay = 1200;
  logIn();
  await pass(1499);
  expect(server.take()).toEqual([]);
  await pass(1);
  expect(server.take()).toEqual([expect.stringMatching(/^A\|ann\|secret\|497\|English\|h5call\d+\|0\|-\|$/)]);
  expect(win.m_con.loading).toBe(true);
  expect(secrets.get("last_password")).toBe("secret");
  await server.send("P|Ann|A|");
  expect(win.m_con).toMatchObject({ loading: false, shown: false });
  expect(win.m_dbo.shown).toBe(true);
  await server.send("B|");
  await pass(20_000);
  expect(win.dialogs.boxes).toEqual([]);
  expect(win.m_con.getUsername()).toBe("Ann");
});

test("a name and a password are kept only for a user who wants it", async () => {
  const { win, server, logIn } = await loginScreen();
  const kept = () => [items.get("Options_username"), secrets.get("password")];
  win.m_con.toggleSave();
  logIn();
  await pass(500);
  expect(kept()).toEqual([undefined, undefined]);
  await server.send("B|");
  win.m_con.toggleSave();
  logIn();
  await pass();
  expect(kept()).toEqual(["ann", "secret"]);
});

test.each([
  ["is remembered and holds", true, "P|Ann|A|", [{ id: "ann", password: "secret" }]],
  ["holds", false, "P|Ann|A|", []],
  ["is refused", true, "B|", []],
])("A login that %s: what the browser offers to keep", async (_, isRemembered, answer, offered) => {
  const store = vi.fn();
  vi.stubGlobal("navigator", { credentials: { store } });
  vi.stubGlobal("PasswordCredential", function Login(login: object) {
    return login;
  });
  const { win, server, logIn } = await loginScreen();
  win.m_con.m_save = isRemembered;
  logIn();
  await pass(500);
  await server.send(answer);
  await pass(1000);
  expect(store.mock.calls.flat()).toEqual(offered);
  vi.unstubAllGlobals();
});

test("a refused login can be tried again at once", async () => {
  const { win, server, boxes, answer, logIn } = await loginScreen();
  logIn();
  await pass(500);
  await server.send("B|");
  expect(boxes()).toEqual(["Invalid username or password!"]);
  expect(win.m_con).toMatchObject({ loading: false, shown: true });
  await answer(true);
  await pass(20_000);
  expect(boxes()).toEqual([]);
  server.take();
  logIn();
  await pass(500);
  expect(server.sockets).toHaveLength(2);
  expect(server.take()).toHaveLength(1);
});

test("after a refusal the open socket serves for another login, and a new one when it is gone", async () => {
  const { win, server, boxes, answer } = await loginScreen();
  win.connection.initConnection();
  await pass();
  win.m_con.action = "noinit";
  void win.connection.ConnectToServer();
  await pass();
  expect([server.sockets.length, server.take().length]).toEqual([1, 1]);
  win.m_pClientSocket.Close();
  void win.connection.ConnectToServer();
  await pass();
  expect(boxes()).toEqual([AGAIN]);
  await answer(true);
  await pass(500);
  expect([server.sockets.length, server.take().length]).toEqual([2, 1]);
});

test.each([
  ["the server cannot be reached", { delay: 1e6, drops: false, after: 15_000 }],
  ["the connection breaks before the answer", { delay: 0, drops: true, after: 1000 }],
  ["no answer comes", { delay: 0, drops: false, after: 15_500 }],
])("when %s the user may try again", async (_, { delay, drops, after }) => {
  const { win, server, boxes, answer, logIn } = await loginScreen();
  server.delay = delay;
  logIn();
  await pass(500);
  if (drops) server.drop();
  await pass(after - 501);
  expect(boxes()).toEqual([]);
  await pass(1);
  expect(boxes()).toEqual([AGAIN]);
  expect(win.m_con.loading).toBe(false);

  server.take();
  server.delay = 0;
  await answer(true);
  expect(win.m_con.loading).toBe(true);
  await pass(500);
  expect(server.take()).toEqual([expect.stringMatching(/^A\|ann\|secret\|/)]);
  server.drop();
  await pass(500);
  await answer(false);
  expect(win.m_con).toMatchObject({ loading: false, shown: true });
});

test("a newer connection ends the wait of an older one", async () => {
  const { win, server, boxes, logIn } = await loginScreen();
  server.delay = 1e6;
  logIn();
  await pass(1000);
  server.delay = 0;
  void win.m_con.loginAsGuest();
  await pass(15_000);
  expect(server.take()).toEqual([expect.stringMatching(/^N\|497\|English\|/)]);
  expect(win.m_con.loading).toBe(false);
  expect(boxes()).toEqual([]);
});

test("a guest who is quicker than the store comes as a guest", async () => {
  const { win, server } = await testWindow();
  void win.OnCreate();
  void win.m_con.loginAsGuest();
  await pass(1000);
  expect(server.take()).toEqual([expect.stringMatching(/^N\|497\|English\|/)]);
});

test.each([
  ["A guest", (win: CCardGamesView) => win.m_con.loginAsGuest(), AGAIN],
  ["Whom a provider knows", (win: CCardGamesView) => win.m_con.loginWithAuthData({ uid: "7" }), LOST],
  ["Who registers", (win: CCardGamesView) => win.connection.Registration("I|-|"), LOST],
])("%s hears when no answer comes, unless he plays without the server", async (_, enter, told) => {
  const { win, boxes, answer } = await testWindow();
  void enter(win);
  await pass(16_000);
  expect(boxes()).toEqual([told]);
  await answer(false);
  void enter(win);
  await pass(1000);
  win.m_con.OnLocalGame();
  await pass(16_000);
  expect([boxes(), win.m_pClientSocket.connected]).toEqual([[], false]);
});

test("what a message must not hold is left out of it", async () => {
  const { win } = await testWindow();
  for (const language of ["", "a|b"]) {
    win.m_main.language = language;
    expect(await win.connection.clientFields()).toMatch(/^497\|English\|\w+\|0\|-$/);
  }
});

test("a registration that the server cannot get is told", async () => {
  const { win, server, boxes } = await testWindow();
  void win.connection.Registration("I|-|");
  await pass(500);
  expect(server.take()).toEqual(["I|-||"]);
  server.delay = 1e6;
  void win.connection.Registration("I|-|");
  await pass(15_000);
  expect(boxes()).toEqual([LOST]);
});

test.each(["server", "network"])("without its %s a session ends within a second", async (lost) => {
  const { win, server, boxes, answer } = await onlineWindow();
  await win.open("OKEY");
  if (lost === "server") server.drop();
  else win.isConnected = false;
  await pass(1000);
  expect(boxes()).toEqual([LOST]);
  expect(win.game).toBe("");
  // A tap that was on its way.
  void win.m_dbo.actions.OnGameCreate();
  await pass(5000);
  expect(boxes()).toEqual([LOST]);
  await answer(true);
  expect(boxes()).toEqual([]);
  expect(win.m_con.shown).toBe(true);
  expect(win.m_dbo.shown).toBe(false);
});

test("neither the login screen nor a game on this device is disturbed by it", async () => {
  const { win, server, boxes } = await onlineWindow();
  win.start.OnNewGame();
  win.isConnected = false;
  await pass(3000);
  expect(boxes()).toEqual([]);
  win.dialogs.closeAllDialogs();
  (await win.open("OKEY")).SP = true;
  server.drop();
  await pass(3000);
  expect(boxes()).toEqual([]);
  expect(win.game).toBe("OKEY");
});

test("leaving online play tells the server, from a table too", async () => {
  const { win, server } = await onlineWindow();
  (await win.open("OKEY")).OP = true;
  win.connection.CancelDlgOnline();
  await pass(3000);
  expect(server.take()).toEqual(["D|"]);
  expect(win.m_pClientSocket.connected).toBe(false);
  expect(win.m_con.shown).toBe(true);
  expect(win.m_dbo.shown).toBe(false);
});

test("who is sat out finds the lobby", async () => {
  const { win, server } = await onlineWindow();
  win.dialogs.closeAllDialogs();
  await win.open("OKEY");
  win.connection.AutoSitOut();
  expect(server.take().slice(0, 2)).toEqual(["*|H|", "*|F|"]);
  expect(win.game).toBe("");
  expect(win.m_dbo.shown).toBe(true);
});

test("A remembered password is not in the profile", async () => {
  const { win } = await testWindow();
  Object.assign(win.m_con, { m_user: "ann", m_password: "secret", m_save: true });
  void win.m_con.login();
  await pass(1000);
  expect(items.get("Options_username")).toBe("ann");
  expect([...items.values()]).not.toContain("secret");
});
