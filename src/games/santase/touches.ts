import {
  CARD_HEIGHT,
  CARD_WIDTH,
  PLAYER_CARD_HEIGHT,
  PLAYER_CARD_WIDTH,
} from "../../framework/AppConstants.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { ScaleRect } from "../../framework/widgets/hitTests.ts";
import type { CSantase } from "./CSantase.ts";
import { ownCardX } from "./layout.ts";
import { legalSlots } from "./play.ts";
import { PuskaneNaKarta } from "./playCard.ts";
import { mayTouchTalon, TRUMP_NINE } from "./rules.ts";
import { handOf, OPEN_TRUMP, Phase } from "./table.ts";
import { Close, startExchange } from "./talon.ts";

const isIn = (point: CPoint, x: number, y: number, width: number, height: number): boolean =>
  ScaleRect(new CRect(x, y, x + width, y + height)).PtInRect(point);

/** The place in the own hand at whose card the point lies, 0 for none. */
function cardAt(game: CSantase, point: CPoint): number {
  const isAt = (slot: number): boolean => {
    const { x, y } = game.CardsPos[slot];
    return isIn(point, ownCardX(slot, x), y, PLAYER_CARD_WIDTH, PLAYER_CARD_HEIGHT);
  };
  return handOf(game, 1).findIndex((_, i) => isAt(i + 1)) + 1;
}

function isAtTalon({ CardsPos }: CSantase, point: CPoint): boolean {
  const { x, y } = CardsPos[OPEN_TRUMP];
  return isIn(point, x, y, CARD_WIDTH, CARD_HEIGHT);
}

export function tapTalonOrCard(game: CSantase, point: CPoint): void {
  if (!game.isUsersTurn) return;
  if (mayTouchTalon(game, 1) && isAtTalon(game, point)) {
    touchTalon(game);
    return;
  }
  const slot = cardAt(game, point);
  if (!legalSlots(game).includes(slot)) return;
  PuskaneNaKarta(game, slot);
  game.sit_out_count = 0;
  game.tellStart();
}

/** The user takes the open trump for his nine, or closes the talon. */
function touchTalon(game: CSantase): void {
  const holdsNine = handOf(game, 1).includes(TRUMP_NINE);
  game.tell(holdsNine ? "$|a" : "$|d");
  if (holdsNine) startExchange(game, 1);
  else Close(game, 1);
}

/** What the pointer says of the card that it rests on. */
export function cursorAt(game: CSantase, point: CPoint): string {
  if (game.Faza < Phase.open) return "default";
  if (isAtTalon(game, point)) return game.isUsersTurn && mayTouchTalon(game, 1) ? "pointer" : "no-drop";
  const slot = cardAt(game, point);
  if (slot === 0) return "default";
  if (!game.isUsersTurn) return "wait";
  return legalSlots(game).includes(slot) ? "pointer" : "no-drop";
}
