import { faceAt } from "../../framework/cards/faceAt.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { faceOf } from "./cards.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { ProverkaCursor } from "./legality.ts";
import { Phase } from "./phases.ts";
import { PuskaneNaKarta } from "./playCard.ts";
import { shownCards } from "./shownCards.ts";

/** The slot of the own card that is seen there, 0 for none. */
function slotAt(game: CBelot4Players, point: CPoint): number {
  if (game.Faza !== Phase.play) return 0;
  const face = faceAt(shownCards(game), point);
  return 1 + game.k.slice(1, 9).findIndex((code) => code > 0 && faceOf(code, game.Naddavane) === face);
}

export async function tapCard(game: CBelot4Players, point: CPoint): Promise<void> {
  const slot = slotAt(game, point);
  if (slot === 0 || !game.isUsersTurn || !ProverkaCursor(game, slot)) return;
  await PuskaneNaKarta(game, slot);
  game.sit_out_count = 0;
  game.tellStart();
}

/** What the pointer says of the card that it rests on. */
export function cursorAt(game: CBelot4Players, point: CPoint): string {
  const slot = slotAt(game, point);
  if (slot === 0) return "default";
  if (!game.isUsersTurn) return "wait";
  return ProverkaCursor(game, slot) ? "pointer" : "no-drop";
}
