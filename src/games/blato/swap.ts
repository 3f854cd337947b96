import { firstSlot, HAND, LAST_SLOT, TALON, talonOf } from "./table.ts";

/** A card that the starter puts into the talon, and the one that he takes for it. */
export type Swap = readonly [put: number, taken: number];

/** Carries out what the starter has told; a pair whose cards don't lie there changes nothing. */
export function swapWithTalon(k: readonly number[], starter: number, swaps: readonly Swap[]): number[] {
  const cards = [...k];
  for (const [put, taken] of swaps) {
    const from = cards.indexOf(put, firstSlot(starter));
    const to = cards.indexOf(taken, TALON);
    if (from < 0 || from >= firstSlot(starter) + HAND || to < 0 || to > LAST_SLOT) continue;
    cards[from] = taken;
    cards[to] = put;
  }
  return cards;
}

/** What has come of the user's swaps, however often he has changed his mind; `dealt` is the talon before them. */
export function swapsOf(dealt: readonly number[], k: readonly number[]): Swap[] {
  const talon = talonOf(k);
  const taken = dealt.filter((card) => !talon.includes(card));
  return talon.filter((card) => !dealt.includes(card)).map((put, i) => [put, taken[i]]);
}
