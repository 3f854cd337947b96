import { ShowOK } from "../../framework/boxes.ts";
import { addToHistory } from "../../framework/history.ts";
import { describeMatch, startAgain } from "../../framework/table/matchEnd.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { nextDeal } from "./nextDeal.ts";
import { Phase } from "./phases.ts";
import { sendScoreToWatchers } from "./scoreMessages.ts";
import { type DealScore, scoreDeal } from "./scoring.ts";

/** The match ends here, unless the score is even or the deal was a capot. */
export const MATCH = 151;

/** The partners of a side, by its first seat. */
const side = (names: readonly string[], seat: number): string =>
  `${names[seat]} ${Translation.t("and")} ${names[seat + 2]}`;

/** All tricks are played: the deal is scored, and the next deal or the end of the match follows. */
export async function endDeal(game: CBelot4Players): Promise<void> {
  if (game.watch) {
    nextDeal(game);
    return;
  }
  if (game.OP) game.Faza = Phase.scoring;
  const names = [...game.Name];
  const score = scoreDeal(game);
  game.Visiashti = score.Visiashti;
  const [ours, theirs] = score.gamePoints;
  const totals = [game.m_orez.m_rez1 + ours, game.m_orez.m_rez2 + theirs];
  const isOver = Math.max(...totals) >= MATCH && totals[0] !== totals[1] && !score.capot;
  // A decided match counts even if the user leaves the table now.
  if (isOver)
    void addToHistory("Belot4", describeMatch(side(names, 1), side(names, 2), totals), totals[0] > totals[1]);

  game.restartClock();
  await game.win.stay(game.m_rez.DoModal(names, game, score));
  game.restartClock();
  await showScore(game, names, score);
  if (isOver) {
    if (!(await playAgain(game, names))) return;
  } else if (Math.max(...totals) >= MATCH) {
    const reason = score.capot
      ? "You can't end the game with capot."
      : "The score is even. There will be one more deal.";
    await game.win.stay(ShowOK(game.win, reason));
  }
  // A new host may have dealt before the score was read.
  if (game.SP || game.Faza === Phase.scoring) nextDeal(game);
}

/** Adds the deal to the match score and shows it, unless it is open already. */
async function showScore(
  game: CBelot4Players,
  names: readonly string[],
  { gamePoints }: DealScore,
): Promise<void> {
  const { m_orez } = game;
  game.tellStart();
  m_orez.add(gamePoints);
  sendScoreToWatchers(game);
  game.tell(`X|${m_orez.m_rez1} : ${m_orez.m_rez2}`);
  if (!m_orez.shown) await game.win.stay(m_orez.DoModal(names, 4));
}

/** False when the user has had enough. */
async function playAgain(game: CBelot4Players, names: readonly string[]): Promise<boolean> {
  const { m_orez } = game;
  const score = [m_orez.m_rez1, m_orez.m_rez2];
  const isWon = score[0] > score[1];
  if (isWon) m_orez.m_pobedi++;
  else m_orez.m_zagubi++;
  const message = `${Translation.t("The game profit")} ${side(names, isWon ? 1 : 2)}`;
  if (!(await startAgain(game, { isWon, score, message }))) return false;
  InitNewGame(game);
  return true;
}

function InitNewGame(game: CBelot4Players): void {
  game.m_orez.clear();
  game.Visiashti = 0;
  game.forgetMatch();
  game.win.m_info_bar.AddNewGame();
  sendScoreToWatchers(game);
}
