import type { CCardGamesView } from "../../app/CCardGamesView.ts";
import { CGlobalSettings } from "../../app/CGlobalSettings.ts";
import { RandNumber } from "../../framework/chance.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { ownCardX } from "./layout.ts";
import { ProverkaCursor } from "./legality.ts";

/** So long a person waits between two taps: two quick ones are a double tap. */
export const PATIENCE = 600;

/** The same chance for the same seed. */
export function seeded(seed: number): () => number {
  let state = seed;
  return () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647;
}

/** Taps on a card of the own hand, as a finger does. */
export function tapCard({ b4: game, touches }: CCardGamesView, place: number): void {
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  const { x, y } = game.CardsPos[place];
  touches.press(positionLeft + (ownCardX(place, x) + 9) * scale, positionTop + (y + 9) * scale);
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

/** A person who does whatever is asked of him, at random. */
export function act(win: CCardGamesView): void {
  const { b4: game, dialogs } = win;
  if (dialogs.boxes.length > 0) dialogs.boxes.at(-1)?.close(RandNumber(5) > 0);
  else if (game.m_n.shown) bid(game);
  else if (game.m_ann.shown) announce(game);
  else if (game.m_rez.shown) game.m_rez.OnOK();
  else if (game.m_orez.shown) game.m_orez.OnOK();
  else if (game.isUsersTurn) tapCard(win, cardToPlay(game));
}
