import type { Message } from "../messages.ts";
import { _ttoi } from "../numbers.ts";
import type { CCardGame } from "./CCardGame.ts";

interface Deck {
  readonly cards: number;
  /** The most characters of a card's code. */
  readonly width: number;
  readonly isCard: (code: number) => boolean;
}

/** A card of the deck that the host has shuffled, for the next empty slot; with the last one the deal starts. */
export const deckMessage = (game: CCardGame, { cards, width, isCard }: Deck): Message => ({
  fields: [width],
  handle: (text) => {
    const slot = game.k.indexOf(0, 1);
    const card = _ttoi(text);
    // While cards are played hands have empty slots, too.
    if (game.isInPlay || slot < 0 || !isCard(card) || game.k.includes(card)) return;
    game.k[slot] = card;
    if (slot < cards) return;
    game.Razdavane1 = true;
    game.restartClock();
    game.LoadCards();
  },
});
