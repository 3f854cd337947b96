import { ShowOK } from "../framework/boxes.ts";
import type { LobbyWindow } from "./LobbyWindow.ts";

/** What somebody is told who may not do what a room allows from a level on. */
interface Refusals {
  readonly guest: string;
  readonly noVip: string;
}

/** Whether the user has the level that a room asks for. If not he is told so, unless he is reading something else. */
export async function hasLevel(win: LobbyWindow, level: string, refusals: Refusals): Promise<boolean> {
  const { users } = win.m_main;
  const user = win.m_con.getUsername();
  const isGuest = users.IsGuestUser(user);
  let refusal: string | undefined;
  if (level === "NOVIP" && isGuest) refusal = refusals.guest;
  if (level === "VIP" && (isGuest || users.isNoVipPlayer(user))) refusal = refusals.noVip;
  if (refusal && !win.dialogs.haveOpenMessages()) await ShowOK(win, refusal);
  return refusal === undefined;
}
