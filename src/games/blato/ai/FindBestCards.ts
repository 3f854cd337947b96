import { plainCode, plainSuit, rankOf } from "../cards.ts";
import type { Swap } from "../swap.ts";
import { type Choice, handOf, NO_TRUMPS, type Seat, suits, talonOf } from "../table.ts";
import { noTrumpPatterns, type Pattern, signs, trumpPatterns } from "./talonWeights.ts";

const TALON_CARDS = 4;
const TRUMP = 10_000;

function fits({ top, least, most = Infinity }: Pattern, ranks: readonly number[]): boolean {
  const isLike = (sign: string, place: number): boolean => {
    const [lowest, highest] = signs[sign];
    return ranks[place] >= lowest && ranks[place] <= highest;
  };
  return ranks.length >= least && ranks.length <= most && top.split("").every(isLike);
}

/** What a pattern adds to the card at that place of a suit with so many cards. */
function addition({ add = [], each = {}, from }: Pattern, place: number, count: number): number {
  const amounts = Object.entries(each).filter(([least]) => count >= Number(least));
  const forEach = amounts.reduce((sum, [, amount]) => sum + amount, 0);
  return (add[place] ?? 0) + (place + 1 >= (from ?? 1) ? forEach : 0);
}

/** Of several short suits without a high card the first is kept: each that is as short costs the later ones. */
function shortSuit(lengths: readonly number[], suit: number): number {
  const length = lengths[suit - 1];
  const isShortest = lengths.every((other) => other >= length);
  return isShortest ? -100 * lengths.slice(0, suit - 1).filter((other) => other === length).length : 0;
}

/** The worth of each card, in the order of the cards, whose codes are the first ones. */
export function weighCards(cards: readonly number[], game: Exclude<Choice, 0>): number[] {
  const ranksOf = suits.map((suit) =>
    cards
      .filter((card) => plainSuit(card) === suit)
      .map(rankOf)
      .sort((a, b) => b - a),
  );
  const lengths = ranksOf.map((ranks) => ranks.length);
  const patterns = game === NO_TRUMPS ? noTrumpPatterns : trumpPatterns;
  const patternsOf = ranksOf.map((ranks) => patterns.filter((pattern) => fits(pattern, ranks)));
  return cards.map((card) => {
    const suit = plainSuit(card);
    const ranks = ranksOf[suit - 1];
    const place = ranks.indexOf(rankOf(card));
    const worth = patternsOf[suit - 1].reduce(
      (sum, pattern) => sum + addition(pattern, place, ranks.length),
      rankOf(card),
    );
    if (game === NO_TRUMPS) return worth;
    const isLow = place > 0 && ranks[0] <= 10;
    return worth + (suit === game ? TRUMP : 0) + (isLow ? shortSuit(lengths, suit) : 0);
  });
}

/** What a computer that starts the deal swaps with the talon: it keeps its sixteen best cards. */
export function FindBestCards(k: readonly number[], starter: Seat, game: Exclude<Choice, 0>): Swap[] {
  const hand = handOf(k, starter);
  const talon = talonOf(k);
  const cards = [...hand, ...talon];
  const weights = weighCards(
    cards.map((code) => plainCode(code, game)),
    game,
  );
  const worst = cards
    .map((card, i) => ({ card, weight: weights[i] }))
    .sort((a, b) => a.weight - b.weight)
    .slice(0, TALON_CARDS)
    .map(({ card }) => card);
  const taken = talon.filter((card) => !worst.includes(card));
  return worst.filter((card) => hand.includes(card)).map((put, i) => [put, taken[i]]);
}
