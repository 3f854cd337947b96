import { expect, test, vi } from "vitest";
import { onlineWindow, pass } from "../app/testWindow.ts";
import { onJoinRequest } from "../framework/table/people.ts";
import { loadLanguage } from "../translations/loadLanguage.ts";
import { Translation } from "../translations/Translation.ts";
import { TranslateMessage } from "./chat/serverPhrases.ts";

const details = (user: string, level: string, chips = 0) =>
  `*|D|${user}|-|-|-|English|0|0|-|497|-|1500|h5c|${level}|0|${chips}|${chips}|`;

/** "ann" hosts a table for four. "bob" sits at seat 3, "cid" watches. */
async function atTable({ own = "VIP", other = "NOVIP", chips = 500, price = 100 } = {}) {
  const test = await onlineWindow(own);
  const { win, server } = test;
  win.dialogs.closeAllDialogs();
  const table = Object.assign(await win.open("OKEY"), {
    OP: true,
    Server: true,
    Players: 4,
    Name: ["", "ann", "Computer2", "bob", "Computer4"],
  });
  const configuration = price ? `R|kick_price=${price};|` : "";
  await server.send(`${configuration}${details("ann", own, chips)}${details("bob", other)}*|J|cid|`);
  server.take();
  const chat = win.m_chat_bar;
  return {
    ...test,
    table,
    chat,
    press: async (label: string) => {
      const button = chat.m_watch.buttons.find((button) => button.label === label);
      if (button?.isEnabled) void button.press();
      await pass();
    },
    /** Types a text and presses the send key. */
    say: async (text: string) => {
      await chat.onChangeChatText(text);
      void chat.OnStaticSend();
      await pass();
    },
  };
}

test("a line goes to the table and into the own history", async () => {
  const { chat, server, say } = await atTable();
  void chat.onChangeChatText("hi  :)");
  expect(chat.m_text, "A blank comes before the word between two others").toBe("hi  :)");
  void chat.OnStaticSend();
  await pass();
  expect(server.take()).toEqual(["K|ann : hi :)|"]);
  await say("");
  expect(server.take()).toEqual([]);
  await server.send("S|bob : (beer)|");
  await server.send("S|bob : a\ncid : \u2800 b\u202Ec|");
  const time = expect.stringMatching(/^<\d\d:\d\d:\d\d>$/);
  expect(chat.m_history).toEqual([
    { time, parts: ["ann : hi ", 0] },
    { time, parts: ["bob : ", 73] },
    { time, parts: ["bob : a cid : b c"] },
  ]);
});

test("a long text is sent by itself, as much of it as a line holds", async () => {
  const { chat, server } = await atTable();
  const text = "y".repeat(100);
  void chat.onChangeChatText(text);
  await pass();
  expect(server.take()).toEqual([]);
  chat.onEmote(92);
  await pass();
  expect(server.take()).toEqual([`K|ann : ${text}(football)|`]);
  void chat.onChangeChatText("z".repeat(5000));
  await pass();
  expect(server.take()).toEqual([`K|ann : ${"z".repeat(294)}|`]);
});

const asGuest = "In order to be able to write chat messages in this room you must log in with your username.";
const asNoVip = "You must be a VIP user to write chat messages in this room.";

test.each([
  ["GUEST", "GUEST", undefined],
  ["NOVIP", "GUEST", asGuest],
  ["VIP", "GUEST", asGuest],
  ["NOVIP", "NOVIP", undefined],
  ["VIP", "NOVIP", asNoVip],
  ["VIP", "VIP", undefined],
])("in a room for %s a %s user gets %j", async (room, own, refusal) => {
  const { win, chat, boxes, answer } = await atTable({ own });
  vi.spyOn(win.m_dbo, "EnableChatMessagesForSelectedRoom").mockReturnValue(room);
  void chat.onChangeChatText("a");
  expect([chat.m_text, ...boxes()]).toEqual(refusal ? ["", refusal] : ["a"]);
  if (!refusal) return;
  await answer(true);
  // Emotes are free.
  chat.onEmote(0);
  expect(chat.m_text).toBe(":)");
});

test("what can't be sent stays to be corrected; a blocked user's text goes", async () => {
  const { chat, server, boxes, answer, say } = await atTable();
  for (const [text, reason] of [
    ["5 * 5", "Unacceptable characters"],
    ["(kick) eve", "This username not exist"],
    // Another kind of blank.
    ["(kick)\u00A0eve", "This username not exist"],
    ["(kick) bob #", "Unacceptable characters"],
  ]) {
    await say(text);
    expect([chat.m_text, ...boxes()]).toEqual([text, reason]);
    await answer(true);
  }
  await server.send("*|M|0|");
  await say("hello");
  expect(boxes()).toEqual(["Your chat is blocked!"]);
  await answer(true);
  expect([chat.m_text, server.take()]).toEqual(["", []]);
});

const KICK = "(kick) bob";
const sent = ["*|P|100|kick user: bob|", `K|ann : ${KICK}|`];

