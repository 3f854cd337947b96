import { isPerson } from "../../framework/isPerson.ts";
import { AskYesNo, ShowOK } from "../../framework/boxes.ts";
import { addToHistory } from "../../framework/history.ts";
import { describeMatch, startAgain } from "../../framework/table/matchEnd.ts";
import { closeNewsOf } from "../../framework/table/people.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CTabla } from "./CTabla.ts";
import { describeScore, GetGamePoints, isHopeless, isMatchOver, type Score } from "./scoring.ts";
import { otherSeat, positionFor, type Seat, type State } from "./state.ts";

/** The game is over (rez: result): it is scored, and the next one or the end of the match follows. */
export async function InitRezDlg(game: CTabla, winner: Seat, notice?: string): Promise<void> {
  if (game.endgame || !game.state) return;
  game.endgame = true;
  // He need not think about giving up any more.
  closeNewsOf(game, game.Name[1]);
  game.putBack();
  game.PG[1] = false;
  game.PG[2] = !game.POP[2];
  const points = scoreOf(game.state, winner);
  if (game.tab3) {
    game.rez = [game.rez[0] + points[0], game.rez[1] + points[1]];
    game.KoiZapochva = otherSeat(winner);
  }
  if (game.watch) return;

  const { begun } = game;
  const score = game.tab3 ? [describeScore(game.rez)] : [];
  const lines = [...(notice ? [notice] : []), ...score];
  if (!game.tab3 || isMatchOver(game.rez)) {
    if (!(await endMatch(game, game.tab3 ? game.rez : points, lines))) return;
  } else {
    game.tell(`X|${game.rez.join(" : ")}`);
    await game.win.stay(ShowOK(game.win, lines.join("\n")));
  }
  // A new host may have begun a game before the result was read.
  if (game.begun === begun) beReady(game);
}

function scoreOf(state: State, winner: Seat): Score {
  const points = GetGamePoints(state, winner);
  return winner === 1 ? [points, 0] : [0, points];
}

/** Asks for another match; false when the user has had enough. */
function endMatch(game: CTabla, score: Score, lines: readonly string[]): Promise<boolean> {
  game.finished++;
  const [, own, other] = game.Name;
  const isWon = score[0] > score[1];
  // It counts even if the user leaves the table now.
  void addToHistory(game.historyKey, describeMatch(own, other, score, " : "), isWon);
  const result = `${Translation.t("The game profit2")} ${isWon ? own : other}`;
  return startAgain(game, { isWon, score, message: [...lines, result].join("\n") });
}

/** Against the computer the next game begins; online the host waits for both players. */
function beReady(game: CTabla): void {
  if (game.SP) {
    game.InitGame();
    return;
  }
  if (!game.Server) game.tell("$|e");
  game.PG[1] = true;
  game.restartClock();
}

// Giving up

/** The user may give up; against a person only a game that is lost. */
export function ShowNewGameButton(game: CTabla): boolean {
  const { endgame, POP, Server, SP, state, wait, watch } = game;
  if (!state || wait || endgame || watch) return false;
  return SP || (Server && !POP[2]) || isHopeless(positionFor(state, 1));
}

/** Clients before this version know no surrender. */
const SINCE = 480;

export async function OnNewGameButton(game: CTabla): Promise<void> {
  const { begun, win } = game;
  const people = [...(game.SP || !isPerson(game.Name[2]) ? [] : [game.Name[2]]), ...win.m_chat_bar.watchers];
  const username = people.find((user) => win.m_main.users.GetUserVersion(user) < SINCE);
  if (username) {
    const text =
      "You cannot use this button because the (username) is playing with an older version of the game.";
    await ShowOK(win, Translation.t(text, { username }));
    return;
  }
  game.wait = true;
  const isSure = await win.stay(
    AskYesNo(win, "Are you sure you want to surrender?", { about: game.Name[1] }),
  );
  // The game may have ended, and another one begun, while he made up his mind.
  if (game.begun !== begun || game.endgame) return;
  game.wait = false;
  game.Invalidate();
  if (!isSure) return;
  game.tell("$|a");
  await InitRezDlg(game, 2);
}
