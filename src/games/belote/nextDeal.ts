import type { CBelot4Players } from "./CBelot4Players.ts";
import { SendBeginGameToWaitPlayers } from "../../framework/table/host.ts";
import { SendResult } from "./scoreMessages.ts";
import { Phase } from "./phases.ts";

/** A deal is over, played or not. Against the computer the next one begins; online everybody has to be ready. */
export function nextDeal(game: CBelot4Players): void {
  if (game.SP) {
    game.InitGame4();
    return;
  }
  dropMoves(game);
  game.Faza = Phase.waiting;
  if (game.Server) SendBeginGameToWaitPlayers(game, (seat) => SendResult(game, seat));
  else game.tell("R");
  game.Invalidate();
}

/** What has arrived for the old deal must not be played in the new one. */
function dropMoves(game: CBelot4Players): void {
  const { message, amessage } = game;
  if (message.Check()) game.log(`Ostanalo saobshtenie Karti:${message.GetAll()}`);
  if (amessage.Check()) game.log(`Ostanalo saobshtenie Annonsi${amessage.GetAll()}`);
  message.Clear();
  amessage.Clear();
}
