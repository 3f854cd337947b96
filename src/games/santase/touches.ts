import { CARD_HEIGHT, CARD_WIDTH } from "../../framework/AppConstants.ts";
import { faceAt } from "../../framework/cards/faceAt.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { ScaleRect } from "../../framework/widgets/hitTests.ts";
import { faceOf } from "./cards.ts";
import type { CSantase } from "./CSantase.ts";
import type { Move } from "./deal.ts";
import { talonLabel } from "./layout.ts";
import { play } from "./moves.ts";
import { legalCards, talonMove } from "./rules.ts";
import { shownCards } from "./shownCards.ts";
import { handOf, OPEN_TRUMP, Phase } from "./table.ts";

const isIn = (point: CPoint, x: number, y: number, width: number, height: number): boolean =>
  ScaleRect(new CRect(x, y, x + width, y + height)).PtInRect(point);

/** The card of the own hand that is seen there, 0 for none. */
function cardAt(game: CSantase, point: CPoint): number {
  const face = faceAt(shownCards(game), point);
  return handOf(game, 1).find((code) => faceOf(code, game.Naddavane) === face) ?? 0;
}

/** The open trump, or the words over it. */
export function isAtTalon({ CardsPos }: CSantase, point: CPoint): boolean {
  const { x, y } = CardsPos[OPEN_TRUMP];
  return (
    isIn(point, x, y, CARD_WIDTH, CARD_HEIGHT) ||
    isIn(point, x, talonLabel.y, 2 * CARD_WIDTH, y - talonLabel.y)
  );
}

/** What the user does by touching the table there. */
function moveAt(game: CSantase, point: CPoint): Move | undefined {
  if (!game.isUsersTurn) return undefined;
  if (isAtTalon(game, point)) return talonMove(game, 1);
  const card = cardAt(game, point);
  return legalCards(game).includes(card) ? handOf(game, 1).indexOf(card) + 1 : undefined;
}

export function tapTalonOrCard(game: CSantase, point: CPoint): void {
  const move = moveAt(game, point);
  if (!move) return;
  play(game, move);
  game.sit_out_count = 0;
  game.tellStart();
}

/** What the pointer says of the card that it rests on. */
export function cursorAt(game: CSantase, point: CPoint): string {
  if (moveAt(game, point)) return "pointer";
  if (game.Faza < Phase.open) return "default";
  if (cardAt(game, point) > 0) return game.isUsersTurn ? "no-drop" : "wait";
  return isAtTalon(game, point) ? "no-drop" : "default";
}
