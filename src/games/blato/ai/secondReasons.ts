import type { SuitView } from "./suitViews.ts";

/** What the second seat of a trick sees, when it follows suit and can beat the led card. */
export interface Second {
  /** The led suit, and the led card. */
  readonly suit: SuitView;
  readonly lead: number;
  /** The seat holds so much of the suit that its master can wait. */
  readonly isLong: boolean;
  /** The seat plays its middle cards higher: always seat 2, and seat 3 when the suit may be ruffed. */
  readonly isBold: boolean;
  /** How many cards of the suit above this one, and below the other, a seat is known to hold. */
  readonly leaderHas: (low: number, high?: number) => number;
  readonly thirdHas: (low: number, high?: number) => number;
}

/** A reason to play a card; nothing where it doesn't hold. */
type Reason = (second: Second) => number | undefined;

/** The leader is known to hold all cards that are out above the seat's third one. */
const isThirdSafe = ({ lead, leaderHas, suit: { c2, h2 } }: Second): boolean =>
  (h2 === 1 || h2 === 2) && c2 > lead && leaderHas(c2) === h2;

/** The two highest cards are masters. */
const twoMasters: Reason = (second) => {
  const { c0, c2, h0, h1 } = second.suit;
  if (h0 !== 0 || h1 !== 0) return undefined;
  return isThirdSafe(second) ? c2 : c0;
};

/** One card is out between the two highest. */
const masterAndThird: Reason = (second) => {
  const { lead, suit, thirdHas } = second;
  const { c0, c1, c2, h0, h1, h2, out } = suit;
  if (h0 !== 0 || h1 !== 1) return undefined;
  if (isThirdSafe(second)) return c2;
  if (out <= 2) return c0;
  if (h2 === 1) return c2 > lead && thirdHas(c2) === 1 ? c0 : c1;
  if (h2 === 2) return c1 > lead && (thirdHas(c2) === 2 || thirdHas(c1) === 1) ? c0 : c2;
  return undefined;
};

const master: Reason = ({ isBold, isLong, lead, suit: { c0, c1, c2, h0, h1, h2, lowest } }) => {
  if (h0 !== 0) return undefined;
  if (h1 === 2 && h2 === 2 && c2 > lead) return c2;
  if (!isLong) return c0;
  if (h1 === 2) return lowest;
  if (c2 > lead) return c2;
  return !isBold && c1 > lead ? c1 : lowest;
};

/** Somebody else may ruff later tricks of the suit. */
const masterAtOnce: Reason = (second) => {
  const { c0, c2, h0, h1 } = second.suit;
  if (h0 !== 0) return undefined;
  return h1 <= 1 && isThirdSafe(second) ? c2 : c0;
};

/** One card is out above the seat's highest. */
const belowMaster: Reason = ({ isBold, lead, leaderHas, suit, thirdHas }) => {
  const { c0, c1, c2, h0, h1, own, total } = suit;
  if (h0 !== 1 || own < 2) return undefined;
  if (h1 === 1 && c1 > lead) return c1;
  if (h1 === 2 && c2 > lead && thirdHas(c1, c0) === 0) return c1;
  if (leaderHas(isBold ? c0 : c1) === 1) return c0;
  if (c2 > lead) return c2;
  if (isBold && own >= 3 && c1 > lead) return c1;
  return own === 2 && total >= 4 ? c0 : undefined;
};

/** Two cards are out above the seat's highest. */
const belowTwo: Reason = ({ lead, leaderHas, suit: { c0, c2, h0, lowest } }) => {
  if (h0 !== 2) return undefined;
  if (leaderHas(c0) === 2) return c0;
  return c2 > lead ? c2 : lowest;
};

const equals: Reason = ({ isBold, suit: { c0, h0, h1 } }) =>
  isBold && h0 >= 3 && h1 === h0 ? c0 : undefined;

const middle: Reason = ({ lead, suit: { c1, h0 } }) => (h0 >= 3 && c1 > lead ? c1 : undefined);

/** Nobody else can ruff. */
export const unruffed: readonly Reason[] = [
  twoMasters,
  masterAndThird,
  master,
  belowMaster,
  belowTwo,
  equals,
  middle,
];

export const mayBeRuffed: readonly Reason[] = [masterAtOnce, belowMaster, belowTwo, middle];
