import { bid, DOUBLE, levelOf, strainOf } from "../../calls.ts";
import { NO_TRUMP, type Suit } from "../../table.ts";
import { below, bidOrDouble, firstOf, type Rule, type Test, when } from "./rules.ts";

/** Opponents have bid a higher suit at this level: doubles it with as many cards there, else bids an equal suit above. */
export const answerWithEqualSuit =
  (level: number, suit: Suit): Rule =>
  ({ highest, isUndoubled, longest }) => {
    const theirs = strainOf(highest);
    if (levelOf(highest) !== level || theirs <= suit || theirs === NO_TRUMP) return undefined;
    if (isUndoubled && longest.some((equal) => equal === theirs)) return DOUBLE;
    const above = longest.find((equal) => equal > theirs);
    return above && bid(level, above);
  };

/**
 * Names one of the longest suits: bids it at the level, doubles opponents who were first, and over a higher bid goes
 * on, from the one level to the same suit at the two level, else to no trump.
 */
export function nameSuit(level: number, suit: Suit, goesOn: Test = () => true): Rule {
  const wanted = bid(level, suit);
  const next = level === 1 ? bid(2, suit) : bid(level, NO_TRUMP);
  return firstOf(bidOrDouble(wanted), when(goesOn, firstOf(answerWithEqualSuit(level, suit), below(next))));
}
