import { DeleteCard } from "../../framework/cards/flight.ts";
import { plainCode } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { trickSlot } from "./layout.ts";
import { firstSlot, HAND, type Seat, seatAfter, seats } from "./table.ts";

/** The user plays a card (puskane na karta: laying a card). */
export function PuskaneNaKarta(game: CBlato, card: number): void {
  game.tell(`$|${game.Server ? "k" : "l"}|${card}`);
  layCard(game, 1, card);
}

const bySeat = ["P1puska", "P2puska", "P3puska"] as const;
const byPlace = ["ParviPuska", "VtoriPuska", "TretiPuska"] as const;

/** Moves a card from the hand to the trick. The turn stays with the seat that completes it. */
export function layCard(game: CBlato, seat: Seat, card: number): void {
  const slot = game.k.indexOf(card, firstSlot(seat));
  game.kd.push(plainCode(card, game.Naddavane));
  game[bySeat[seat - 1]] = card;
  game[byPlace[(seat - game.KoiPuskaParvi + 3) % 3]] = card;

  const place = trickSlot(seat);
  game.CardsPoint[place] = game.CardsPoint[slot];
  game.BeginMove(game.CardsPoint[slot], game.CardsPos[place], place);
  DeleteCard(game.k, slot, HAND);

  if (seats.some((other) => game.laid(other) === 0)) game.KoiENaRed = seatAfter(seat);
  if (game.plays(game.KoiENaRed)) game.pace(3);
  game.restartClock();
  game.Invalidate();
}
