import { dealNext, isFlying } from "../../framework/cards/flight.ts";
import { randomShuffle } from "../../framework/chance.ts";
import { SendCards } from "../../framework/table/host.ts";
import { SortCards } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { SendKoiObiaviava } from "./messages.ts";
import { Phase } from "./phases.ts";
import { firstSlot, HAND, seatAfter, suits } from "./table.ts";

/** All cards, 100 × suit + 2 to 14. */
export const shuffledDeck = (): number[] =>
  randomShuffle(suits.flatMap((suit) => Array.from({ length: HAND }, (_, i) => 100 * suit + 2 + i)));

/**
 * The slots in the order in which they get their cards: one for each seat, thirteen times. The first goes to a dealer
 * at the top or bottom himself, and across the table from one at a side.
 */
export function dealOrder(dealer: number): number[] {
  const first = dealer % 2 === 1 ? dealer : seatAfter(dealer, 2);
  return Array.from({ length: 4 * HAND }, (_, i) => firstSlot(seatAfter(first, i % 4)) + Math.floor(i / 4));
}

/** A hundredth of a second of the table: cards fly one after the other, and what waits for them follows. */
export function dealStep(game: CBridge): void {
  if (game.Server && game.Faza === Phase.waiting && game.isEveryoneReady) dealAgain(game);
  if (isFlying(game)) return;

  if (game.dealing()) dealCard(game);
  else if (game.Faza === Phase.dealt) startAuction(game);
}

function dealCard(game: CBridge): void {
  if (!dealNext(game, dealOrder(game.KoiZapochva))) return;
  game.Faza = Phase.dealt;
  game.Razdavane1 = false;
  game.restartClock(1.5);
}

function dealAgain(game: CBridge): void {
  game.InitGame();
  SendKoiObiaviava(game);
  SendCards(game, HAND);
  game.restartClock(1.5);
}

function startAuction(game: CBridge): void {
  game.Faza = Phase.auction;
  game.k = SortCards(game.k);
  game.NachalniKarti = [...game.k];
  game.pace(2);
  game.Invalidate();
}
