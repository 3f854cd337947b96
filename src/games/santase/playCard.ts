import { DeleteCard } from "../../framework/cards/flight.ts";
import { AddToDetails } from "./cards.ts";
import type { CSantase } from "./CSantase.ts";
import { trickSlot } from "./layout.ts";
import { Check2040 } from "./rules.ts";
import { HAND, otherSeat, type Seat } from "./table.ts";

/** The user plays a card (puskane na karta: laying a card). */
export function PuskaneNaKarta(game: CSantase, slot: number): void {
  game.tell(`$|k|${slot}`);
  layCard(game, 1, slot);
}

const MELD_SOUNDS = { 0: 0, 20: 21, 40: 22 };

/** Moves a card from the hand to the trick; a marriage that is led counts by itself. */
export function layCard(game: CSantase, seat: Seat, slot: number): void {
  const card = game.k[slot];
  game.kd.push(AddToDetails(game, card));
  const melded = Check2040(game, card, seat);
  if (melded > 0) {
    game.melded = melded;
    game.score(seat, melded);
    game.win.m_sndSound.Play(MELD_SOUNDS[melded], game.pls[seat]);
  }
  game[seat === 1 ? "P1puska" : "P2puska"] = card;
  game[seat === game.KoiPuskaParvi ? "ParviPuska" : "VtoriPuska"] = card;

  const place = trickSlot(seat);
  game.CardsPoint[place] = game.CardsPoint[slot];
  game.BeginMove(game.CardsPoint[slot], game.CardsPos[place], place);
  DeleteCard(game.k, slot, HAND);

  if (game.laid(otherSeat(seat)) === 0) game.KoiENaRed = otherSeat(seat);
  if (game.plays(game.KoiENaRed)) game.pace(3);
  game.restartClock();
  game.Invalidate();
}
