import { Translation } from "../../translations/Translation.ts";
import { liveCards } from "./hands.ts";
import { ALL_TRUMPS, type BeloteTable, firstSlot, NO_TRUMPS, type Seat } from "./table.ts";

/**
 * A declaration is a number: 1 to 6 a run of three, 11 to 15 of four, 21 to 24 of five and more, each by its
 * top card; 31 to 36 four queens, kings, tens, aces, nines and jacks. A higher number beats a lower one.
 */

/** Four of a kind, the first of them first: the place of the face among 7, 8, 9, 10, jack, queen, king, ace. */
const fours = [
  { face: 8, code: 34 },
  { face: 7, code: 32 },
  { face: 6, code: 31 },
  { face: 5, code: 36 },
  { face: 4, code: 33 },
  { face: 3, code: 35 },
];

/** What is added to the place of a run's top card, by the run's length. */
const runCode = (length: number, top: number): number => top + (length === 3 ? -2 : length === 4 ? 7 : 16);

/** The runs of at least three cards that nothing extends, in the order of their codes. */
function runs(cards: readonly number[]): number[] {
  const starts = cards.filter((code) => !cards.includes(code - 1));
  const found = starts.flatMap((start) => {
    let end = start;
    while (cards.includes(end + 1)) end++;
    const length = end - start + 1;
    return length >= 3 ? [runCode(length, end % 10)] : [];
  });
  return found.sort((a, b) => a - b);
}

/** All that the cards hold; no card counts in two declarations. */
function declarations(cards: readonly number[]): number[] {
  const held = fours.filter(({ face }) => cards.filter((code) => code % 10 === face).length === 4);
  const others = cards.filter((code) => held.every(({ face }) => code % 10 !== face));
  return [...held.map(({ code }) => code), ...runs(others)];
}

/**
 * What a seat can declare, found in the codes with which the cards are dealt: with all eight cards its two
 * declarations, 0 for none; with the five cards of the bidding the one that they can hold (terci: runs of three).
 */
export function CheckTerci(table: BeloteTable, seat: Seat, full: true): number[];
export function CheckTerci(table: BeloteTable, seat: Seat, full: false): number;
export function CheckTerci(table: BeloteTable, seat: Seat, full: boolean): number[] | number {
  const first = firstSlot(seat);
  const found = declarations(table.k.slice(first, first + (full ? 8 : 5)));
  if (!full) return found[0] ?? 0;
  return table.Naddavane === NO_TRUMPS ? [0, 0] : [found[0] ?? 0, found[1] ?? 0];
}

export function PointTerci(code: number): number {
  if (code === 36) return 200;
  if (code === 35) return 150;
  if (code > 20) return 100;
  if (code > 10) return 50;
  return code > 0 ? 20 : 0;
}

/** The letter of the top card of a run, or of the four cards of a kind. */
const runTops = ["7", "8", "9", "10", "J", "D", "K", "A"];
const kinds = ["D", "K", "10", "A", "9", "J"];

/** The declaration in words, '' for none. */
export function StringTerci(code: number): string {
  if (code === 0) return "";
  if (code > 30) return `${Translation.t("Four")} ${kinds[code - 31]}`;
  const [name, length] = code > 20 ? ["Hundred", 5] : code > 10 ? ["Fifty", 4] : ["Twenty", 3];
  const top = code - runCode(length, 0);
  return `${Translation.t(name)} ${Translation.t("to")} ${runTops[top - 1]}`;
}

/** Queen and king of trumps, by their strength. */
const QUEEN = 3;
const KING = 4;

/** Whether the card that the seat is about to play makes a belote: the queen or king of trumps, with the other still held. */
export function CheckBelot(table: BeloteTable, code: number, seat: Seat): boolean {
  const strength = code % 10;
  if (table.Naddavane === NO_TRUMPS || (strength !== QUEEN && strength !== KING)) return false;
  if (!liveCards(table, seat).includes(code - strength + QUEEN + KING - strength)) return false;
  if (table.Naddavane !== ALL_TRUMPS) return code > 100;
  // When all suits are trumps, a belote counts only in the suit that is led.
  return table.KoiPuskaParvi === seat || Math.floor(table.ParviPuska / 10) === Math.floor(code / 10);
}
