import type { HandView, SuitView } from "./suitViews.ts";

/** What a suit is worth keeping. Every line that fits adds its amounts; thresholds count cards that are out. */
interface Line {
  /** How many cards of the suit the seat holds. */
  readonly own: readonly [least: number, most: number];
  /** Cards out above its highest one. */
  readonly top?: number;
  /** By the number of cards that have to be out. */
  readonly out: Readonly<Record<number, number>>;
}

const MANY = 16;

/** By the number of cards that are out above the lowest one of the seat. */
const lines: Readonly<Record<number, readonly Line[]>> = {
  1: [
    { own: [1, 1], out: { 3: 700, 6: 700 } },
    { own: [2, 2], top: 1, out: { 0: 1000, 2: 1000, 4: 1000, 6: 1000 } },
    { own: [2, 2], top: 0, out: { 0: 500, 2: 800, 4: 800, 6: 800 } },
    { own: [3, MANY], out: { 0: 600, 2: 700, 4: 800, 6: 900 } },
  ],
  2: [
    { own: [1, 1], out: { 4: 300, 7: 300 } },
    { own: [2, 2], out: { 0: 100 } },
    { own: [2, 2], top: 0, out: { 4: 700, 7: 400 } },
    { own: [2, 2], top: 1, out: { 2: 200, 4: 600, 7: 800 } },
    { own: [2, 2], top: 2, out: { 2: 100, 4: 500, 7: 900 } },
    { own: [3, 3], out: { 3: 200, 5: 500, 7: 900 } },
    { own: [4, MANY], out: { 0: 400, 3: 400, 5: 600, 7: 900 } },
    { own: [7, MANY], out: { 0: 400 } },
  ],
  3: [
    { own: [1, 1], out: { 5: 90, 10: 60 } },
    { own: [2, 2], top: 0, out: { 4: 100, 7: 80 } },
    { own: [2, 2], top: 1, out: { 3: 800, 6: 500 } },
    { own: [2, 2], top: 2, out: { 3: 300, 6: 200 } },
    { own: [2, 2], top: 3, out: { 3: 60, 6: 20 } },
    { own: [3, 3], out: { 2: 400, 4: 300, 7: 200 } },
    { own: [4, MANY], out: { 2: 400, 4: 400, 7: 200 } },
  ],
};

const addUp = (suit: SuitView, fitting: readonly Line[]): number =>
  fitting
    .filter(
      ({ own: [least, most], top }) => suit.own >= least && suit.own <= most && (top ?? suit.h0) === suit.h0,
    )
    .flatMap(({ out }) => Object.entries(out))
    .reduce((sum, [least, amount]) => sum + (suit.out >= Number(least) ? amount : 0), 0);

/** Amounts with conditions of their own: each that holds counts. */
type Amounts = readonly (readonly [holds: boolean, amount: number])[];

const sum = (amounts: Amounts): number =>
  amounts.reduce((total, [holds, amount]) => total + (holds ? amount : 0), 0);

/** Nothing is out above any card of the suit. */
const masters = ({ out }: SuitView, size: number): number =>
  300 +
  500 * Math.max(0, out - 2) +
  sum([
    [size >= 3, 600],
    [size >= 6, 1800],
    [out >= 1, 1200],
    [out >= 2, 2000],
  ]);

/** Four cards or more are out above the lowest one. */
function lowSuit(suit: SuitView, size: number): number {
  if (suit.own === 2) return lowDouble(suit);
  if (suit.own === 3) return lowTriple(suit, size);
  return suit.own >= 4 ? lowLong(suit, size) : 0;
}

const lowDouble = ({ h0, out }: SuitView): number =>
  sum([
    [h0 === 1, 1200],
    [h0 === 2, 150],
    [h0 === 2 && out >= 6, 350],
    [h0 === 3 && out >= 8, 30],
  ]);

const lowTriple = ({ h0, h1, out }: SuitView, size: number): number =>
  sum([
    [h0 === 0 && h1 === 1, 300],
    [h0 === 0 && h1 === 1 && (out >= 6 || size > 11), 250],
    [h0 === 0 && h1 === 2, 200],
    [h0 === 0 && h1 === 2 && (out >= 6 || size > 11), 150],
    [h0 === 1 && h1 === 1, 300],
    [h0 === 1 && h1 === 2, 180],
    [h0 === 2, 250],
    [h0 === 2 && out >= 8, 150],
    [h0 === 3 && (out >= 5 || size > 6), 150],
    [h0 === 3 && (out >= 10 || size > 10), 200],
  ]);

function lowLong({ h0, h1, out, own }: SuitView, size: number): number {
  const isFewOut = (most: number): boolean => (out < most || own >= 5) && size > 6;
  return sum([
    [h0 === 0 && h1 === 0 && isFewOut(6), 500],
    [h0 === 0 && h1 === 1 && isFewOut(6), 300],
    [h0 === 0 && (h1 === 2 || h1 === 3) && isFewOut(5), 200],
    [h0 === 0 && h1 >= 5 && own >= 5 && size > 6, 100],
    [h0 === 1, 50],
    [h0 === 1 && h1 <= 2, 50],
    [h0 === 1 && size >= 11, 60],
    [h0 === 1 && out >= 6, 80],
    [h0 === 1 && own >= 6 && size >= 10, 190],
    [h0 === 2 && size >= 8, 100],
    [h0 === 2 && own >= 6 && size >= 10, 120],
    [h0 === 3 && size >= 8, 60],
    [h0 === 3 && own >= 6 && size >= 10, 40],
    [h0 === 3 && out >= 6 && own === 4, 120],
    [h0 >= 4 && size >= 10 && own >= 5, 40],
  ]);
}

const TRUMPS = 20_000;

/** With trumps in the hand a short side suit is better gone: then the seat can ruff it. */
const shortSuit = ({ h0, h1, out, own }: SuitView): number =>
  sum([
    [own === 1 && h0 >= 2, out >= 4 ? -5000 : -2000],
    [own === 1 && h0 === 1, out >= 4 ? -500 : -1500],
    [own === 2 && h0 >= 3, -1000],
    [own === 2 && h0 === 2, out >= 4 ? -400 : -800],
    [own === 2 && h0 === 0 && h1 > 0, -500],
  ]);

/** How much a suit that the seat holds is worth keeping. */
export function keepScore(suit: SuitView, { size, trumps }: HandView): number {
  const forRuffs = suit === trumps ? TRUMPS : trumps && trumps.own > 0 ? shortSuit(suit) : 0;
  const aboveLowest = suit.higher[suit.own - 1];
  if (aboveLowest === 0) return forRuffs + masters(suit, size);
  return forRuffs + (aboveLowest in lines ? addUp(suit, lines[aboveLowest]) : lowSuit(suit, size));
}
