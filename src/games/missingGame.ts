import type { AppWindow } from "../framework/AppWindow.ts";
import { AskYesNo } from "../framework/boxes.ts";
import { platformName } from "../platform/device";
import { Translation } from "../translations/Translation.ts";

/** Offers another version of the app, which may have the game. */
export async function MissingGame(win: AppWindow): Promise<void> {
  if (platformName === "ios" || win.dialogs.haveOpenMessages()) return;
  const question = Translation.t(
    "This game is not available for (os) at this moment. Do you want to install another version?",
    { os: platformName },
  );
  if (await AskYesNo(win, question)) win.webPages.openPage(Translation.t("downloads_online"));
}
