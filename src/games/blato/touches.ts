import { faceAt } from "../../framework/cards/faceAt.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { ScaleRect } from "../../framework/widgets/hitTests.ts";
import { plainCode } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { START_BUTTON } from "./layout.ts";
import { Phase } from "./phases.ts";
import { PuskaneNaKarta } from "./playCard.ts";
import { legalCards } from "./rules.ts";
import { shownCards } from "./shownCards.ts";
import { HAND, handOf, TALON } from "./table.ts";
import { endOwnSwap, swap } from "./talon.ts";

/** The slot of the user's card that is seen there, or of the talon's; 0 for none. */
function slotAt(game: CBlato, point: CPoint): number {
  const face = faceAt(shownCards(game), point);
  const slot = game.k.findIndex((code) => code > 0 && plainCode(code, game.Naddavane) === face);
  return slot <= HAND || slot >= TALON ? Math.max(0, slot) : 0;
}

function isAtStart(point: CPoint): boolean {
  const { x, y, width, height } = START_BUTTON;
  return ScaleRect(new CRect(x, y, x + width, y + height)).PtInRect(point);
}

export function tapTable(game: CBlato, point: CPoint): void {
  if (game.Faza === Phase.ownSwap) tapTalon(game, point);
  else tapCard(game, point);
}

function tapCard(game: CBlato, point: CPoint): void {
  const card = game.k[slotAt(game, point)];
  if (!game.isUsersTurn || !legalCards(game.ParviPuska, handOf(game.k, 1)).includes(card)) return;
  PuskaneNaKarta(game, card);
  game.sit_out_count = 0;
  game.tellStart();
}

/** A card of the talon is picked, or put back; then a card of the hand goes for it. */
function tapTalon(game: CBlato, point: CPoint): void {
  const slot = slotAt(game, point);
  if (isAtStart(point)) endOwnSwap(game);
  else if (slot >= TALON) game.SelectT = slot === game.SelectT ? 0 : slot;
  else if (game.SelectT > 0) swap(game, slot);
  game.Invalidate();
}

/** The picked card of the talon lies there: a second quick tap would put it back. */
export const isOnPicked = (game: CBlato, point: CPoint): boolean =>
  game.Faza === Phase.ownSwap && game.SelectT > 0 && slotAt(game, point) === game.SelectT;

/** What the pointer says of the thing that it rests on. */
export function cursorAt(game: CBlato, point: CPoint): string {
  const slot = slotAt(game, point);
  if (game.Faza === Phase.ownSwap) {
    const isUseful = slot >= TALON || (game.SelectT > 0 && slot > 0);
    return isUseful || isAtStart(point) ? "pointer" : "default";
  }
  if (game.Faza !== Phase.play || slot === 0 || slot > HAND) return "default";
  if (!game.isUsersTurn) return "wait";
  return legalCards(game.ParviPuska, handOf(game.k, 1)).includes(game.k[slot]) ? "pointer" : "no-drop";
}
