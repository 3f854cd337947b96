import { plainCode, plainSuit } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { endDeal } from "./dealEnd.ts";
import { Strelka } from "./rules.ts";
import { HAND, seatAfter, seats } from "./table.ts";

/** The third card has landed: the arrow shows who takes the trick, for a moment. */
export function closeTrick(game: CBlato): void {
  if (game.strelka > 0 || seats.some((seat) => game.laid(seat) === 0)) return;
  const winner = Strelka(game);
  game.hand++;
  game.strelka = winner;
  game.tricks[winner]++;
  game.vz.push(winner);
  game.pace(4);
  game.Invalidate();
}

/** Takes the shown trick off the table; after the last one the deal is scored. */
export async function collectStep(game: CBlato): Promise<void> {
  if (game.strelka === 0 || game.Move) return;
  InitVziatka(game);
  if (game.hand === HAND) await endDeal(game);
}

/** The winner leads the next trick (vziatka). */
function InitVziatka(game: CBlato): void {
  noteCards(game);
  game.KoiENaRed = game.KoiPuskaParvi = game.strelka;
  game.strelka = 0;
  game.clearTrick();
  game.restartClock();
  game.pace(3);
  game.Invalidate();
}

/** Who hasn't followed has no card of the suit, and what was played is in no hand any more. */
function noteCards(game: CBlato): void {
  const cards = [game.ParviPuska, game.VtoriPuska, game.TretiPuska].map((code) =>
    plainCode(code, game.Naddavane),
  );
  const suit = plainSuit(cards[0]);
  cards.forEach((card, places) => {
    if (plainSuit(card) !== suit) game.NiamaBoia[seatAfter(game.KoiPuskaParvi, places)][suit] = true;
  });
  game.SureCards = game.SureCards.filter(({ card }) => !cards.includes(card));
}
