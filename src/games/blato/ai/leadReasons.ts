import { seats } from "../table.ts";
import type { HandView, SuitView } from "./suitViews.ts";

/** A reason to lead a card of a suit; nothing where it doesn't hold. */
export type Lead = (suit: SuitView, hand: HandView) => number | undefined;

const when = (isSo: boolean, card: number): number | undefined => (isSo ? card : undefined);

export const mastersOf = ({ higher }: SuitView): number => higher.filter((count) => count === 0).length;

/** The own masters draw all cards that the others have. */
export const cashSuit: Lead = (suit) => {
  const masters = mastersOf(suit);
  const isEnough = suit.isVoid ? masters >= suit.out : masters > Math.floor(suit.out / 2);
  return when(suit.total > 0 && isEnough, suit.c0);
};

/** With one card beside them, all trumps are tricks. */
export const cashTrumps: Lead = (suit, { size, trumps }) =>
  when(suit === trumps && size - suit.own === 1, suit.c0);

/** From a long suit: masters first, else a card that drives out the higher ones. */
function fromLongSuit({ c0, c2, h0, h1, h2, isVoid, lowest, out, own }: SuitView): number | undefined {
  if (h0 === 0) return out >= 3 && h1 !== 0 ? lowest : c0;
  if (h0 > 3) return undefined;
  if (own < 3) return lowest;
  if (h0 === h1 && isVoid) return c0;
  return h2 <= h0 + 2 ? c2 : lowest;
}

/** The seat has so many cards more than it takes to draw the suit. */
const isLong = ({ isVoid, out, own }: SuitView, more: number): boolean =>
  own > more + (isVoid ? 0 : Math.floor(out / 2));

const longSuit =
  (more: number): Lead =>
  (suit) =>
    isLong(suit, more) ? fromLongSuit(suit) : undefined;

/** So long a suit is led whatever is above it. */
const veryLongSuit: Lead = (suit) => (isLong(suit, 3) ? (fromLongSuit(suit) ?? suit.lowest) : undefined);

const keepMaster: Lead = ({ h0, h1, lowest, own }) => when(h0 === 0 && h1 <= 3 && own >= 4, lowest);

/** Drives out the higher cards of a suit that is long enough for it. */
export const driveOut =
  (higher: number, least: number): Lead =>
  ({ h0, lowest, own }) =>
    when(h0 === higher && own >= least, lowest);

/** The same from a suit that is just long enough, and that everybody follows. */
export const driveOutShort =
  (higher: number, length: number): Lead =>
  ({ h0, isVoid, lowest, own }) =>
    when(h0 === higher && own === length && !isVoid, lowest);

export const longSuits: readonly Lead[] = [
  veryLongSuit,
  longSuit(2),
  longSuit(1),
  keepMaster,
  driveOut(1, 3),
  driveOut(2, 4),
];

const twoMasters: Lead = ({ c0, h1 }) => when(h1 === 0, c0);
const masterOfFew: Lead = ({ c0, h0, h1, out }) => when(h0 === 0 && h1 === 1 && out <= 2, c0);
const masterAlone: Lead = ({ c0, h0, h1 }) => when(h0 === 0 && h1 !== 1, c0);
const master: Lead = ({ c0, h0 }) => when(h0 === 0, c0);
export const masters: readonly Lead[] = [twoMasters, masterOfFew, masterAlone, master];

/** Somebody else has no card of the suit, but may have trumps: he ruffs, or another has to. */
export const letRuff: Lead = ({ lowest, own, suit }, { hasNone, seat, trumps }) => {
  const canRuff = seats.some(
    (other) => other !== seat && trumps && hasNone(other, suit) && !hasNone(other, trumps.suit),
  );
  return when(own > 0 && canRuff, lowest);
};

/** Soon the seat can ruff the suit itself. */
export const getRidOf: Lead = ({ h0, h1, lowest, own, total }) => {
  const isSingle = own === 1 && h0 > 0 && total >= 5;
  const isDouble = own === 2 && total >= 7 && h0 !== 1 && h0 !== 2 && h1 >= 2;
  return when(isSingle || isDouble, lowest);
};

export const longest: Lead = ({ lowest, own }, hand) => when(own === hand.longest, lowest);
export const anything: Lead = ({ lowest, own }) => when(own > 0, lowest);
