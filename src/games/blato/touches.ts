import { PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { ScaleRect } from "../../framework/widgets/hitTests.ts";
import type { CBlato } from "./CBlato.ts";
import { openTalonPlace, ownCardX, START_BUTTON } from "./layout.ts";
import { Phase } from "./phases.ts";
import { PuskaneNaKarta } from "./playCard.ts";
import { legalCards } from "./rules.ts";
import { handOf, LAST_SLOT, TALON } from "./table.ts";
import { endOwnSwap, swap } from "./talon.ts";

const isIn = (point: CPoint, x: number, y: number, width: number, height: number): boolean =>
  ScaleRect(new CRect(x, y, x + width, y + height)).PtInRect(point);

/** The slot of the own hand at whose card the point lies, 0 for none: later cards cover the earlier ones. */
function ownSlotAt({ CardsPos, k }: CBlato, point: CPoint): number {
  const count = handOf(k, 1).length;
  for (let slot = count; slot > 0; slot--)
    if (isIn(point, ownCardX(slot, count), CardsPos[slot].y, PLAYER_CARD_WIDTH, PLAYER_CARD_HEIGHT))
      return slot;
  return 0;
}

function talonSlotAt(point: CPoint): number {
  for (let slot = TALON; slot <= LAST_SLOT; slot++) {
    const { x, y } = openTalonPlace(slot);
    if (isIn(point, x, y, PLAYER_CARD_WIDTH, PLAYER_CARD_HEIGHT)) return slot;
  }
  return 0;
}

const isAtStart = (point: CPoint): boolean =>
  isIn(point, START_BUTTON.x, START_BUTTON.y, START_BUTTON.width, START_BUTTON.height);

export function tapTable(game: CBlato, point: CPoint): void {
  if (game.Faza === Phase.ownSwap) tapTalon(game, point);
  else tapCard(game, point);
}

function tapCard(game: CBlato, point: CPoint): void {
  const card = game.k[ownSlotAt(game, point)];
  if (!card || !game.isUsersTurn || !legalCards(game.ParviPuska, handOf(game.k, 1)).includes(card)) return;
  PuskaneNaKarta(game, card);
  game.sit_out_count = 0;
  game.tellStart();
}

/** A card of the talon is picked, or put back; then a card of the hand goes for it. */
function tapTalon(game: CBlato, point: CPoint): void {
  const slot = talonSlotAt(point);
  if (isAtStart(point)) endOwnSwap(game);
  else if (slot > 0) game.SelectT = slot === game.SelectT ? 0 : slot;
  else if (game.SelectT > 0) swap(game, ownSlotAt(game, point));
  game.Invalidate();
}

/** The picked card of the talon lies there: a second quick tap would put it back. */
export const isOnPicked = (game: CBlato, point: CPoint): boolean =>
  game.Faza === Phase.ownSwap && game.SelectT > 0 && talonSlotAt(point) === game.SelectT;

/** What the pointer says of the thing that it rests on. */
export function cursorAt(game: CBlato, point: CPoint): string {
  if (game.Faza === Phase.ownSwap) {
    const isUseful = talonSlotAt(point) > 0 || (game.SelectT > 0 && ownSlotAt(game, point) > 0);
    return isUseful || isAtStart(point) ? "pointer" : "default";
  }
  const card = game.Faza === Phase.play && game.k[ownSlotAt(game, point)];
  if (!card) return "default";
  if (!game.isUsersTurn) return "wait";
  return legalCards(game.ParviPuska, handOf(game.k, 1)).includes(card) ? "pointer" : "no-drop";
}
