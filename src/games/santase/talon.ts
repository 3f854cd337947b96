import { sortHand } from "./cards.ts";
import type { CSantase } from "./CSantase.ts";
import { TRUMP_NINE } from "./rules.ts";
import { firstSlot, HAND, OPEN_TRUMP, otherSeat, Phase, type Seat, TALON } from "./table.ts";

/** The seat draws the next card into its last slot; the loser of the sixth trick gets the open trump. */
export function startDraw(game: CSantase, seat: number): void {
  const last = firstSlot(seat) + HAND - 1;
  const from = game.k[TALON] > 0 ? TALON : OPEN_TRUMP;
  game.CardsPoint[last] = game.CardsPos[from];
  game.k[last] = game.k[from];
  game.k[from] = 0;
  if (from === OPEN_TRUMP) game.Faza = Phase.closed;
  else game.k.splice(TALON, OPEN_TRUMP - TALON, ...game.k.slice(TALON + 1, OPEN_TRUMP), 0);
  game.draws = seat;
  game.BeginMove(game.CardsPoint[last], game.CardsPos[last], last);
}

/** A drawn card has landed: the hand is sorted, and after the winner of the trick the loser draws. */
export function drawNext(game: CSantase): void {
  const seat = game.draws;
  game.k = sortHand(game.k, seat);
  game.draws = 0;
  if (seat === game.KoiPuskaParvi) startDraw(game, otherSeat(seat));
  game.Invalidate();
}

const nineOf = ({ k }: CSantase, seat: number): number => k.indexOf(TRUMP_NINE, firstSlot(seat));

/** The seat's trump nine flies to the open trump. */
export function startExchange(game: CSantase, seat: Seat): void {
  const nine = nineOf(game, seat);
  game.exchanges = seat;
  game.BeginMove(game.CardsPos[nine], game.CardsPos[OPEN_TRUMP], nine);
  game.Invalidate();
}

/** The nine has landed: the open trump takes its place in the hand. */
export function finishExchange(game: CSantase): void {
  const seat = game.exchanges;
  const nine = nineOf(game, seat);
  game.CardsPoint[nine] = game.CardsPos[nine];
  game.k[nine] = game.k[OPEN_TRUMP];
  game.k[OPEN_TRUMP] = TRUMP_NINE;
  game.k = sortHand(game.k, seat);
  game.exchanges = 0;
  game.Invalidate();
}

/** Nobody draws any more. */
export function Close(game: CSantase, seat: Seat): void {
  game.Faza = Phase.closed;
  game.close = seat;
  game.Invalidate();
}
