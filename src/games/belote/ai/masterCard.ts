import type { Suit } from "../table.ts";
import { rankOf, side, strongest, suits } from "./ranks.ts";
import type { Rule, Turn } from "./turn.ts";

/** In a colour contract, a master card of a side suit that should take the trick; 0 for none. */
export const CheckVlastnaKarta4: Rule = (turn) =>
  turn.place === 1 ? masterToLead(turn) : masterOfLedSuit(turn);

/** The highest master card that neither opponent can ruff. */
function masterToLead(turn: Turn): number {
  const canBeRuffed = (suit: Suit) =>
    [turn.next, turn.previous].some((seat) => turn.own(suit, seat) === 0 && turn.own(turn.trumps, seat) > 0);
  return strongest(
    suits
      .filter((suit) => suit !== turn.trumps && !canBeRuffed(suit))
      .map((suit) => turn.highest(suit))
      .filter((card) => card > 0 && turn.isMaster(card)),
  );
}

/** A queen or better is kept back while the next opponent may ruff it. */
function masterOfLedSuit(turn: Turn): number {
  const card = turn.highest(turn.led);
  if (turn.lead > 100 || turn.previousCard > 100 || card === 0 || !turn.isMaster(card)) return 0;
  const nextMayRuff =
    turn.place < 4 && turn.isVoid(turn.next, turn.led) && !turn.isVoid(turn.next, turn.trumps);
  return rankOf(card) === side.seven || (rankOf(card) >= side.queen && nextMayRuff) ? 0 : card;
}
