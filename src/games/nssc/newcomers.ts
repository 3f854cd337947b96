import { colourOf } from "./board.ts";
import type { CNSSC } from "./CNSSC.ts";
import { Phase } from "./phases.ts";
import { passTurn } from "./play.ts";
import { seatSnapshot } from "./snapshot.ts";

/**
 * Whoever may have a seat sits down while the next move is made here, or between two games: what somebody else has
 * just sent would be missing in his picture of the table.
 */
export function seatNewcomers(game: CNSSC): void {
  if (!game.wait_opplayers.includes(true)) return;
  passTurn(game);
  if (game.awaited > 0 && !game.movesHere(game.awaited)) return;
  for (const seat of game.otherSeats)
    if (game.wait_opplayers[seat]) sitDown(game, seat, game.wait_opnames[seat]);
}

function sitDown(game: CNSSC, seat: number, user: string): void {
  game.wait_opplayers[seat] = false;
  game.wait_opnames[seat] = "";
  game.nameSeat(seat, user);
  game.POP[seat] = true;
  game.PG[seat] = game.Faza !== Phase.play;
  if (game.HaveWatch) game.tell(`$|s|${seat}|1`);
  game.tell(`$|w|${seat}|${user}`);
  game.tell(`$|q|${seat}|${seatSnapshot(game, seat)}`);
  game.tell(`$|c|${seat}|${colourOf(game.color_index, seat)}`);
}
