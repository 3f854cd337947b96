import { CARD_HEIGHT, CARD_WIDTH, PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../AppConstants.ts";
import { type CPoint, CRect } from "../geometry.ts";
import { ScaleRect } from "../widgets/hitTests.ts";
import type { ShownCard } from "./ShownCard.ts";

/** The picture of the uppermost card under a finger, 0 for none: whatever is seen of a card can be touched. */
export function faceAt(cards: readonly ShownCard[], point: CPoint): number {
  const touched = cards.filter(({ isGone, isLarge, x, y }) => {
    const [width, height] = isLarge ? [PLAYER_CARD_WIDTH, PLAYER_CARD_HEIGHT] : [CARD_WIDTH, CARD_HEIGHT];
    return !isGone && ScaleRect(new CRect(x, y, x + width, y + height)).PtInRect(point);
  });
  return touched.sort((a, b) => b.height - a.height)[0]?.face ?? 0;
}
