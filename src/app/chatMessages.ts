import { oneLine } from "../framework/checks.ts";
import { type Message, WHOLE } from "../framework/messages.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CONNECT_SOUND } from "../framework/signals.ts";
import { findTarget } from "../online/chat/chatCommands.ts";

/** The most characters of a line that are kept, and that a bubble at the table shows. */
const LINE = 300;
const BUBBLE = 100;

/** Chat lines, and the watchers who come and go. */
export const chatMessages = (win: CCardGamesView): Record<string, Message> => ({
  // A line is read whole, however long: its rest would count as a message of the server.
  S: { fields: [WHOLE], handle: (line) => onLine(win, oneLine(line).slice(0, LINE)) },
  "*|A": { fields: [WHOLE], handle: (line) => win.m_chat_bar.AddMessage(oneLine(line).slice(0, LINE)) },
  /** Who watched before the user came. */
  "*|J": { fields: [12], handle: (user) => logInWatchUser(win, user) },
  "*|M": {
    fields: [1],
    handle: (flag) => {
      if (flag === "0" || flag === "1") win.m_chat_bar.EnableChat(flag === "1");
    },
  },
});

/** Only a VIP user who plays here can turn somebody's chat off. */
function mayMute({ current, m_main }: CCardGamesView, line: string): boolean {
  const [, sender = ""] = /^(\S+) : /.exec(line) ?? [];
  return sender !== "" && current?.Name.includes(sender) === true && m_main.users.isVipPlayer(sender);
}

function logInWatchUser({ m_chat_bar, players }: CCardGamesView, user: string): void {
  m_chat_bar.logInWatchUser(user);
  // Some things are open only if everybody at the table has a client that knows them.
  players.GetPlayerParametersString(user);
}

function onLine(win: CCardGamesView, line: string): void {
  const { lists, m_chat_bar, tables } = win;
  // Only the server writes lines without the sender's " : ".
  const [, user, event] = /^(\S+) <(Watch Table|Login|Logout)>$/.exec(line) ?? [];
  if (event === "Watch Table") {
    if (tables.IsGameOnlineServer() && lists.ExistInIgnoreList(user)) {
      lists.refuse(user);
      return;
    }
    logInWatchUser(win, user);
  } else if (event) {
    m_chat_bar.logOutWatchUser(user);
  }

  if (mayMute(win, line)) {
    const silent = findTarget("(chatoff) ", line);
    const heard = findTarget("(chaton) ", line);
    if (silent !== undefined) m_chat_bar.ChatOff(silent, false, false);
    if (heard !== undefined) m_chat_bar.ChatOff(heard, true, false);
  }
  m_chat_bar.AddMessage(line);
  if (/\((chatoff|chaton|kick)\) /.test(line)) return;
  win.m_sndSound.Play(CONNECT_SOUND);

  // What a player says appears at his seat, too.
  const shown = line.length > BUBBLE ? `${line.slice(0, BUBBLE)}...` : line;
  const [, sender, text] = /^(\S+) : (.*)$/s.exec(shown) ?? [];
  if (sender) win.current?.SetChatMessage(sender, text);
}
