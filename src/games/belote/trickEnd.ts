import type { CBelot4Players } from "./CBelot4Players.ts";
import { endDeal } from "./dealEnd.ts";
import { seats } from "./table.ts";
import { Strelka } from "./tricks.ts";

/** The fourth card has landed: the arrow shows who takes the trick, for a moment. */
export function closeTrick(game: CBelot4Players): void {
  if (game.strelka > 0 || seats.some((seat) => game.laid(seat) === 0)) return;
  const { winner, points } = Strelka(game);
  game.hand++;
  game.strelka = winner;
  game.vz[game.hand] = winner;
  game.cardPoints[winner % 2 === 1 ? 0 : 1] += points;
  game.pace(4);
  game.Invalidate();
}

/** Takes the shown trick off the table; after the last one the deal is scored. */
export async function collectStep(game: CBelot4Players): Promise<void> {
  if (game.strelka === 0) return;
  InitVziatka(game);
  if (game.hand === 8) await endDeal(game);
}

/** The winner leads the next trick (vziatka). */
function InitVziatka(game: CBelot4Players): void {
  game.KoiENaRed = game.KoiPuskaParvi = game.strelka;
  game.strelka = 0;
  game.clearTrick();
  game.restartClock();
  if (game.SP) game.pace(3);
  game.Invalidate();
}
