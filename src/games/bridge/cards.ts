import { type BridgeTable, firstSlot, HAND, type Seat, seats, TRUMPS } from "./table.ts";

/** 1 to 4, or 5 for trumps during play. */
export const suitOf = (code: number): number => Math.floor(code / 100);

/** 2 to 10, jack 11, queen 12, king 13, ace 14. */
export const rankOf = (code: number): number => code % 100;

/** The high-card points of a card: ace 4, king 3, queen 2, jack 1. */
export const pointsOf = (code: number): number => Math.max(0, rankOf(code) - 10);

/** The cards that a seat holds, in their order. */
export const handOf = ({ k }: Pick<BridgeTable, "k">, seat: number): number[] =>
  k.slice(firstSlot(seat), firstSlot(seat) + HAND).filter((code) => code > 0);

/** The slot of a card, 0 when nobody holds it. */
export const FindCardIndex = ({ k }: Pick<BridgeTable, "k">, code: number): number =>
  code > 0 ? Math.max(0, k.indexOf(code)) : 0;

/** Who holds the card of a slot. */
export const ownerOf = (slot: number): Seat => (Math.floor((slot - 1) / HAND) + 1) as Seat;

/** The slots with the trumps of a contract in the codes of play; at no trump nothing changes. */
export const codeTrumps = (k: readonly number[], strain: number): number[] =>
  k.map((code) => (strain < TRUMPS && suitOf(code) === strain ? 100 * TRUMPS + rankOf(code) : code));

/** The slots with each hand in order: clubs, diamonds, hearts, spades, each from the two to the ace. */
export const SortCards = (k: readonly number[]): number[] => [
  0,
  ...seats.flatMap((seat) => k.slice(firstSlot(seat), firstSlot(seat) + HAND).sort((a, b) => a - b)),
];

/** The card's picture: what it was dealt as. */
export const faceOf = (code: number, strain: number): number =>
  suitOf(code) === TRUMPS ? 100 * strain + rankOf(code) : code;
