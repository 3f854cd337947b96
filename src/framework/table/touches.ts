import { platformName } from "../../platform/device";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import type { CMain } from "../CMain.ts";
import { isPerson } from "../isPerson.ts";
import { type CPoint, CRect } from "../geometry.ts";
import { userPage } from "../sitePages.ts";
import { GetTextExtent, ScaleRect } from "../widgets/hitTests.ts";
import { shownSeat, userCardPlace } from "../widgets/userCard.ts";

/** What a touch means at every table, whatever is played there: names, bubbles and the pause. */

/** Seconds that a player may pause the table. */
export const PAUSE = 180;

/** The user can stop the clock once in a match, while it runs for him. */
export const canPause = (game: CMain): boolean =>
  game.OP && !game.watch && game.hasCompany && game.isUsersTurn && game.pause === 0;

/** A finger needs more room than the button takes. */
const AROUND = 14;

function isAtPause({ pause_rect: { left, top, right, bottom } }: CMain, point: CPoint): boolean {
  return ScaleRect(new CRect(left - AROUND, top - AROUND, right + AROUND, bottom + AROUND)).PtInRect(point);
}

function pause(game: CMain): void {
  game.pause = 1;
  game.online_timer = PAUSE;
  game.win.wire.SendGame(`*|A|${game.Name[1]}`);
  void game.win.advertising.showAd();
}

/** A player's card lies there over the table, and whoever touches it sees nothing of what is below. */
function isOnUserCard(game: CMain, point: CPoint): boolean {
  const seat = shownSeat(game);
  return seat > 0 && userCardPlace(game, seat).PtInRect(point);
}

/** A tap on what every table has. True when it may still mean a move. */
export function tapTable(game: CMain, point: CPoint): boolean {
  const isCovered = isOnUserCard(game, point);
  if (game.OP) {
    game.chat_message.fill("");
    tapName(game, point);
    game.Invalidate();
  }
  if (isCovered) return false;
  const isPause = canPause(game) && isAtPause(game, point);
  if (isPause) pause(game);
  return !game.watch && !isPause;
}

/** A long press of a watcher on a computer's name: he leaves for the lobby, which takes him to that seat. */
export function longPress(game: CMain, point: CPoint): void {
  const seat = nameAt(game, point);
  if (seat < 2 || isPerson(game.Name[seat])) return;
  // The lobby keeps the table's password for him.
  game.win.m_dbo.auto_connect = game.Name[1];
  game.win.tables.GoToLobby();
}

/** In screen units: on a small table the names are higher than their places, and fingers are no smaller. */
const LEAST_HEIGHT = 24;

/** The seat whose name is touched, 0 for none. */
function nameAt({ Name, NamePos, Players }: CMain, point: CPoint): number {
  const around = Math.max(0, LEAST_HEIGHT / CGlobalSettings.scale - 20) / 2;
  const isTouched = (name: string, seat: number): boolean => {
    const { x, y } = NamePos[seat];
    const { cx } = GetTextExtent(name, 13);
    const place = new CRect(x - around, y - around, x + cx + around, y + 20 + around);
    return name !== "" && ScaleRect(place).PtInRect(point);
  };
  return Math.max(0, Name.slice(0, Players + 1).findIndex(isTouched));
}

/** The other player whose name is touched, 0 for none. */
function playerAt(game: CMain, point: CPoint): number {
  const seat = nameAt(game, point);
  return seat >= (game.watch ? 1 : 2) && isPerson(game.Name[seat]) ? seat : 0;
}

/** Shows the card of that player alone, with seat 0 nobody's. Whoever has switched the cards off sees none. */
function showPlayer(game: CMain, seat: number): void {
  const shown = game.show_user.map((_, other) => CGlobalSettings.show_pictures && seat > 0 && other === seat);
  if (shown.join() === game.show_user.join()) return;
  game.show_user = shown;
  game.Invalidate();
}

/** A tap on a name shows the player's card; on a page, where the pointer has done so, it opens his own page. */
function tapName(game: CMain, point: CPoint): void {
  const seat = playerAt(game, point);
  if (platformName === "web" && seat > 0 && game.show_user[seat]) {
    showPlayer(game, 0);
    game.win.webPages.openPage(userPage(game.Name[seat]));
  } else showPlayer(game, seat);
}

/** The pointer of a page rests there: `cursorAt` says what it can do with the game's own things. */
export function hover(game: CMain, point: CPoint): void {
  if (game.OP) showPlayer(game, playerAt(game, point));
  const isOnPause = canPause(game) && isAtPause(game, point);
  const cursor = game.watch ? "not-allowed" : isOnPause ? "pointer" : game.cursorAt(point);
  if (cursor === game.cursor) return;
  game.cursor = cursor;
  game.Invalidate();
}
