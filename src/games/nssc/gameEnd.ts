import { AskYesNo, ShowOK } from "../../framework/boxes.ts";
import { addToHistory } from "../../framework/history.ts";
import { getCDateTime } from "../../framework/stamps.ts";
import { SendKoiENaRed } from "../../framework/table/host.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CNSSC } from "./CNSSC.ts";
import { Phase } from "./phases.ts";
import { GetPlayerPosition } from "./rules.ts";

/** Somebody has won. His last pawn is seen on its way home before the result covers it. */
export function endGame(game: CNSSC, winner: number): void {
  game.Faza = Phase.over;
  game.finished++;
  game.result = `${Translation.t("The game profit2")} ${game.Name[winner]}`;
  game.Invalidate();
  // The result counts even if the user leaves the table now.
  if (!game.watch) record(game, winner === 1);
}

/** Everybody reads who has won, and is asked for another game. */
export async function showResult(game: CNSSC): Promise<void> {
  const { result, watch, win } = game;
  game.result = "";
  await win.stay(ShowOK(win, result));
  if (watch) return;
  if (await win.stay(AskYesNo(win, "New Game"))) playAgain(game);
  else {
    win.start.OnNewGame();
    void win.advertising.showAd();
  }
}

function record(game: CNSSC, isWon: boolean): void {
  const place = GetPlayerPosition(game, 1);
  const names = game.Name.slice(1, 5).join(", ");
  void addToHistory(game.historyKey, `${getCDateTime()} ${names} : ${place}`, isWon);
  game.tell(`$|n|${place}`);
}

/** Against the computer the next game begins; online everybody has to be ready. */
function playAgain(game: CNSSC): void {
  if (game.SP) {
    game.InitNewGame();
    return;
  }
  // A new host may have begun it before the result was read.
  if (game.Faza !== Phase.over) return;
  game.Faza = Phase.ready;
  if (!game.Server) game.tell("R");
  game.Invalidate();
}

/** The host begins the next game once everybody is ready. A new host hears who is, message by message. */
export function nextGame(game: CNSSC): void {
  if (!game.Server || game.Faza !== Phase.ready || game.win.wire.hasMore) return;
  if (!game.isEveryoneReady) return;
  for (const seat of game.otherSeats) game.PG[seat] = !game.POP[seat];
  game.InitNewGame();
  SendKoiENaRed(game);
  game.restartClock();
}
