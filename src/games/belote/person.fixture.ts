import type { CCardGamesView } from "../../app/CCardGamesView.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { RandNumber } from "../../framework/chance.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { ownCardX } from "./layout.ts";
import { ProverkaCursor } from "./legality.ts";
import { canPause } from "./touches.ts";

/** Where on the screen the middle of a finger is that touches the table here. */
function onScreen(x: number, y: number): [x: number, y: number] {
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  return [positionLeft + (x + 9) * scale, positionTop + (y + 9) * scale];
}

/** Taps on a card of the own hand. */
export function tapCard({ b4: game, touches }: CCardGamesView, place: number): void {
  const { x, y } = game.CardsPos[place];
  touches.press(...onScreen(ownCardX(place, x), y));
}

function bid({ m_n }: CBelot4Players): void {
  const bids = [0, 0, 0, 1, 2, 3, 4, 5, 6, 7, 8].filter((bid) => m_n.allows(bid));
  m_n.say(bids[RandNumber(bids.length)]);
}

function announce({ m_ann }: CBelot4Players): void {
  if (RandNumber(4) === 0) m_ann.toggle(RandNumber(m_ann.rows.length));
  m_ann.Exit();
}

/** Any card now and then, and mostly one that is allowed. */
function cardToPlay(game: CBelot4Players): number {
  const places = Array.from({ length: 8 - game.hand }, (_, i) => i + 1);
  const offered = RandNumber(5) === 0 ? places : places.filter((place) => ProverkaCursor(game, place));
  return offered[RandNumber(offered.length)];
}

/** A watcher who wants to play presses long on a player's name: if it is a computer's, he gets its seat. */
function askForSeat({ b4: game, touches }: CCardGamesView): void {
  const { x, y } = game.NamePos[2 + RandNumber(3)];
  touches.longPress(...onScreen(x, y));
}

/** A person who does whatever is asked of him, at random. */
export function act(win: CCardGamesView): void {
  const { b4: game, dialogs, touches } = win;
  if (dialogs.boxes.length > 0) dialogs.boxes.at(-1)?.close(RandNumber(5) > 0);
  else if (game.m_n.shown) bid(game);
  else if (game.m_ann.shown) announce(game);
  else if (game.m_rez.shown) game.m_rez.OnOK();
  else if (game.m_orez.shown) game.m_orez.OnOK();
  else if (game.watch && RandNumber(200) === 0) askForSeat(win);
  else if (canPause(game) && RandNumber(50) === 0)
    touches.press(...onScreen(game.pause_rect.left, game.pause_rect.top));
  else if (game.isUsersTurn) tapCard(win, cardToPlay(game));
}
