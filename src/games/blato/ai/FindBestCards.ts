import { plainCode, plainSuit, rankOf, ranksOf } from "../cards.ts";
import type { Swap } from "../swap.ts";
import { type Choice, handOf, NO_TRUMPS, type Seat, suits, talonOf } from "../table.ts";
import { noTrumpPatterns, type Pattern, signs, trumpPatterns } from "./talonWeights.ts";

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

/** What each of these cards is worth to a starter who can choose from them. */
function weigh(cards: readonly number[], game: Exclude<Choice, 0>): (code: number) => number {
  const plain = cards.map((code) => plainCode(code, game));
  const held = suits.map((suit) => ranksOf(plain, suit));
  const lengths = held.map((ranks) => ranks.length);
  const patterns = game === NO_TRUMPS ? noTrumpPatterns : trumpPatterns;
  const fitting = held.map((ranks) => patterns.filter((pattern) => fits(pattern, ranks)));
  return (code) => {
    const card = plainCode(code, game);
    const suit = plainSuit(card);
    const ranks = held[suit - 1];
    const place = ranks.indexOf(rankOf(card));
    const additions = fitting[suit - 1].map((pattern) => addition(pattern, place, ranks.length));
    const worth = additions.reduce((sum, amount) => sum + amount, rankOf(card));
    if (game === NO_TRUMPS) return worth;
    const isLow = place > 0 && ranks[0] <= 10;
    return worth + (suit === game ? TRUMP : 0) + (isLow ? shortSuit(lengths, suit) : 0);
  };
}

/** What a computer that starts the deal swaps with the talon: it keeps its sixteen best cards. */
export function FindBestCards(k: readonly number[], starter: Seat, game: Exclude<Choice, 0>): Swap[] {
  const hand = handOf(k, starter);
  const talon = talonOf(k);
  const cards = [...hand, ...talon];
  const worthOf = weigh(cards, game);
  const worst = cards.sort((a, b) => worthOf(a) - worthOf(b)).slice(0, talon.length);
  const taken = talon.filter((card) => !worst.includes(card));
  return worst.filter((card) => hand.includes(card)).map((put, i) => [put, taken[i]]);
}
