import type { CBlato } from "./CBlato.ts";
import { endDeal } from "./dealEnd.ts";
import { noteTrick } from "./knowledge.ts";
import { Strelka } from "./rules.ts";
import { HAND, seats } from "./table.ts";

/** The third card has landed: the arrow shows who takes the trick, for a moment. */
export function closeTrick(game: CBlato): void {
  if (game.strelka > 0 || seats.some((seat) => game.laid(seat) === 0)) return;
  const winner = Strelka(game);
  game.hand++;
  game.strelka = winner;
  game.tricks[winner]++;
  game.vz.push(winner);
  game.pace(4);
  game.Invalidate();
}

/** Takes the shown trick off the table; after the last one the deal is scored. */
export async function collectStep(game: CBlato): Promise<void> {
  if (game.strelka === 0 || game.Move) return;
  InitVziatka(game);
  if (game.hand === HAND) await endDeal(game);
}

/** The winner leads the next trick (vziatka). */
function InitVziatka(game: CBlato): void {
  noteTrick(game);
  game.KoiENaRed = game.KoiPuskaParvi = game.strelka;
  game.strelka = 0;
  game.clearTrick();
  game.restartClock();
  game.pace(3);
  game.Invalidate();
}
