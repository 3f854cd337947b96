import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { _ttoi } from "../../framework/numbers.ts";
import { mayMoveForUser } from "../../framework/table/clock.ts";
import { computerCard } from "./ai/computerCard.ts";
import { announceBelote, announceDeclarations } from "./announcements.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { CheckBelot } from "./declarations.ts";
import { ProverkaCursor } from "./legality.ts";
import { Phase } from "./phases.ts";
import { layCard, PuskaneNaKarta } from "./playCard.ts";
import { firstSlot, type Seat } from "./table.ts";

/** One step of the play: the seat on turn plays a card, unless somebody has to make up his mind. */
export async function playStep(game: CBelot4Players): Promise<void> {
  const isOpen = game.Faza === Phase.play && game.strelka === 0 && !game.Move && game.hand < 8;
  const seat = game.KoiENaRed as Seat;
  if (!isOpen || game.laid(seat) > 0) return;
  if (seat === 1 && !game.watch) await helpUser(game);
  else if (game.message.Check()) playReceived(game, seat);
  else if (game.plays(seat)) Intelect(game, seat);
}

/** A card of somebody else, and with it what he has announced before. */
function playReceived(game: CBelot4Players, seat: Seat): void {
  const place = _ttoi(game.message.Read());
  if (game.plays(seat)) game.log(`B4Puskane na Karta ot PL ${seat}`);
  const slot = firstSlot(seat) + place - 1;
  if (game.k[slot] === 0) {
    const here = game.Server ? `Server: ${slot}` : `Client: ${place}`;
    game.log(`Nevalidna Karta ${here} this.hand=${game.hand}Koi e na red=${seat}`);
    return;
  }
  if (game.op_belot[game.hand] && CheckBelot(game, game.k[slot], seat)) announceBelote(game, seat);
  if (game.hand === 0) announceDeclarations(game, seat);
  layCard(game, seat, slot);
}

/** The computer plays (intelect), and announces everything that the seat holds. */
function Intelect(game: CBelot4Players, seat: Seat): void {
  const slot = computerCard(game, game.knowledge, seat);
  if (CheckBelot(game, game.k[slot], seat)) {
    game.tell(`$|o|${game.hand}`);
    announceBelote(game, seat);
  }
  if (game.hand === 0) {
    game.terci[seat] = [true, true];
    for (const index of [0, 1]) if (game.PTerci[seat][index] > 0) game.tell(`$|q|${seat}|${index}`);
    announceDeclarations(game, seat);
  }
  game.tell(`$|k|${slot - firstSlot(seat) + 1}`);
  layCard(game, seat, slot);
}

/** The clock plays for a user who has not; the only card that he may play can go by itself, too. */
async function helpUser(game: CBelot4Players): Promise<void> {
  if (game.OP && game.online_timer <= 0) {
    await AutoPuskKard(game);
  } else if (CGlobalSettings.automatic_release && !game.m_ann.shown) {
    const legal = legalSlots(game);
    if (legal.length === 1) await PuskaneNaKarta(game, legal[0]);
  }
}

const legalSlots = (game: CBelot4Players): number[] =>
  [1, 2, 3, 4, 5, 6, 7, 8].filter((slot) => game.k[slot] > 0 && ProverkaCursor(game, slot));

/** Plays a card for the user (puskane na karta: laying a card). */
async function AutoPuskKard(game: CBelot4Players): Promise<void> {
  if (!mayMoveForUser(game)) return;
  game.restartClock();
  if (game.m_ann.shown) game.m_ann.Exit();
  else await PuskaneNaKarta(game, legalSlots(game)[0]);
}