test.each([
  { title: "a VIP user pays", yes: true, messages: sent, text: "" },
  { title: "he says no", yes: false, messages: [], text: "" },
  { title: "he is short of chips", yes: true, setup: { chips: 99 }, messages: [], text: KICK },
  { title: "the price is not known", yes: true, setup: { price: 0 }, messages: [], text: KICK },
  { title: "the other one has left meanwhile", yes: true, leaves: true, messages: [], text: KICK },
])("kicking a player: $title", async ({ yes, setup, leaves, messages, text }) => {
  const { win, chat, server, say } = await atTable(setup);
  await say(KICK);
  // An impatient user presses the send key again.
  void chat.OnStaticSend();
  await pass();
  expect(win.m_yesnochips).toMatchObject({
    shown: true,
    info: "Do you want to kick bob from the game?",
    chips: setup?.price === 0 ? undefined : 100,
  });
  if (leaves && win.current) win.current.Name[3] = "Computer3";
  if (yes) win.m_yesnochips.OnOk();
  else win.m_yesnochips.OnCancel();
  await pass();
  expect([server.take(), chat.m_text]).toEqual([messages, text]);
});

test.each([
  ["VIP", "VIP", "You can't kick VIP users.", KICK],
  ["NOVIP", "NOVIP", "You must be a VIP user to kick user from the game.", ""],
])("a %s user can't kick a %s player", async (own, other, reason, text) => {
  const { chat, server, boxes, answer, say } = await atTable({ own, other });
  await say(KICK);
  expect(boxes()).toEqual([reason]);
  await answer(true);
  expect([chat.m_text, server.take()]).toEqual([text, []]);
});

test("a VIP host silences, invites and kicks a watcher", async () => {
  const { win, chat, server, press } = await atTable();
  const panel = chat.m_watch;
  await press("Kick");
  expect(server.take()).toEqual([]);
  panel.selectUsername("cid");
  await press("Start/Stop Chat");
  expect([panel.EnableChat("cid"), server.take()]).toEqual([false, ["K|ann : (chatoff) cid|"]]);
  await press("Start/Stop Chat");
  expect([panel.EnableChat("cid"), server.take()]).toEqual([true, ["K|ann : (chaton) cid|"]]);
  win.tableSwitches.locked = true;
  await press("Invite");
  expect([win.tableSwitches.locked, server.take()]).toEqual([false, ["*|E|1|", "*|G|cid|"]]);
  await press("Kick");
  expect([chat.watchers, panel.selectedUser, server.take()]).toEqual([[], "", ["K|ann : (kick) cid|"]]);
});

test("a host is not asked about those whom he has invited, nor about a player who is back", async () => {
  const { win, table, chat, press } = await atTable();
  table.last_Name[4] = "dan";
  for (const user of ["cid", "eve"]) {
    chat.m_watch.selectUsername(user);
    await press("Invite");
  }
  void onJoinRequest(table, "cid", 2, "1500");
  void onJoinRequest(table, "dan", 4, "1500");
  await pass();
  expect(win.dialogs.boxes.map(({ asks }) => asks)).toEqual([false, false]);
});

test("a command that is not sent changes nothing", async () => {
  const { chat, server, boxes, answer, press } = await atTable();
  chat.m_watch.selectUsername("cid");
  await server.send("*|M|0|");
  for (const label of ["Kick", "Start/Stop Chat"]) {
    await press(label);
    expect(boxes()).toEqual(["Your chat is blocked!"]);
    await answer(true);
  }
  expect([chat.watchers, chat.m_watch.EnableChat("cid"), server.take()]).toEqual([["cid"], true, []]);
});

test("other users are told what they may not do; a watcher can only ask who somebody is", async () => {
  const { win, chat, server, boxes, answer, press } = await atTable({ own: "NOVIP" });
  chat.m_watch.selectUsername("cid");
  for (const label of ["Kick", "Invite", "Start/Stop Chat"]) {
    await press(label);
    expect(boxes()).toEqual([expect.stringMatching(/must be a VIP user\.$/)]);
    await answer(true);
  }
  await server.send(details("ann", "VIP"));
  Object.assign(win.current ?? {}, { Server: false });
  await press("Invite");
  expect(boxes()).toEqual(["Only the creator of the game can invite other users."]);
  await answer(true);
  expect(server.take()).toEqual([]);

  win.m_main.watch = true;
  expect(chat.m_watch.buttons.map(({ isEnabled }) => isEnabled)).toEqual([false, false, false, true]);
  await press("Information");
  expect(win.webPages.url).toMatch(/\/server\/public\/show_user\.php\?username=cid&lang=English&/);
});

test("two commands silence a watcher twice; who leaves is forgotten", async () => {
  const { chat, server } = await atTable({ other: "VIP" });
  const panel = chat.m_watch;
  panel.selectUsername("cid");
  // A watcher may say what he likes.
  await server.send("S|dan : (chatoff) cid|");
  expect(panel.EnableChat("cid")).toBe(true);
  await server.send("S|bob : (chatoff) cid|S|bob : (chatoff) cid|S|bob : (chaton) cid|");
  expect(panel.EnableChat("cid")).toBe(false);
  await server.send("S|cid <Logout>|");
  expect([chat.watchers, panel.selectedUser, panel.EnableChat("cid")]).toEqual([[], "", true]);

  for (let i = 0; i < 101; i++) chat.ChatOff(`user${i}`, false, false);
  chat.ChatOff("eve", false, true);
  await pass();
  expect([panel.EnableChat("user99"), panel.EnableChat("eve"), server.take()]).toEqual([false, true, []]);
});

test("The server's phrases are translated, each once", async () => {
  await loadLanguage("Bulgarian");
  Translation.setTranslation("Bulgarian");
  const login = Translation.t("Login");
  expect(TranslateMessage("bob <Login> <Login>: Ludo")).toBe(
    `bob <${login}> <Login>: ${Translation.t("Ludo")}`,
  );
  expect(login).not.toBe("Login");
  Translation.setTranslation("English");
});
