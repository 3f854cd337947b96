import { DeleteCard } from "../../framework/cards/flight.ts";
import { FindCardIndex, ownerOf } from "./cards.ts";
import type { CBridge } from "./CBridge.ts";
import { trickSlot } from "./layout.ts";
import { Phase } from "./phases.ts";
import { trickOf, trickWinner } from "./rules.ts";
import { HAND, seatAfter, sideOf } from "./table.ts";

/** The user plays a card (puskane na karta: laying a card), his own or the dummy's. */
export function PuskaneNaKarta(game: CBridge, code: number): void {
  game.tell(`$|${game.Server ? "k" : "l"}|${code}`);
  layCard(game, code);
}

const bySeat = ["P1puska", "P2puska", "P3puska", "P4puska"] as const;
const byPlace = ["ParviPuska", "VtoriPuska", "TretiPuska", "ChetvartiPuska"] as const;

/** Moves a card from its hand to the trick. The opening lead shows the dummy. */
export function layCard(game: CBridge, code: number): void {
  const slot = FindCardIndex(game, code);
  const seat = ownerOf(slot);
  // Whoever has chosen it.
  if (seat === 1) game.tellStart();
  game.kd.push(code);
  game[byPlace[trickOf(game).length]] = code;
  game[bySeat[seat - 1]] = code;
  if (game.Faza === Phase.lead) game.Faza = Phase.play;

  const place = trickSlot(seat);
  game.CardsPoint[place] = game.CardsPoint[slot];
  game.BeginMove(game.CardsPoint[slot], game.CardsPos[place], place);
  DeleteCard(game.k, slot, HAND);

  if (trickOf(game).length === 4) endTrick(game);
  else game.KoiENaRed = game.strelka = seatAfter(seat);
  game.restartClock();
  game.pace(3);
  game.Invalidate();
}

/** The four cards lie for a moment; who has won them leads next. */
function endTrick(game: CBridge): void {
  const winner = trickWinner(trickOf(game), game.KoiPuskaParvi);
  game.hand1 = [...game.hand1, sideOf(winner)];
  game.hand = game.hand1.length;
  game.letLead(winner);
  if (game.hand === HAND) game.Faza = Phase.over;
  game.pace(4);
}
