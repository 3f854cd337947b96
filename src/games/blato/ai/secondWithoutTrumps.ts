import type { Reason } from "./second.ts";

/** The seat holds the master. With a long suit it can wait with it. */
const withMaster: Reason = ({ isSeat2, lead, suit }) => {
  const { c0, c1, c2, h0, h1, h2, lowest, out, own, total } = suit;
  if (h0 !== 0) return undefined;
  if (h1 === 0) return c0;
  if (h1 === 1) {
    if (out <= 2) return c0;
    if (h2 === 1) return c1;
    if (h2 === 2) return c2;
  }
  if (h1 === 2 && h2 === 2 && c2 > lead) return c2;
  const isLong = out >= 3 && own >= total - own / 2 + 1;
  if (!isLong) return c0;
  if (h1 === 2) return lowest;
  if (c2 > lead) return c2;
  return !isSeat2 && c1 > lead ? c1 : lowest;
};

/** One card is out above the seat's highest. */
const belowMaster: Reason = ({ isSeat2, lead, suit: { c0, c1, c2, h0, h1, own, total } }) => {
  if (h0 !== 1 || own < 2) return undefined;
  if (h1 === 1 && c1 > lead) return c1;
  if (h1 === 2 && c2 > lead) return c1;
  if (c2 > lead) return c2;
  if (isSeat2 && own >= 3 && c1 > lead) return c1;
  return own === 2 && total >= 4 ? c0 : undefined;
};

const third: Reason = ({ lead, suit: { c2, h0 } }) => (h0 === 2 && c2 > lead ? c2 : undefined);

const equals: Reason = ({ isSeat2, suit: { c0, h0, h1 } }) =>
  isSeat2 && h0 >= 3 && h1 === h0 ? c0 : undefined;

const middle: Reason = ({ lead, suit: { c1, h0 } }) => (h0 >= 3 && c1 > lead ? c1 : undefined);

export const withoutTrumps: readonly Reason[] = [withMaster, belowMaster, third, equals, middle];
