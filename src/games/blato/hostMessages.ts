import type { CBlato } from "./CBlato.ts";
import { choices, type Seat, seatAfter, seats, suits } from "./table.ts";

/** Whom the host addresses: the people at its table, and with 1 the watchers, who see it as the host does. */
function receivers(game: CBlato): number[] {
  const people = game.otherSeats.filter((seat) => game.POP[seat]);
  return game.HaveWatch ? [...people, 1] : people;
}

/** A seat as the receiver counts it. */
const seenFrom = (receiver: number, seat: number): number => seatAfter(seat, 4 - receiver);

/** The cards that a seat draws, as far as they are known here, and whether these are all. */
function drawsOf(
  game: CBlato,
  taker: Seat,
): readonly (readonly [suit: number, giver: number, count: number])[] {
  const draws = suits.flatMap((suit) =>
    seats.map((giver) => [suit, giver, game.ChCards[taker][suit][giver]] as const),
  );
  const asked = draws.filter(([, , count]) => count > 0);
  return game.GCPL[taker] ? [...asked, [0, 0, 0]] : asked;
}

function sendDraws(game: CBlato, taker: Seat, receiver: number): void {
  for (const [suit, giver, count] of drawsOf(game, taker)) {
    const from = giver === 0 ? 0 : seenFrom(receiver, giver);
    game.tell(`$|i|${receiver}|${seenFrom(receiver, taker)}|${suit}|${from}|${count}`);
  }
}

/** Tells the table which cards a seat draws. */
export function SendCHCards(game: CBlato, taker: Seat): void {
  game.GCPL[taker] = true;
  if (game.Server)
    for (const receiver of receivers(game).filter((seat) => seat === 1 || seat !== taker))
      sendDraws(game, taker, receiver);
  else for (const draw of drawsOf(game, taker)) game.tell(`$|i|0|0|${draw.join("|")}`);
}

/** Somebody begins to watch while others still choose the cards that they draw. */
export function sendDrawsToWatchers(game: CBlato): void {
  for (const taker of seats) sendDraws(game, taker, 1);
}

function sendRow(game: CBlato, receiver: number, row: readonly number[]): void {
  const seen = seats.map((seat) => row[seatAfter(seat, receiver - 1) - 1]);
  game.tell(`$|u|${receiver}|${seen.join("|")}`);
}

/** The watchers get the newest row of the score. */
export function sendScoreToWatchers(game: CBlato): void {
  const row = game.m_orez.orez.at(-1);
  if (game.HaveWatch && row) sendRow(game, 1, row);
}

/** Somebody who sits down gets the match so far, and who has chosen which game (obiavi: announcements). */
export function SendResult(game: CBlato, receiver: number): void {
  for (const row of game.m_orez.orez) sendRow(game, receiver, row);
  for (const choice of choices)
    for (const seat of seats)
      game.tell(`$|h|${receiver}|${seenFrom(receiver, seat)}|${choice}|${game.Obiavi[seat][choice] ? 1 : 0}`);
}
