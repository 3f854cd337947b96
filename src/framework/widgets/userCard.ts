import { EXTRA_SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import type { CMain } from "../CMain.ts";
import { CRect } from "../geometry.ts";
import { isPerson } from "../isPerson.ts";
import { IntToString } from "../numbers.ts";
import { Translation } from "../../translations/Translation.ts";
import { GetTextExtent } from "./hitTests.ts";

/** Screen units: the card does not follow the scale. */
const CARD = { width: 150, height: 130 };
/** What lies around the lines. */
const FRAMES = 126;

/** Whose card is shown: the first seat whose name was tapped, 0 for none. */
export function shownSeat(game: CMain): number {
  const first = game.watch ? 1 : 2;
  const seat = game.show_user.findIndex(
    (show, seat) => show && seat >= first && seat <= game.Players && isPerson(game.Name[seat]),
  );
  return game.OP ? Math.max(0, seat) : 0;
}

/** The lines of a player's card. */
export function userLines(game: CMain, seat: number): string[] {
  const user = game.details[seat];
  const sex = { "1": Translation.t("Man"), "2": Translation.t("Woman") }[user.sex ?? ""] ?? "-";
  const values = {
    Name: user.name,
    Country: Translation.t(user.country ?? "-"),
    City: user.city,
    Language: Translation.t(user.language ?? "-"),
    Sex: sex,
    Age: user.age === "0" ? "-" : user.age,
    Description: user.description,
    Rating: IntToString(game.rating[seat]),
  };
  return Object.entries(values).map(([label, value]) => `${Translation.t(label)}: ${value ?? "-"}`);
}

/** About where the card lies, in screen units from the surface's corner. */
export function userCardPlace(game: CMain, seat: number): CRect {
  const { positionLeft, scale, WindowWidth } = CGlobalSettings;
  const lengths = userLines(game, seat).map((line) => GetTextExtent(line, EXTRA_SMALL_FONT_SIZE).cx);
  const width = FRAMES + Math.max(...lengths);
  const { x, y } = game.NamePos[seat];
  const right = WindowWidth - positionLeft - width;
  const left = Math.max(0, Math.min(x * scale - (x > 500 ? CARD.width : 0), right));
  const top = y * scale - (y > 350 ? CARD.height : 0);
  return new CRect(left, top, left + width, top + CARD.height);
}
