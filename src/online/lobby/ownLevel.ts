import { ShowOK } from "../../framework/boxes.ts";
import type { LobbyWindow } from "../LobbyWindow.ts";

export const isGuest = (win: LobbyWindow): boolean => win.m_main.users.IsGuestUser(win.m_con.getUsername());

/** Neither a guest nor somebody who has registered only. */
export const isVip = (win: LobbyWindow): boolean =>
  !isGuest(win) && !win.m_main.users.isNoVipPlayer(win.m_con.getUsername());

/** Whether the user has the level that a room asks for. */
export const mayUse = (win: LobbyWindow, level: string): boolean =>
  !((level === "NOVIP" && isGuest(win)) || (level === "VIP" && !isVip(win)));

/** Tells why something is refused, unless the user is reading something else. */
export async function refuse(win: LobbyWindow, reason: string): Promise<void> {
  if (!win.dialogs.haveOpenMessages()) await ShowOK(win, reason);
}
