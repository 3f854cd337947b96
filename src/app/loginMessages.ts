import type { Message } from "../framework/messages.ts";
import { countUp, GetProfileString, WriteProfileString } from "../framework/profile.ts";
import { platformName } from "../platform/device";
import { setSecret } from "../platform/secrets";
import { Translation } from "../translations/Translation.ts";
import { ShowOK } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

/** Answers to a login and to a registration, and the end of the session. */
export const loginMessages = (win: CCardGamesView): Record<string, Message> => ({
  /** The name that the server gives this session. */
  P: {
    fields: [20],
    handle: (name) => {
      win.m_chat_bar.nick = win.m_con.m_hiddenUsername = name;
      if (win.m_dbo.shown) win.m_dbo.UpdateNick(name);
    },
  },
  /** Accepted. */
  A: { fields: [], handle: () => enterLobby(win) },
  /** Refused. */
  B: {
    fields: [],
    handle: async () => {
      if (win.connection.refuseLogin())
        await ShowOK(win, `${Translation.t("Invalid username or password")}!`);
    },
  },
  /** This version is too old. */
  "*|L": { fields: [], handle: () => askForUpdate(win) },
  /** The user has logged in elsewhere, for example. */
  I: { fields: [], handle: () => win.connection.endSession() },
  /** The VIP time has ended. */
  J: { fields: [], handle: () => win.start.OnNewGame() },
  M: { fields: [2], handle: (result) => onRegistration(win, result) },
});

async function enterLobby(win: CCardGamesView): Promise<void> {
  const { connection, dialogs, lists, m_chat_bar, m_con, m_dbo, oreg } = win;
  connection.login = connection.answered = true;
  m_con.setLoading(false);
  dialogs.hide(m_con);
  dialogs.hide(oreg);
  m_chat_bar.ClearWatchers();
  // What another session was forbidden.
  m_chat_bar.EnableChat(true);
  win.game = "";
  m_dbo.auto_connect = "";
  void m_dbo.DoModal();
  await lists.LoadIgnoreList(m_con.getUsername());
  await lists.LoadFriendsList(m_con.getUsername());
}

async function askForUpdate(win: CCardGamesView): Promise<void> {
  const isWeb = platformName === "web";
  win.connection.refuseLogin();
  await ShowOK(
    win,
    isWeb
      ? "To play online, clear your browser cache!"
      : `${Translation.t("Download the last version of the game")}!`,
  );
  win.start.OnNewGame();
  if (!isWeb) win.webPages.openPage(Translation.t("downloads_online"));
}

async function onRegistration(win: CCardGamesView, result: string): Promise<void> {
  win.connection.answered = true;
  win.oreg.setLoading(false);
  if (result === "1") await ShowOK(win, "This User name is not free");
  if (result === "2") await ShowOK(win, "The registration is not successful");
  if (result !== "0") return;
  const { m_username, m_password } = win.oreg;
  await ShowOK(win, "The registration is successful");
  win.dialogs.closeAllDialogs();
  win.m_con.action = "noinit";
  [win.m_con.m_user, win.m_con.m_password] = [m_username, m_password];
  // Online registrations.
  await countUp("or");
  await WriteProfileString("save", "1");
  await WriteProfileString("username", m_username);
  await setSecret("password", m_password);
  if ((await GetProfileString("GetAuthData_Registration", null)) === null) {
    await WriteProfileString("GetAuthData_Registration", m_username);
    void win.advertising.TrackEvent("GetAuthData", 0.3);
  }
  await win.m_con.DoModal();
}
