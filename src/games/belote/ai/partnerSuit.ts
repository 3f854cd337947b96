import { suits } from "./ranks.ts";
import type { Rule } from "./turn.ts";

/**
 * The lowest card of a side suit that the partner wants led (iskana karta: card asked for), 0 for none.
 * A wish is heard once, even when it can't be met.
 */
export const PuskIskanaKarta: Rule = (turn) => {
  const wishes = turn.knowledge.Piska[turn.partner];
  for (const suit of suits) {
    if (!wishes[suit]) continue;
    wishes[suit] = false;
    if (suit !== turn.trumps && turn.own(suit) > 0) return turn.lowest(suit);
  }
  return 0;
};
