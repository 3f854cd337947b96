import { ALL_TRUMPS, type BeloteTable, type Contract, firstSlot, seats } from "./table.ts";

/**
 * A card has two codes. From the shuffle to the end of the bidding it is 10 × suit + 1 to 8 for 7, 8, 9, 10,
 * jack, queen, king, ace. During play a higher code is a stronger card of its suit: 10 × suit + its strength,
 * and 100 + its strength for the trumps of a colour contract.
 */

/** The faces from the weakest to the strongest, by their places in the first code. */
const plainOrder = [1, 2, 3, 5, 6, 7, 4, 8];
const trumpOrder = [1, 2, 6, 7, 4, 8, 3, 5];

const suitOf = (code: number): number => Math.floor(code / 10);

/** The code that a card has during play; 0 for no card and without a contract. */
export function ReturnSortCards(code: number, contract: Contract): number {
  const suit = suitOf(code);
  const face = code % 10;
  if (contract === 0 || suit < 1 || suit > 4 || face < 1 || face > 8) return 0;
  if (suit === contract) return 101 + trumpOrder.indexOf(face);
  return 10 * suit + 1 + (contract === ALL_TRUMPS ? trumpOrder : plainOrder).indexOf(face);
}

/** The first code of a card in play. */
function dealtCode(code: number, contract: Contract): number {
  if (code > 100) return 10 * contract + trumpOrder[code - 101];
  return 10 * suitOf(code) + (contract === ALL_TRUMPS ? trumpOrder : plainOrder)[(code % 10) - 1];
}

/** The card's picture, 100 × suit + 7 to 14 (the ace); before play the contract is 0. */
export function faceOf(code: number, contract: Contract): number {
  const dealt = contract === 0 ? code : dealtCode(code, contract);
  return 100 * suitOf(dealt) + (dealt % 10) + 6;
}

function sortHands(k: readonly number[], cards: number): number[] {
  const sorted = [...k];
  for (const seat of seats) {
    const first = firstSlot(seat);
    const hand = k.slice(first, first + cards).sort((a, b) => a - b);
    sorted.splice(first, cards, ...hand);
  }
  return sorted;
}

/** The hands with the five cards of the first round in order. */
export const sortFirstCards = (k: readonly number[]): number[] => sortHands(k, 5);

/** The hands in the order and the codes of the contract. */
export const SortCards = (k: readonly number[], contract: Contract): number[] =>
  sortHands(
    k.map((code) => ReturnSortCards(code, contract)),
    8,
  );

/** A played card for the deal's log, whose codes are those of no trumps whatever the contract. */
export const AddToDetails = ({ Naddavane }: BeloteTable, code: number): number =>
  ReturnSortCards(dealtCode(code, Naddavane), 5);
