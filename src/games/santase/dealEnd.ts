import { addToHistory } from "../../framework/history.ts";
import { SendBeginGameToWaitPlayers } from "../../framework/table/host.ts";
import { describeMatch, startAgain } from "../../framework/table/matchEnd.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CSantase } from "./CSantase.ts";
import { MATCH, scoreDeal } from "./scoring.ts";

/** The deal is scored, and the next deal or the end of the match follows. */
export async function endDeal(game: CSantase): Promise<void> {
  game.endgame = true;
  // Whoever has taken over the table, too, deals only after he has read the score.
  game.PG[1] = false;
  game.tellStart();
  const [ours, theirs] = scoreDeal(game);
  game.total = [game.total[0] + ours, game.total[1] + theirs];
  game.Invalidate();
  if (game.watch) return;

  const { total } = game;
  const [, own, other] = game.Name;
  const isWon = total[0] > total[1];
  const isMatchOver = Math.max(...total) >= MATCH;
  // A decided match counts even if the user leaves the table now.
  if (isMatchOver) void addToHistory("Santase", describeMatch(own, other, total), isWon);
  game.restartClock();
  game.tell(`X|${total.join(" : ")}`);
  // If he has opened the score himself, he reads the result there.
  await game.win.stay(game.m_rez.DoModal());
  const message = `${Translation.t("The game profit2")} ${isWon ? own : other}`;
  if (isMatchOver && !(await startAgain(game, { isWon, score: total, message }))) return;
  // A new host may have dealt before the score was read.
  if (game.endgame) nextDeal(game);
}

/** Against the computer the next deal begins; online everybody has to be ready. */
function nextDeal(game: CSantase): void {
  if (game.SP) {
    game.InitGame();
    return;
  }
  dropMoves(game);
  if (game.Server) SendBeginGameToWaitPlayers(game, () => game.tell(`$|u|${game.total[1]}|${game.total[0]}`));
  else game.tell("R");
  game.PG[1] = true;
  game.restartClock();
  game.Invalidate();
}

/** Nobody makes a move after the end of a deal. */
function dropMoves(game: CSantase): void {
  if (game.message.Check()) game.log(`Ostanalo saobshtenie Karti:${game.message.GetAll()}`);
  game.message.Clear();
}
