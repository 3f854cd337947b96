import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { mayMoveForUser } from "../../framework/table/clock.ts";
import type { CSantase } from "./CSantase.ts";
import { endDeal } from "./dealEnd.ts";
import { layCard, PuskaneNaKarta } from "./playCard.ts";
import { legalCards, mayTouchTalon, TRUMP_NINE } from "./rules.ts";
import { isOver } from "./scoring.ts";
import { computerCard } from "./simplePlayer.ts";
import { firstSlot, handOf, Phase, type Seat } from "./table.ts";
import { Close, startExchange } from "./talon.ts";

/** One step of the play: the seat on turn plays a card, unless somebody has to make up his mind. */
export async function playStep(game: CSantase): Promise<void> {
  if (game.Move || game.endgame || game.Faza < Phase.open) return;
  if (isOver(game)) {
    await endDeal(game);
    return;
  }
  const seat = game.awaited as Seat;
  if (game.awaited === 0) return;
  if (seat === 1 && !game.watch) helpUser(game);
  else if (game.message.Check()) playReceived(game, seat);
  else if (game.plays(seat)) Intelect(game, seat);
}

/** What somebody else has done: with the talon, or a card by its place in his hand. */
function playReceived(game: CSantase, seat: Seat): void {
  const move = game.message.Read() ?? "";
  const slot = firstSlot(seat) + _ttoi(move) - 1;
  if (move === "exchange") startExchange(game, seat);
  else if (move === "close") Close(game, seat);
  else if (game.k[slot] > 0) layCard(game, seat, slot);
  else game.log(`Santase - Karta=0 ca=${move}`);
}

/** The computer plays (intelect). It exchanges the trump nine as soon as it may, and never closes. */
function Intelect(game: CSantase, seat: Seat): void {
  if (mayTouchTalon(game, seat) && handOf(game, seat).includes(TRUMP_NINE)) {
    game.tell("$|a");
    startExchange(game, seat);
    return;
  }
  const slot = game.k.indexOf(computerCard(game, seat), firstSlot(seat));
  game.tell(`$|k|${slot - firstSlot(seat) + 1}`);
  layCard(game, seat, slot);
}

/** The clock plays for a user who has not; the only card that he may play can go by itself, too. */
function helpUser(game: CSantase): void {
  const slots = legalSlots(game);
  if (game.OP && game.online_timer <= 0) {
    if (mayMoveForUser(game)) PuskaneNaKarta(game, slots[0]);
  } else if (CGlobalSettings.automatic_release && game.Faza === Phase.closed && slots.length === 1)
    PuskaneNaKarta(game, slots[0]);
}

export function legalSlots(game: CSantase): number[] {
  const hand = handOf(game, 1);
  return legalCards(game, hand).map((code) => hand.indexOf(code) + 1);
}
