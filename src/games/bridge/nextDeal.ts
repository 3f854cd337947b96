import { SendBeginGameToWaitPlayers } from "../../framework/table/host.ts";
import type { CBridge } from "./CBridge.ts";
import { Phase } from "./phases.ts";
import { SendResult } from "./scoreMessages.ts";

/** A deal is over, played or not. Against the computer the next one begins; online everybody has to be ready. */
export function nextDeal(game: CBridge): void {
  if (game.SP) {
    game.InitGame();
    return;
  }
  game.message.Clear();
  game.amessage.Clear();
  game.Faza = Phase.waiting;
  if (game.Server) SendBeginGameToWaitPlayers(game, (seat) => SendResult(game, seat));
  else game.tell("R");
  game.restartClock(1.5);
  game.Invalidate();
}
