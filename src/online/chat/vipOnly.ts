import type { LobbyWindow } from "../LobbyWindow.ts";
import { isGuest, isVip, refuse } from "../lobby/ownLevel.ts";

/** What somebody is told who may not do what only VIP users may. */
interface Refusals {
  readonly guest: string;
  readonly noVip: string;
}

/** Whether the user is a VIP; if not, he is told so. */
export async function isVipOrTold(win: LobbyWindow, { guest, noVip }: Refusals): Promise<boolean> {
  if (isVip(win)) return true;
  await refuse(win, isGuest(win) ? guest : noVip);
  return false;
}
