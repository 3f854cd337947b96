import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { mayMoveForUser } from "../../framework/table/clock.ts";
import { computerMove } from "./ai/computerMove.ts";
import type { CSantase } from "./CSantase.ts";
import { endDeal } from "./dealEnd.ts";
import { goOn, makeMove, moveOf, play } from "./moves.ts";
import { forcedCard, legalCards } from "./rules.ts";
import { isOver } from "./scoring.ts";
import { handOf } from "./table.ts";

/** One step of the play: the seat on turn makes a move, unless somebody has to make up his mind. */
export async function playStep(game: CSantase): Promise<void> {
  if (game.Move || game.endgame) return;
  const seat = game.awaited;
  // A marriage wins at once, a trick when it has been taken.
  if (isOver(game) && game.VtoriPuska === 0) await endDeal(game);
  else if (seat === 0) return;
  else if (seat === 1 && !game.watch) helpUser(game);
  else if (game.message.Check()) playReceived(game);
  // Whoever has left has still made the moves that wait.
  else if (game.plays(seat)) play(game, computerMove(game, seat));
}

/** Takes the shown trick off the table. */
export async function collectStep(game: CSantase): Promise<void> {
  if (game.strelka === 0 || game.endgame) return;
  goOn(game);
  game.restartClock();
  if (isOver(game)) await endDeal(game);
}

function playReceived(game: CSantase): void {
  const received = game.message.Read() ?? "";
  if (!makeMove(game, moveOf(received))) game.log(`Santase - Karta=0 ca=${received}`);
}

/** The clock plays for a user who has not; a card without a choice can go by itself, too. */
function helpUser(game: CSantase): void {
  if (game.OP && game.online_timer <= 0) {
    if (mayMoveForUser(game)) playCard(game, legalCards(game)[0]);
  } else if (CGlobalSettings.automatic_release) playCard(game, forcedCard(game));
}

function playCard(game: CSantase, card: number): void {
  if (card > 0) play(game, handOf(game, 1).indexOf(card) + 1);
}
