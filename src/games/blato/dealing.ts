import { dealNext, isFlying } from "../../framework/cards/flight.ts";
import { randomShuffle } from "../../framework/chance.ts";
import { SendCards, SendKoiENaRed } from "../../framework/table/host.ts";
import { sortHands } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { Phase } from "./phases.ts";
import { answerWatchers } from "./snapshot.ts";
import { firstSlot, HAND, LAST_SLOT, seatsFrom, suits, TALON } from "./table.ts";
import { closeTrick } from "./trickEnd.ts";

const ranks = Array.from({ length: 13 }, (_, i) => i + 2);

export const shuffledDeck = (): number[] =>
  randomShuffle(suits.flatMap((suit) => ranks.map((rank) => 100 * suit + rank)));

/** The slots in the order in which they get their cards: one for each seat by turns, and the talon last. */
export function dealOrder(starter: number): number[] {
  const rounds = Array.from({ length: HAND }, (_, round) =>
    seatsFrom(starter).map((seat) => firstSlot(seat) + round),
  );
  return [...rounds.flat(), ...Array.from({ length: LAST_SLOT - TALON + 1 }, (_, i) => TALON + i)];
}

/** A hundredth of a second of the table: cards fly one after the other, and what waits for them follows. */
export function dealStep(game: CBlato): void {
  if (game.Server && game.Faza === Phase.waiting && game.isEveryoneReady) dealAgain(game, false);
  answerWatchers(game);
  if (isFlying(game)) return;

  if (game.dealing()) dealCard(game);
  else if (game.Faza === Phase.lastCard) endDealing(game);
  else closeTrick(game);
}

function dealCard(game: CBlato): void {
  if (!dealNext(game, dealOrder(game.KoiZapochva))) return;
  game.Faza = Phase.lastCard;
  game.Razdavane1 = false;
  game.restartClock();
}

function endDealing(game: CBlato): void {
  game.Faza = Phase.dealt;
  game.k = sortHands(game.k);
  game.restartClock();
  game.pace(2);
  game.Invalidate();
}

function dealAgain(game: CBlato, isRedeal: boolean): void {
  game.InitGame(isRedeal);
  SendKoiENaRed(game);
  SendCards(game, HAND);
  game.restartClock();
}

/** Nobody plays what was passed: the same seat gets new cards, as soon as everybody has seen the pass. */
export function dealAfterPass(game: CBlato): void {
  if (game.deals && game.isEveryoneReady) dealAgain(game, true);
}
