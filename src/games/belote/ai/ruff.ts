import { trump } from "./ranks.ts";
import { beatOrLowest } from "./follow.ts";
import { lowestOfAll, type Rule, type Turn } from "./turn.ts";

const trumpsOf = (turn: Turn) => turn.cards.filter((card) => card > 100);

/** The trump to ruff with (cakane: ruffing): a strong one while a lower one can take its place; 0 for none. */
export const Cakane: Rule = (turn) => {
  const trumps = trumpsOf(turn);
  const highest = trumps.at(-1) ?? 0;
  if (trumps.length < 2) return highest;
  if (trumps.length === 2) return turn.isMaster(highest) ? 0 : highest;

  const holds = (rank: number) => trumps.includes(100 + rank);
  const isReplaceable = (rank: number) =>
    turn.isBacked(100 + rank) && turn.nextBelow(100 + rank) !== 100 + trump.seven;
  if (holds(trump.nine) && !holds(trump.jack) && isReplaceable(trump.nine)) return 100 + trump.nine;
  if (holds(trump.ace) && isReplaceable(trump.ace)) return 100 + trump.ace;
  if (holds(trump.ten) && isReplaceable(trump.ten)) return 100 + trump.ten;
  if (holds(trump.king) && (holds(trump.queen) || holds(trump.eight))) return 100 + trump.king;
  return 0;
};

/** What the rules of a colour contract ask for, with the least loss: follow, ruff, overtrump, or the lowest card. */
export const Pravila4Boia: Rule = (turn) => {
  if (turn.lead > 100 || turn.own(turn.led) > 0) {
    const card = turn.lead > 100 ? beatOrLowest(turn) : turn.lowest(turn.led);
    if (card === 0) turn.markVoid(turn.trumps);
    return card || lowestOfAll(turn);
  }
  return (turn.partnerWins ? 0 : ruff(turn)) || lowestOfAll(turn);
};

function ruff(turn: Turn): number {
  const named = Cakane(turn);
  if (named > turn.previousCard) return named;
  if (turn.previousCard > 100) return trumpsOf(turn).find((card) => card > turn.previousCard) ?? 0;
  if (turn.own(turn.trumps) === 0) turn.markVoid(turn.trumps);
  return turn.lowest(turn.trumps);
}
