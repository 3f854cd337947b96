import { GetCardPoint, partnerOf, TRUMPS } from "../rules.ts";
import { ENOUGH } from "../scoring.ts";
import type { Rule, Turn } from "./turn.ts";

/** How the computer leads a trick. */

/**
 * The trumps that it can play from the top without losing one: the highest and those below it. One gap may be in them,
 * if that trump has been played. `sure` counts them up to the first one behind the gap.
 */
function trumpRun(turn: Turn): { readonly points: number; readonly sure: number } {
  const { highTrump } = turn;
  if (highTrump === 0 || !turn.isMaster(highTrump)) return { points: 0, sure: 0 };
  let points = GetCardPoint(highTrump);
  let sure = 1;
  let hasGap = false;
  for (let card = highTrump - 1; card > 100; card--) {
    if (turn.holds(card)) {
      points += GetCardPoint(card);
      if (!hasGap) sure++;
    } else if (!hasGap && !turn.isInPlay(card) && turn.holds(card - 1)) {
      hasGap = true;
      sure++;
    } else break;
  }
  return { points, sure };
}

/** Its trumps and its marriage are enough to win the deal. */
const winWithTrumps: Rule = (turn) => {
  const { points, sure } = trumpRun(turn);
  return sure > 0 && turn.points + turn.meld + points > ENOUGH ? turn.highTrump : 0;
};

const meldMarriage: Rule = ({ marriage }) => marriage;

/** By the queen that should be kept: what is led in its place, a queen or king that has lost its marriage. */
const inPlaceOf = new Map([
  [13, [23, 33, 43, 24, 34, 44]],
  [23, [13, 33, 43, 14, 34, 44]],
  [33, [23, 13, 43, 24, 14, 44]],
  [43, [23, 33, 13, 24, 34, 14]],
]);

const plainAces = [16, 26, 36, 46];

/** The first trick comes too early for a marriage. */
const keepMarriage: Rule = ({ discard, holds, isSingle, table }) => {
  const others = inPlaceOf.get(discard);
  if (!others || !holds(partnerOf(discard))) return 0;
  const other = others.find((card) => holds(card) && isSingle(card));
  return other ?? (table.hand < 2 ? plainAces.find(holds) : undefined) ?? 0;
};

const plainSuits = [1, 2, 3, 4];

/** The other seat loses its last trumps, and then can't take the master cards. */
const drawTrumps: Rule = (turn) => {
  const others = turn.countOther(TRUMPS);
  const hasMaster = plainSuits.some(
    (suit) => suit !== turn.table.Naddavane && turn.isMaster(turn.highest(suit)),
  );
  return others > 0 && others <= trumpRun(turn).sure && hasMaster ? turn.highTrump : 0;
};

/** A card that the other seat has to follow and can't beat. */
const cashMaster: Rule = (turn) =>
  plainSuits
    .filter((suit) => turn.countOther(suit) > 0)
    .map((suit) => turn.highest(suit))
    .find((card) => card > 0 && turn.isMaster(card)) ?? 0;

export const leadOpen: readonly Rule[] = [winWithTrumps, meldMarriage, keepMarriage];
export const leadClosed: readonly Rule[] = [winWithTrumps, meldMarriage, drawTrumps, cashMaster];
