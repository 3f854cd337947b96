import type { CBridge } from "./CBridge.ts";
import { endDeal } from "./dealEnd.ts";
import { Phase } from "./phases.ts";
import { trickOf } from "./rules.ts";

/** Takes a full trick off the table; after the last one all hands are shown, and then the deal is scored. */
export async function collectStep(game: CBridge): Promise<void> {
  if (game.Move) return;
  if (trickOf(game).length === 4) PribiraneViziatka(game);
  else if (game.Faza === Phase.over) showHands(game);
  else if (game.Faza === Phase.shown && mayScore(game)) await endDeal(game);
}

/** (Pribirane na vziatka: collecting the trick.) */
function PribiraneViziatka(game: CBridge): void {
  game.clearTrick();
  game.restartClock();
  game.pace(3);
  if (game.Faza === Phase.over) showHands(game);
  game.Invalidate();
}

/** The hands as they were dealt. */
function showHands(game: CBridge): void {
  game.Faza = Phase.shown;
  game.k = [...game.NachalniKarti];
  game.strelka = 0;
  game.pace(4);
  game.Invalidate();
}

/** The host of an IMP match waits until everybody has read his score. */
const mayScore = ({ isEveryoneReady, Server, type }: CBridge): boolean =>
  !Server || type === 1 || isEveryoneReady;
