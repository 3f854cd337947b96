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

/** What somebody is told whose level is too low. */
interface Refusals {
  readonly guest: string;
  readonly noVip: string;
}

/** Whether the user has the level that a room asks for; if not, he is told which one it is. */
export async function hasLevel(
  win: LobbyWindow,
  level: string,
  { guest, noVip }: Refusals,
): Promise<boolean> {
  if (mayUse(win, level)) return true;
  await refuse(win, level === "VIP" ? noVip : guest);
  return false;
}

/** Whether the user is a VIP; if not, he is told what he lacks. */
export async function isVipOrTold(win: LobbyWindow, { guest, noVip }: Refusals): Promise<boolean> {
  if (isVip(win)) return true;
  await refuse(win, isGuest(win) ? guest : noVip);
  return false;
}
