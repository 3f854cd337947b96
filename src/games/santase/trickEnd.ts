import type { CSantase } from "./CSantase.ts";
import { Strelka } from "./rules.ts";
import { Phase } from "./table.ts";
import { startDraw } from "./talon.ts";

/** The second card has landed: the arrow shows who takes the trick, for a moment. */
export function closeTrick(game: CSantase): void {
  if (game.strelka > 0 || game.P1puska === 0 || game.P2puska === 0) return;
  const { winner, points } = Strelka(game);
  game.hand++;
  game.strelka = winner;
  game.vz.push(winner);
  game.score(winner, points);
  game.pace(4);
  game.Invalidate();
}

/** Takes the shown trick off the table; while there are cards to draw, both draw. */
export function collectStep(game: CSantase): void {
  if (game.strelka === 0 || game.endgame) return;
  game.KoiENaRed = game.KoiPuskaParvi = game.strelka;
  game.strelka = 0;
  game.clearTrick();
  if (game.Faza === Phase.open) startDraw(game, game.KoiPuskaParvi);
  game.restartClock();
  game.pace(3);
  game.Invalidate();
}
