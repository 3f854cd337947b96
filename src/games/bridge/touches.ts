import { faceAt } from "../../framework/cards/faceAt.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { faceOf, handOf } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { legalNow } from "./play.ts";
import { PuskaneNaKarta } from "./playCard.ts";
import { shownCards } from "./shownCards.ts";

export function tapCard(game: CBridge, point: CPoint): void {
  if (!game.isUsersTurn) return;
  const face = faceAt(shownCards(game), point);
  const code = legalNow(game).find((code) => faceOf(code, game.Naddavane) === face);
  if (!code) return;
  PuskaneNaKarta(game, code);
  game.sit_out_count = 0;
}

/** What the pointer says of the card that it rests on: of the own hand, or of the dummy that the user plays. */
export function cursorAt(game: CBridge, point: CPoint): string {
  if (!game.isTrickOpen || game.Mor === 1) return "default";
  const face = faceAt(shownCards(game), point);
  const isAt = (code: number): boolean => faceOf(code, game.Naddavane) === face;
  const seat = [1, ...(game.Mor === 3 ? [3] : [])].find((seat) => handOf(game, seat).some(isAt));
  if (!seat) return "default";
  if (!game.isUsersTurn || seat !== game.KoiENaRed) return "wait";
  return legalNow(game).some(isAt) ? "pointer" : "no-drop";
}
