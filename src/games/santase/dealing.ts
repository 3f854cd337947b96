import { dealNext, isFlying } from "../../framework/cards/flight.ts";
import { randomShuffle } from "../../framework/chance.ts";
import type { CSantase } from "./CSantase.ts";
import { SendCards, SendKoiENaRed } from "./messages.ts";
import { goOn } from "./moves.ts";
import { firstSlot, otherSeat, Phase } from "./table.ts";

/** All cards, 10 × suit + 1 to 6 for 9, 10, jack, queen, king, ace. */
export const shuffledDeck = (): number[] =>
  randomShuffle([1, 2, 3, 4].flatMap((suit) => [1, 2, 3, 4, 5, 6].map((face) => 10 * suit + face)));

/** The slots in the order in which they get their cards: three for each seat, and three more. */
export function dealOrder(starter: number): number[] {
  const order = [firstSlot(starter), firstSlot(otherSeat(starter))];
  return [0, 3].flatMap((from) => order.flatMap((slot) => [0, 1, 2].map((card) => slot + from + card)));
}

/** A hundredth of a second of the table: cards fly one after the other, and what waits for them follows. */
export function dealStep(game: CSantase): void {
  if (game.Server && game.endgame && game.PG[1] && game.PG[2]) dealAgain(game);
  if (isFlying(game)) return;
  if (game.dealing()) dealCard(game);
  else if (game.strelka === 0) goOn(game);
}

function dealCard(game: CSantase): void {
  if (!dealNext(game, dealOrder(game.KoiZapochva))) return;
  game.Faza = Phase.dealt;
  game.Razdavane1 = false;
  game.restartClock();
}

function dealAgain(game: CSantase): void {
  game.InitGame();
  SendKoiENaRed(game);
  SendCards(game);
  game.restartClock();
}
