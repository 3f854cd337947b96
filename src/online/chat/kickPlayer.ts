import type { LobbyWindow } from "../LobbyWindow.ts";
import { Translation } from "../../translations/Translation.ts";
import { isVip, refuse } from "../lobby/ownLevel.ts";

/** What becomes of a typed kick: it is sent, stays to be corrected, or goes. */
type Fate = "send" | "keep" | "drop";

/** A watcher's kick costs nothing, a player's is paid for here. */
export async function decideKick(win: LobbyWindow, user: string): Promise<Fate> {
  if (win.players.FindUsernameInTable(user)) return payForKick(win, user);
  if (win.m_chat_bar.watchers.includes(user)) return "send";
  await refuse(win, "This username not exist");
  return "keep";
}

async function payForKick(win: LobbyWindow, username: string): Promise<Fate> {
  const { m_con, m_main, m_sndSound, m_yesnochips, players, wire } = win;
  const { kick_price, users } = m_main;
  if (!isVip(win)) {
    await refuse(win, "You must be a VIP user to kick user from the game.");
    return "drop";
  }
  if (users.isVipPlayer(username)) {
    await refuse(win, "You can't kick VIP users.");
    return "keep";
  }
  if (!users.isNoVipPlayer(username) && !users.IsGuestUser(username)) return "drop";
  // The send key was pressed again: he pays once.
  if (m_yesnochips.shown) return "keep";

  const title = Translation.t("You must have a good reason to kick a user out of the game.");
  const question = Translation.t("Do you want to kick (username) from the game?", { username });
  if (!(await win.stay(m_yesnochips.DoModal(title, question, kick_price)))) return "drop";
  const canPay = kick_price !== undefined && users.GetDBCash(m_con.getUsername()) >= kick_price;
  // He may have left while the question was open.
  if (!canPay || !players.FindUsernameInTable(username)) return "keep";
  wire.SendGame(`*|P|${kick_price}|kick user: ${username}`);
  m_sndSound.PlayFile("win_money");
  return "send";
}
