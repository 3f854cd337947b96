import { ShowOK } from "../../framework/boxes.ts";
import { texts } from "../../translations/english.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CTabla } from "./CTabla.ts";

const HELP = "backgammon-help";

/** How checkers are moved. Some languages have no text for it. */
export function showHelpMessage({ win }: CTabla): void {
  const text = Translation.t(HELP);
  void ShowOK(win, text === HELP ? texts[HELP] : text);
}
