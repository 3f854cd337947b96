import type { Rule, Turn } from "./turn.ts";

const isLedSuit = (turn: Turn, card: number) => Math.floor(card / 10) === Math.floor(turn.lead / 10);

const bestOfLedSuit = (turn: Turn, cards: readonly number[]) =>
  Math.max(...cards.filter((card) => isLedSuit(turn, card)));

/** For the last to play: the higher card of the led suit that the opponents have laid. */
export const opponentsBest = (turn: Turn): number => bestOfLedSuit(turn, [turn.lead, turn.previousCard]);

/** The lowest card of the led suit that beats the others of it in the trick, else its lowest; 0 without the suit. */
export const beatOrLowest: Rule = (turn) => {
  const best = bestOfLedSuit(turn, turn.trick);
  return turn.cards.find((card) => isLedSuit(turn, card) && card > best) ?? turn.lowest(turn.led);
};
