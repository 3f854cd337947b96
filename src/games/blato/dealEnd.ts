import { addToHistory } from "../../framework/history.ts";
import { SendBeginGameToWaitPlayers } from "../../framework/table/host.ts";
import { describeMatch, startAgain } from "../../framework/table/matchEnd.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CBlato } from "./CBlato.ts";
import { SendResult, sendScoreToWatchers } from "./hostMessages.ts";
import { Phase } from "./phases.ts";
import { GetPlayerPosition, IsGameFinished, totalsOf, winnersOf } from "./scoring.ts";
import { seats } from "./table.ts";

/** All tricks are played: the deal is scored, and the next deal or the end of the match follows. */
export async function endDeal(game: CBlato): Promise<void> {
  // Watchers are told the score.
  if (game.watch) {
    game.Faza = Phase.waiting;
    return;
  }
  const { dealt, m_orez, win } = game;
  const names = [...game.Name];
  if (game.OP) game.Faza = Phase.scoring;
  game.restartClock();
  game.tellStart();
  m_orez.add(seats.map((seat) => game.points(seat)));
  sendScoreToWatchers(game);
  const totals = totalsOf(m_orez.orez);
  game.tell(`X|${totals.join(" : ")}`);

  const isOver = IsGameFinished(game.type, m_orez.orez);
  // A decided match counts even if the user leaves the table now.
  if (isOver) void addToHistory("Blato", describe(names, totals), winnersOf(totals).includes(1));
  if (!m_orez.shown) await win.stay(m_orez.DoModal(names, 3));
  if (isOver && !(await playAgain(game, names, totals))) return;
  // A new host may have dealt before the score was read.
  if (game.dealt === dealt) nextDeal(game);
}

const describe = ([, own, ...others]: readonly string[], totals: readonly number[]): string =>
  describeMatch(own, others.slice(0, 2).join(` ${Translation.t("against")} `), totals);

/** False when the user has had enough. */
async function playAgain(
  game: CBlato,
  names: readonly string[],
  totals: readonly number[],
): Promise<boolean> {
  const winners = winnersOf(totals);
  const isWon = winners.includes(1);
  if (isWon) game.m_orez.m_pobedi++;
  else game.m_orez.m_zagubi++;
  const message = nameWinners(winners.map((seat) => names[seat]));
  return startAgain(game, { isWon, place: GetPlayerPosition(totals), score: totals, message });
}

function nameWinners(winners: readonly string[]): string {
  if (winners.length === 3) return Translation.t("The score is even");
  const won = winners.length === 1 ? "The game profit2" : "The game profit";
  return `${Translation.t(won)} ${winners.join(` ${Translation.t("and")} `)}`;
}

/** Against the computer the next deal begins; online everybody has to be ready. */
function nextDeal(game: CBlato): void {
  if (game.SP) {
    game.InitGame();
    return;
  }
  game.forgetFinishedMatch();
  dropMoves(game);
  game.Faza = Phase.waiting;
  if (game.Server) SendBeginGameToWaitPlayers(game, (seat) => SendResult(game, seat));
  else game.tell("R");
  game.Invalidate();
}

/** What has arrived for the old deal must not be played in the new one. */
function dropMoves(game: CBlato): void {
  const { message, amessage } = game;
  if (message.Check()) game.log(`Ostanalo saobshtenie Karti${message.GetAll()}`);
  if (amessage.Check()) game.log(`Ostanalo saobshtenie Annonsi: ${amessage.GetAll()}`);
  message.Clear();
  amessage.Clear();
}
