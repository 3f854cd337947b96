import { pointsOf, suitOf } from "./cards.ts";
import { isVulnerable, type Outcome, overtrickPoints, trickScore, undertrickPoints } from "./outcome.ts";
import { firstSlot, HAND, type Side, suits } from "./table.ts";

/** Deals of a match. While it is even afterwards, one more follows. */
export const MATCH_DEALS = 8;

/**
 * What a side is expected to score (zaduljenie: duty), by its high-card points from 20 on: not vulnerable with no, one
 * or more suits of eight cards, then the same vulnerable.
 */
const duties: readonly (readonly number[])[] = [
  [0, 80, 110, 0, 80, 190],
  [70, 110, 170, 70, 110, 270],
  [80, 110, 190, 80, 170, 290],
  [80, 170, 300, 80, 210, 400],
  [170, 190, 400, 270, 290, 600],
  [190, 400, 410, 290, 600, 610],
  [400, 410, 420, 600, 610, 620],
  [400, 420, 450, 600, 620, 650],
  [420, 430, 460, 620, 630, 660],
  [450, 460, 480, 650, 660, 680],
  [460, 460, 950, 660, 660, 1370],
  [460, 920, 980, 660, 1370, 1400],
  [480, 960, 980, 680, 1400, 1430],
  [950, 980, 990, 1370, 1400, 1430],
  [980, 980, 1450, 1400, 1400, 2150],
  [980, 980, 1480, 1400, 1430, 2180],
  [990, 1450, 1480, 1440, 2150, 2180],
  [1450, 1480, 1480, 2150, 2180, 2180],
  [1480, 1480, 1500, 2180, 2180, 2200],
  [1500, 1500, 1500, 2200, 2200, 2200],
];
const FEWEST_POINTS = 20;

export function CalkZaduljenie(fits: number, vulnerable: boolean, points: number): number {
  const row = duties[Math.min(points - FEWEST_POINTS, duties.length - 1)];
  return row ? row[Math.min(fits, 2) + (vulnerable ? 3 : 0)] : 0;
}

/** The duty of a side for the hands that it was dealt. */
function dutyOf(dealt: readonly number[], side: Side, zone: number): number {
  const cards = [side, side + 2].flatMap((seat) => dealt.slice(firstSlot(seat), firstSlot(seat) + HAND));
  const points = cards.reduce((sum, code) => sum + pointsOf(code), 0);
  const fits = suits.filter((suit) => cards.filter((code) => suitOf(code) === suit).length >= 8).length;
  return CalkZaduljenie(fits, isVulnerable(zone, side), points);
}

/** From so many points of difference on, one IMP more. */
const steps = [
  20, 50, 90, 130, 170, 220, 270, 320, 370, 430, 500, 600, 760, 900, 1100, 1300, 1500, 1800, 2000, 2250, 2500,
];

/** A difference of points in IMPs, with its sign. */
export function CalkImps(difference: number): number {
  const imps = steps.filter((from) => from <= Math.abs(difference)).length;
  return difference < 0 ? -imps : imps;
}

/** What a contract adds to its tricks: by the tricks that its strain needs for a game. */
function levelBonus({ level, strain, isVulnerable }: Outcome): number {
  const game = strain < 3 ? 5 : strain < 5 ? 4 : 3;
  if (level >= game) return isVulnerable ? 500 : 300;
  const isLow = level === 1 || (level === 2 && strain < 5);
  if (isLow) return 50;
  return isVulnerable ? 200 : 100;
}

const slamBonus = ({ level, isVulnerable }: Outcome): number =>
  (level === 6 ? 500 : level === 7 ? 1000 : 0) * (isVulnerable ? 1.5 : 1);

/** What the declaring side has scored (izkarani: made). */
function CalcIzkarani(outcome: Outcome): number {
  const { level, strain, doubling, isVulnerable, over } = outcome;
  if (over < 0) return -undertrickPoints(-over, doubling, isVulnerable);
  const bonus = levelBonus(outcome) + slamBonus(outcome) + 50 * doubling;
  return trickScore(level, strain) + bonus + overtrickPoints(outcome) * over;
}

/** A deal in an IMP match, from the side that it is told of. */
export interface ImpDeal {
  readonly side: Side;
  readonly duty: number;
  readonly made: number;
  readonly imps: number;
}

/** The declaring side's deal; when all have passed, that of the side with more to do. */
export function scoreImpDeal(
  dealt: readonly number[],
  { outcome, zone }: { outcome: Outcome | undefined; zone: number },
): ImpDeal {
  const [ours, theirs] = [dutyOf(dealt, 1, zone), dutyOf(dealt, 2, zone)];
  const side = outcome?.side ?? (ours > theirs ? 1 : 2);
  const [own, other] = side === 1 ? [ours, theirs] : [theirs, ours];
  const duty = outcome && own > 0 ? own : own - other;
  const made = outcome ? CalcIzkarani(outcome) : 0;
  return { side, duty, made, imps: CalkImps(made - duty) };
}

/** Who is vulnerable in a deal of the match, counted from 0; `first` was in its first deal. */
export const zoneOfDeal = (deal: number, first: number): number => [first, 3 - first, 3, 0][deal % 4];
