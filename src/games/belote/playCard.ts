import { DeleteCard } from "../../framework/cards/flight.ts";
import { Translation } from "../../translations/Translation.ts";
import { announceBelote, announceDeclarations } from "./announcements.ts";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { AddToDetails } from "./cards.ts";
import { CheckBelot, StringTerci } from "./declarations.ts";
import { noteLead, noteVoids } from "./inference.ts";
import { trickSlot } from "./layout.ts";
import { type Seat, seatAfter, seats } from "./table.ts";

/** The user plays a card (puskane na karta: laying a card). He is asked what he announces with it. */
export async function PuskaneNaKarta(game: CBelot4Players, slot: number): Promise<void> {
  // His answers have their own time.
  game.restartClock();
  if (CheckBelot(game, game.k[slot], 1)) await askBelote(game);
  const declarations = game.PTerci[1];
  if (game.hand === 0 && declarations.some((code) => code > 0)) await askDeclarations(game, declarations);
  game.tell(`$|${game.Server ? "k" : "l"}|${slot}`);
  layCard(game, 1, slot);
}

async function askBelote(game: CBelot4Players): Promise<void> {
  const [isAnnounced] = await game.win.stay(game.m_ann.DoModal([Translation.t("Belote")]));
  if (!isAnnounced) return;
  game.tell(`$|${game.Server ? "o" : "p"}|${game.hand}`);
  announceBelote(game, 1);
}

async function askDeclarations(game: CBelot4Players, declarations: readonly number[]): Promise<void> {
  game.terci[1] = [...(await game.win.stay(game.m_ann.DoModal(declarations.map(StringTerci))))];
  for (const index of [0, 1])
    if (declarations[index] > 0 && game.terci[1][index])
      game.tell(game.Server ? `$|q|1|${index}` : `$|r|${index}`);
  announceDeclarations(game, 1);
}

const bySeat = ["P1puska", "P2puska", "P3puska", "P4puska"] as const;
const byPlace = ["ParviPuska", "VtoriPuska", "TretiPuska", "ChetvartiPuska"] as const;

/** Moves a card from the hand to the trick. The turn stays with the seat that completes it. */
export function layCard(game: CBelot4Players, seat: Seat, slot: number): void {
  const card = game.k[slot];
  game.kd.push(AddToDetails(game, card));
  game[bySeat[seat - 1]] = card;
  game[byPlace[(seat - game.KoiPuskaParvi + 4) % 4]] = card;
  if (seat === game.KoiPuskaParvi) noteLead(game, card);
  else noteVoids(game, seat, card);

  const place = trickSlot(seat);
  game.CardsPoint[place] = game.CardsPoint[slot];
  game.BeginMove(game.CardsPoint[slot], game.CardsPos[place], place);
  DeleteCard(game.k, slot, 8);

  if (seats.some((other) => game.laid(other) === 0)) game.KoiENaRed = seatAfter(seat);
  if (game.plays(game.KoiENaRed)) game.pace(3);
  game.restartClock();
  game.Invalidate();
}
