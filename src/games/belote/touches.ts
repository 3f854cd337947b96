import { CARD_WIDTH, PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { type CPoint, CRect } from "../../framework/geometry.ts";
import { ScaleRect } from "../../framework/widgets/hitTests.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { OWN_STEP, ownCardX } from "./layout.ts";
import { ProverkaCursor } from "./legality.ts";
import { Phase } from "./phases.ts";
import { PuskaneNaKarta } from "./playCard.ts";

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

export async function tapCard(game: CBelot4Players, point: CPoint): Promise<void> {
  // Between two cards a tap is not clear.
  const slot = cardAt(game, point, CARD_WIDTH);
  if (slot === 0 || !game.isUsersTurn || !ProverkaCursor(game, slot)) return;
  await PuskaneNaKarta(game, slot);
  game.sit_out_count = 0;
  game.tellStart();
}

/** What the pointer says of the card that it rests on. */
export function cursorAt(game: CBelot4Players, point: CPoint): string {
  const slot = game.Faza === Phase.play ? cardAt(game, point, CARD_WIDTH + OWN_STEP) : 0;
  if (slot === 0) return "default";
  if (!game.isUsersTurn) return "wait";
  return ProverkaCursor(game, slot) ? "pointer" : "no-drop";
}
