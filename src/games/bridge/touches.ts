import {
  CARD_HEIGHT,
  CARD_WIDTH,
  PLAYER_CARD_HEIGHT,
  PLAYER_CARD_WIDTH,
} from "../../framework/AppConstants.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { ScaleRect } from "../../framework/widgets/hitTests.ts";
import { faceOf, handOf } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { legalNow } from "./play.ts";
import { PuskaneNaKarta } from "./playCard.ts";
import { shownCards } from "./shownCards.ts";

/** The picture of the uppermost card under a finger, 0 for none. */
function faceAt(game: CBridge, point: CPoint): number {
  const touched = shownCards(game).filter(({ isGone, isLarge, x, y }) => {
    const [width, height] = isLarge ? [PLAYER_CARD_WIDTH, PLAYER_CARD_HEIGHT] : [CARD_WIDTH, CARD_HEIGHT];
    return !isGone && ScaleRect(new CRect(x, y, x + width, y + height)).PtInRect(point);
  });
  return touched.sort((a, b) => b.height - a.height)[0]?.face ?? 0;
}

export function tapCard(game: CBridge, point: CPoint): void {
  if (!game.isUsersTurn) return;
  const face = faceAt(game, point);
  const code = legalNow(game).find((code) => faceOf(code, game.Naddavane) === face);
  if (!code) return;
  PuskaneNaKarta(game, code);
  game.sit_out_count = 0;
}

/** What the pointer says of the card that it rests on: of the own hand, or of the dummy that the user plays. */
export function cursorAt(game: CBridge, point: CPoint): string {
  if (!game.isTrickOpen || game.Mor === 1) return "default";
  const face = faceAt(game, point);
  const isAt = (code: number): boolean => faceOf(code, game.Naddavane) === face;
  const seat = [1, ...(game.Mor === 3 ? [3] : [])].find((seat) => handOf(game, seat).some(isAt));
  if (!seat) return "default";
  if (!game.isUsersTurn || seat !== game.KoiENaRed) return "wait";
  return legalNow(game).some(isAt) ? "pointer" : "no-drop";
}
