import { randomShuffle } from "../../framework/chance.ts";
import { dealNext, isFlying } from "../../framework/cards/flight.ts";
import { SendCards, SendKoiENaRed } from "../../framework/table/host.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { SortCards, sortFirstCards } from "./cards.ts";
import { CheckTerci } from "./declarations.ts";
import { Phase } from "./phases.ts";
import { firstSlot, seatAfter, seats } from "./table.ts";
import { closeTrick } from "./trickEnd.ts";

/** All cards, 10 × suit + 1 to 8 for 7, 8, 9, 10, jack, queen, king, ace. */
export const shuffledDeck = (): number[] =>
  randomShuffle([1, 2, 3, 4].flatMap((suit) => [1, 2, 3, 4, 5, 6, 7, 8].map((face) => 10 * suit + face)));

/** Cards dealt before the bidding. */
const FIRST_ROUND = 20;

/** The slots in the order in which they get their cards: three for each seat, then two, and three after the bidding. */
export function dealOrder(starter: number): number[] {
  const order = [0, 1, 2, 3].map((places) => firstSlot(seatAfter(starter, places)));
  return [
    [0, 1, 2],
    [3, 4],
    [5, 6, 7],
  ].flatMap((cards) => order.flatMap((slot) => cards.map((card) => slot + card)));
}

/** A hundredth of a second of the table: cards fly one after the other, and what waits for them follows. */
export function dealStep(game: CBelot4Players): void {
  if (game.Server && game.Faza === Phase.waiting && game.isEveryoneReady) dealAgain(game);
  if (isFlying(game)) return;

  if (game.dealing()) KartaZaRazdavane(game);
  else if (game.Faza === Phase.firstRoundDealt) startBidding(game);
  else if (game.Faza === Phase.secondRoundDealt) startPlay(game);
  else closeTrick(game);
}

/** Deals the next card (karta za razdavane: card to deal); with the last one of a round the phase changes. */
function KartaZaRazdavane(game: CBelot4Players): void {
  const order = dealOrder(game.KoiZapochva);
  const round = game.Razdavane1 ? order.slice(0, FIRST_ROUND) : order.slice(FIRST_ROUND);
  if (!dealNext(game, round)) return;
  game.Faza = game.Razdavane1 ? Phase.firstRoundDealt : Phase.secondRoundDealt;
  game.Razdavane1 = game.Razdavane2 = false;
  game.restartClock();
}

function dealAgain(game: CBelot4Players): void {
  game.InitGame4();
  SendKoiENaRed(game);
  SendCards(game, 8);
  game.restartClock();
}

function startBidding(game: CBelot4Players): void {
  game.Faza = Phase.bidding;
  game.k = sortFirstCards(game.k);
  if (game.deals) game.pace(2);
  game.Invalidate();
}

function startPlay(game: CBelot4Players): void {
  game.Faza = Phase.play;
  for (const seat of seats) game.PTerci[seat] = CheckTerci(game, seat, true);
  game.k = SortCards(game.k, game.Naddavane);
  if (game.deals) game.pace(3);
  game.Invalidate();
}
