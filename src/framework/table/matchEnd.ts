import { Translation } from "../../translations/Translation.ts";
import { AskYesNo, ShowOK } from "../boxes.ts";
import type { CMain } from "../CMain.ts";
import { getCDateTime } from "../stamps.ts";

/** A finished match as the local results list it: both sides, and what each has. */
export const describeMatch = (
  ours: string,
  theirs: string,
  score: readonly number[],
  between = " - ",
): string =>
  `${getCDateTime()} ${ours} ${Translation.t("against")} ${theirs} ${Translation.t("scoring")} : ${score.join(between)}`;

/** Says who has won and asks for another match; false when the user has had enough. */
export async function startAgain(
  game: CMain,
  {
    isWon,
    place = isWon ? 1 : 0,
    score,
    message,
  }: {
    readonly isWon: boolean;
    /** Where each plays for himself, the winners have the first one. */
    readonly place?: number;
    readonly score: readonly number[];
    readonly message: string;
  },
): Promise<boolean> {
  game.tell(`$|n|${place}|${score.join(" : ")}`);
  const { win } = game;
  await win.stay(ShowOK(win, message));
  game.tell(`X|${score.map(() => 0).join(" : ")}`);
  if (await win.stay(AskYesNo(win, "New Game"))) return true;
  win.start.OnNewGame();
  void win.advertising.showAd();
  return false;
}
