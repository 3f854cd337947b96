import { CARD_WIDTH, PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { withQuery } from "../../framework/withQuery.ts";
import { isPerson } from "../../framework/CMain.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { GetTextExtent, ScaleRect } from "../../framework/widgets/hitTests.ts";
import { platformName } from "../../platform/device";
import { Translation } from "../../translations/Translation.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { OWN_STEP, ownCardX } from "./layout.ts";
import { ProverkaCursor } from "./legality.ts";
import { Phase } from "./phases.ts";
import { PuskaneNaKarta } from "./playCard.ts";
import { seats } from "./table.ts";

const PAUSE = 180;

/** The user can stop the clock once in a match, while it runs for him. */
export const canPause = (game: CBelot4Players): boolean =>
  game.OP && !game.watch && game.hasCompany && game.isUsersTurn && game.pause === 0;

/** A finger needs more room than the button takes. */
const AROUND = 14;

function isAtPause({ pause_rect: { left, top, right, bottom } }: CBelot4Players, point: CPoint): boolean {
  return ScaleRect(new CRect(left - AROUND, top - AROUND, right + AROUND, bottom + AROUND)).PtInRect(point);
}

/** The place in the own hand at whose strip the point lies, 0 for none. The last card shows whole. */
function cardAt({ CardsPos, hand }: CBelot4Players, point: CPoint, strip: number): number {
  const last = 8 - hand;
  for (let slot = 1; slot <= last; slot++) {
    const left = ownCardX(slot, CardsPos[slot].x);
    const width = slot === last ? PLAYER_CARD_WIDTH : strip;
    const top = CardsPos[slot].y;
    if (ScaleRect(new CRect(left, top, left + width, top + PLAYER_CARD_HEIGHT)).PtInRect(point)) return slot;
  }
  return 0;
}

export async function tap(game: CBelot4Players, point: CPoint): Promise<void> {
  if (game.OP) {
    game.chat_message.fill("");
    tapName(game, point);
    game.Invalidate();
  }
  if (game.watch) return;
  if (canPause(game) && isAtPause(game, point)) pause(game);
  // Between two cards a tap is not clear.
  const slot = cardAt(game, point, CARD_WIDTH);
  if (slot === 0 || !game.isUsersTurn || !ProverkaCursor(game, slot)) return;
  await PuskaneNaKarta(game, slot);
  game.sit_out_count = 0;
  game.tellStart();
}

function pause(game: CBelot4Players): void {
  game.pause = 1;
  game.online_timer = PAUSE;
  game.win.wire.SendGame(`*|A|${game.Name[1]}`);
  void game.win.advertising.showAd();
}

/** A long press of a watcher on a computer's name: he leaves for the lobby, which takes him to that seat. */
export function longPress(game: CBelot4Players, point: CPoint): void {
  const seat = nameAt(game, point);
  if (!game.watch || seat < 2 || isPerson(game.Name[seat])) return;
  const owner = game.Name[1];
  game.win.tables.GoToLobby();
  game.win.m_dbo.auto_connect = owner;
}

// The names of the players

/** The seat whose name is touched, 0 for none. */
function nameAt({ Name, NamePos }: CBelot4Players, point: CPoint): number {
  const isTouched = (seat: number): boolean => {
    const { x, y } = NamePos[seat];
    const { cx } = GetTextExtent(Name[seat], 13);
    return Name[seat] !== "" && ScaleRect(new CRect(x, y, x + cx, y + 20)).PtInRect(point);
  };
  return seats.find(isTouched) ?? 0;
}

/** The other player whose name is touched, 0 for none. */
function playerAt(game: CBelot4Players, point: CPoint): number {
  const seat = nameAt(game, point);
  return seat >= (game.watch ? 1 : 2) && isPerson(game.Name[seat]) ? seat : 0;
}

/** Shows the card of that player alone, with seat 0 nobody's. */
function showPlayer(game: CBelot4Players, seat: number): void {
  const shown = game.show_user.map((_, other) => seat > 0 && other === seat);
  if (shown.join() === game.show_user.join()) return;
  game.show_user = shown;
  game.Invalidate();
}

/** A tap on a name shows the player's card; on a page, where the pointer has done so, it opens his own page. */
function tapName(game: CBelot4Players, point: CPoint): void {
  const seat = playerAt(game, point);
  const isShown = game.show_user[seat];
  if (platformName === "web" && seat > 0 && isShown) {
    showPlayer(game, 0);
    const page = `${Translation.t("domain")}/server/public/show_user.php`;
    game.win.webPages.openPage(withQuery(page, { username: game.Name[seat] }));
  } else if (CGlobalSettings.show_pictures) showPlayer(game, seat);
}

// The pointer of a page

/** What the pointer says of the place that it rests on. */
function cursorAt(game: CBelot4Players, point: CPoint): string {
  if (game.watch) return "not-allowed";
  if (canPause(game) && isAtPause(game, point)) return "pointer";
  const slot = game.Faza === Phase.play ? cardAt(game, point, CARD_WIDTH + OWN_STEP) : 0;
  if (slot === 0) return "default";
  if (!game.isUsersTurn) return "wait";
  return ProverkaCursor(game, slot) ? "pointer" : "no-drop";
}

export function hover(game: CBelot4Players, point: CPoint): void {
  if (game.OP && CGlobalSettings.show_pictures) showPlayer(game, playerAt(game, point));
  const cursor = cursorAt(game, point);
  if (cursor === game.cursor) return;
  game.cursor = cursor;
  game.Invalidate();
}
