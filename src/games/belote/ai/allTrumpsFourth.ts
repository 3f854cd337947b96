import { beatOrLowest, opponentsBest } from "./follow.ts";
import { discard, lastPair } from "./followPlain.ts";
import { rankOf, trump } from "./ranks.ts";
import { firstOf, lowestOfAll, type Rule, type Turn } from "./turn.ts";

/** Last to play in all trumps. */

const { seven, eight, queen, king, ten, ace, nine, jack } = trump;
const CLUBS = 1;

const ofLedSuit = (turn: Turn, rank: number) => 10 * turn.led + rank;
const has = (turn: Turn, rank: number) => turn.holds(ofLedSuit(turn, rank));
const isOut = (turn: Turn, rank: number) => !has(turn, rank) && turn.inPlay(ofLedSuit(turn, rank));

/** The first of these ranks that the seat holds in the suit led. */
const firstHeld =
  (...ranks: readonly number[]): Rule =>
  (turn) => {
    const held = ranks.find((rank) => has(turn, rank));
    return held === undefined ? 0 : ofLedSuit(turn, held);
  };

/** What the rules ask for, with the least loss: follow, above the others if possible, or discard. */
const Pravila4Vs = firstOf(beatOrLowest, discard, lowestOfAll);

/** The seat has the best card left of the suit, which will take a trick of its own. */
const hasWinner = (turn: Turn) => turn.isTopLeft(turn.highest(turn.led));

const twoForPartner: Rule = (turn) =>
  hasWinner(turn) && !turn.hasBid(turn.partner, turn.led)
    ? 0
    : firstHeld(jack, nine, ace, ten, king, queen)(turn);

const manyUnderJack: Rule = (turn) => {
  if (turn.hasBid(turn.partner, turn.led)) return turn.highest(turn.led);
  const opponentsSuit = turn.opponentBid(turn.led);
  if (turn.led === CLUBS && opponentsSuit && hasWinner(turn)) return 0;
  const nineIsSafe = has(turn, ace) || turn.live(turn.led) - turn.own(turn.led) < 2;
  return has(turn, nine) && nineIsSafe && !opponentsSuit
    ? ofLedSuit(turn, nine)
    : firstHeld(ace, ten, king, queen)(turn);
};

const manyForPartner: Rule = (turn) => {
  const partners = rankOf(turn.table.VtoriPuska);
  if (partners === jack) return manyUnderJack(turn);
  // In clubs the ace stands in for a jack without its nine.
  const savesJack = partners === ten || (partners === king && isOut(turn, nine));
  if (turn.led === CLUBS && savesJack && has(turn, jack) && !has(turn, nine) && has(turn, ace))
    return ofLedSuit(turn, ace);
  return turn.highest(turn.led);
};

const forPartner: Rule = (turn) => {
  const own = turn.own(turn.led);
  if (own === 0) return lastPair(turn);
  return own === 2 ? twoForPartner(turn) : own > 2 ? manyForPartner(turn) : 0;
};

/** Against a low card of the opponents: the strong cards that go before a higher one captures them. */
const strongAgainst: Readonly<Record<number, readonly number[]>> = {
  [king]: [nine, ace],
  [queen]: [nine, ace, ten],
  [eight]: [nine, ace, ten, king],
  [seven]: [nine, ace, ten, king, queen],
};

const againstOpponents: Rule = (turn) => {
  const own = turn.own(turn.led);
  if (own < 2) return 0;
  const best = rankOf(opponentsBest(turn));
  if (best === ace) return firstHeld(jack, nine)(turn);
  if (best === ten) return has(turn, ace) && isOut(turn, jack) ? firstHeld(nine)(turn) : 0;

  const isShort = own === 2 || turn.live(turn.led) < 5;
  const lacksBoth = !has(turn, jack) && !has(turn, nine);
  const mayBeCaptured = isOut(turn, jack) || (best < king && lacksBoth);
  return isShort && mayBeCaptured ? firstHeld(...(strongAgainst[best] ?? []))(turn) : 0;
};

export const fourthInAllTrumps = firstOf(
  (turn) => (turn.partnerWins ? forPartner(turn) : againstOpponents(turn)),
  Pravila4Vs,
);
