import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { mayMoveForUser } from "../../framework/table/clock.ts";
import { computerCard } from "./ai/computerCard.ts";
import type { CBlato } from "./CBlato.ts";
import { layCard, PuskaneNaKarta } from "./playCard.ts";
import { legalCards } from "./rules.ts";
import { handOf, type Seat } from "./table.ts";

/** One step of the play: the seat on turn plays a card, unless somebody has to make up his mind. */
export function playStep(game: CBlato): void {
  if (!game.isTrickOpen || game.Move) return;
  const seat = game.KoiENaRed as Seat;
  if (seat === 1 && !game.watch) helpUser(game);
  else if (game.message.Check()) playReceived(game, seat);
  else if (game.plays(seat)) Intelect(game, seat);
}

/** A card of somebody else. All clients play the same ones, whoever has sent them. */
function playReceived(game: CBlato, seat: Seat): void {
  const card = _ttoi(game.message.Read());
  const hand = handOf(game.k, seat);
  if (!hand.includes(card)) {
    game.log(`Dont find Card : ${card} player : ${seat}`);
    return;
  }
  if (!legalCards(game.ParviPuska, hand).includes(card))
    game.log(`NotAviablePuskaneNaKarta - player: ${seat} ${card}`);
  layCard(game, seat, card);
}

/** The computer plays (intelect). */
function Intelect(game: CBlato, seat: Seat): void {
  const card = computerCard(game, seat);
  if (card === 0) return;
  game.tell(`$|k|${card}`);
  layCard(game, seat, card);
}

/** The clock plays for a user who has not; the only card that he may play can go by itself, too. */
function helpUser(game: CBlato): void {
  const [first, ...others] = legalCards(game.ParviPuska, handOf(game.k, 1));
  if (game.OP && game.online_timer <= 0) {
    if (mayMoveForUser(game)) PuskaneNaKarta(game, first);
  } else if (CGlobalSettings.automatic_release && others.length === 0) PuskaneNaKarta(game, first);
}
