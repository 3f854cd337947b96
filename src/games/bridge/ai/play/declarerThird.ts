import { suitOf } from "../../cards.ts";
import type { DeclarerRule, DeclarerTurn } from "./declarer.ts";

/** What the declaring side asks third in the trick, where it can follow the partner's lead, in every contract. */

/** The opponent before the seat has beaten the lead in its own suit. */
const isCovered = ({ lead, second }: DeclarerTurn) => suitOf(second) === suitOf(lead) && second > lead;

/** The seat's highest card leaves the opponents fewer to beat it with than the lead. */
const isBetter = ({ led, lead }: DeclarerTurn) => led.OverOwn1 < led.over(lead);

/** The opponents have beaten the lead, or still can. */
export const isInDanger = (turn: DeclarerTurn): boolean => turn.led.over(turn.lead) > 0 || isCovered(turn);

/** The seat's highest card lies above the trick and does some good. */
export const isHighWorthIt = (turn: DeclarerTurn): boolean =>
  turn.led.OwnHigh1 > Math.max(turn.lead, turn.second) && (isCovered(turn) || isBetter(turn));

export const overDiscard: DeclarerRule = (turn) =>
  suitOf(turn.second) !== suitOf(turn.lead) && isBetter(turn) ? turn.led.OwnHigh1 : 0;

export const overSecond: DeclarerRule = (turn) => {
  const { OwnHigh1, OwnHigh2, OwnHigh3, OverOwn2, OverOwn3 } = turn.led;
  const { second } = turn;
  if (!isCovered(turn) || OwnHigh1 < second) return 0;
  if (OwnHigh2 < second || OverOwn2 < 1 || OverOwn2 > 2) return OwnHigh1;
  return OwnHigh3 > second && OverOwn3 === 1 ? OwnHigh3 : OwnHigh2;
};

/** Over the partner's card, with the cheapest that only one card can beat. */
export const overPartner: DeclarerRule = (turn) => {
  const { led, lead } = turn;
  if (isCovered(turn) || !isBetter(turn) || led.over(lead) < 2) return 0;
  if (led.OverOwn3 === 1) return led.OwnHigh3;
  return led.OverOwn2 === 1 ? led.OwnHigh2 : led.OwnHigh1;
};
