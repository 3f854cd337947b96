import type { CCardGame } from "./CCardGame.ts";

/** Ends the flight of a card that nobody sees. */
export function land(game: CCardGame): void {
  if (game.Move) game.CardsPoint[game.Mcard] = game.LPoint;
  game.Move = false;
}

/** Moves the flying card on. False when there is none, or no more: then the table can go on. */
export function isFlying(game: CCardGame): boolean {
  if (!game.Move) return false;
  game.MoveCard(!game.dealing());
  // In the background steps are few.
  if (!game.win.isAppActive) land(game);
  if (!game.Move) game.Invalidate();
  return game.Move;
}

/** Takes a slot's card to its place. */
export function fly(game: CCardGame, slot: number): void {
  game.BeginMove(game.CardsPoint[slot], game.CardsPos[slot], slot);
  game.Invalidate();
}

/** Deals the next card to the first of these slots that has none yet. True with the last one. */
export function dealNext(game: CCardGame, order: readonly number[]): boolean {
  const [next, ...left] = order.filter((slot) => isInDeck(game, slot));
  if (next) fly(game, next);
  return left.length === 0;
}

/** Whether the slot's card has not left the deck yet. */
export function isInDeck({ CardsPoint, CardsPos }: CCardGame, slot: number): boolean {
  const [deck] = CardsPos;
  return CardsPoint[slot].x === deck.x && CardsPoint[slot].y === deck.y;
}

/** Takes a card out of its hand of so many slots, whose later cards close up. */
export function DeleteCard(k: number[], slot: number, hand: number): void {
  const last = hand * Math.ceil(slot / hand);
  k.copyWithin(slot, slot + 1, last + 1);
  k[last] = 0;
}
