import { FindBestCards } from "./ai/FindBestCards.ts";
import { sortHands, SortCards } from "./cards.ts";
import type { CBlato } from "./CBlato.ts";
import { Phase } from "./phases.ts";
import { type Swap, swapsOf, swapWithTalon } from "./swap.ts";
import { type Choice, type Seat, talonOf } from "./table.ts";

/** The starter may swap cards with the talon. */
export function openTalon(game: CBlato): void {
  const isOwn = game.KoiZapochva === 1 && !game.watch;
  game.Faza = isOwn ? Phase.ownSwap : Phase.othersSwap;
  if (isOwn) game.kt = talonOf(game.k);
  game.restartClock(isOwn ? 2 : 1);
  game.Invalidate();
}

/** A card of the user's hand goes for the one that he has picked in the talon. */
export function swap(game: CBlato, slot: number): void {
  if (slot === 0) return;
  const { k, SelectT } = game;
  [k[slot], k[SelectT]] = [k[SelectT], k[slot]];
  game.k = sortHands(k);
  game.SelectT = 0;
}

/** The user has swapped what he wants. */
export function endOwnSwap(game: CBlato): void {
  tellSwaps(game, swapsOf(game.kt, game.k));
  game.k = sortHands(game.k);
  startPlay(game);
}

function tellSwaps(game: CBlato, swaps: readonly Swap[]): void {
  for (const [put, taken] of swaps) game.tell(`$|g|${put}|${taken}`);
  game.tell("$|g|-|-");
}

/** Another starter swaps. What he has told before he left is what all others know. */
export function talonStep(game: CBlato): void {
  const starter = game.KoiZapochva as Seat;
  if (!game.talon_ready) {
    if (!game.plays(starter)) return;
    if (game.smiana_talon.length > 0) game.tell("$|g|-|-");
    else {
      game.smiana_talon = FindBestCards(game.k, starter, game.Naddavane as Exclude<Choice, 0>);
      tellSwaps(game, game.smiana_talon);
    }
  }
  game.k = SortCards(swapWithTalon(game.k, starter, game.smiana_talon), game.Naddavane);
  startPlay(game);
}

function startPlay(game: CBlato): void {
  game.Faza = Phase.play;
  game.SelectT = 0;
  game.smiana_talon = [];
  game.talon_ready = false;
  // Whoever was ready for this deal has yet to be so for the next.
  if (game.Server) for (const seat of game.otherSeats) game.PG[seat] = !game.POP[seat];
  game.restartClock();
  game.pace(3);
  game.Invalidate();
}
