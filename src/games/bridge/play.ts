import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { mayMoveForUser } from "../../framework/table/clock.ts";
import { computerCard } from "./ai/play/computerCard.ts";
import { FindCardIndex, handOf, ownerOf } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { Phase } from "./phases.ts";
import { layCard, PuskaneNaKarta } from "./playCard.ts";
import { legalCards } from "./rules.ts";
import type { Seat } from "./table.ts";

/** One step of the play: the seat on turn plays a card, unless somebody has to make up his mind. */
export async function playStep(game: CBridge): Promise<void> {
  if (!game.isTrickOpen || game.Move) return;
  const seat = game.KoiENaRed as Seat;
  if (game.awaited === 1 && !game.watch) helpUser(game);
  else if (game.message.Check()) playReceived(game, seat);
  else if (game.plays(game.awaited)) Intelect(game, seat);
}

/** The computer plays (intelect). */
function Intelect(game: CBridge, seat: Seat): void {
  const code = computerCard(game, seat);
  game.tell(`$|k|${code}`);
  layCard(game, code);
}

/** The cards that the seat on turn may play. */
export const legalNow = (game: CBridge): readonly number[] =>
  legalCards(game.ParviPuska, handOf(game, game.KoiENaRed));

/** A card of somebody else. One that can't be played is dropped by everybody. */
function playReceived(game: CBridge, seat: Seat): void {
  const code = _ttoi(game.message.Read());
  if (game.watch && game.Faza === Phase.lead) takeLeader(game, code);
  if (legalNow(game).includes(code)) layCard(game, code);
  else game.log(`Nevalidna Karta ${code} this.hand=${game.hand}Koi e na red=${seat}`);
}

/** Who has come during the auction doesn't know who named the strain first: the leader's card tells. */
function takeLeader(game: CBridge, code: number): void {
  const slot = FindCardIndex(game, code);
  if (slot === 0) return;
  game.letLead(ownerOf(slot));
  game.Mor = game.seatAfter(ownerOf(slot));
}

/** The clock plays for a user who has not; the only card that he may play can go by itself, too. */
function helpUser(game: CBridge): void {
  const legal = legalNow(game);
  if (game.OP && game.online_timer <= 0) {
    if (mayMoveForUser(game)) PuskaneNaKarta(game, legal[0]);
  } else if (CGlobalSettings.automatic_release && legal.length === 1) PuskaneNaKarta(game, legal[0]);
}
