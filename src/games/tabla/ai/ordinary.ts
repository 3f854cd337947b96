import {
  BESIDE,
  HOME,
  mayBearOff,
  OFF,
  ORDINARY,
  pipCount,
  POINTS,
  type Position,
  type Side,
} from "../board.ts";
import { contact, type ContactWeights, race } from "./ordinaryWeights.ts";
import { enemiesOf, type Points, shotsAt } from "./shots.ts";

/** Fewer than two checkers let the other seat rest there. */
function openOn(own: Side): Points {
  let points = 0;
  for (let point = 0; point < POINTS; point++) if (own[point] < 2) points |= 1 << point;
  return points;
}

/** The share of a seat's points at home on which the other one can come in from the bar. */
function PosToIn(side: Side): number {
  let open = 0;
  for (let point = HOME; point < POINTS; point++) if (side[point] < 2) open++;
  return open / 6;
}

/**
 * Rolls that bring a single checker in from the bar and on to a point behind the entry.
 * Both are counted along the other seat's way; one of the entry points has to be open.
 */
const entering: Readonly<Record<number, readonly { rolls: number; entries: readonly number[] }[]>> = {
  6: [0, 1, 2, 3, 4, 5].map((entry) => ({ rolls: 1, entries: [entry] })),
  7: [
    { rolls: 2, entries: [1, 5] },
    { rolls: 2, entries: [2, 4] },
    { rolls: 1, entries: [4] },
  ],
  8: [
    { rolls: 2, entries: [2, 5] },
    { rolls: 2, entries: [3, 4] },
  ],
  9: [
    { rolls: 2, entries: [3, 5] },
    { rolls: 1, entries: [4] },
  ],
  10: [{ rolls: 2, entries: [4, 5] }],
  11: [{ rolls: 1, entries: [5] }],
};

const DIRECT = 11;

/** The same for checkers on the bar, whatever else the other seat could play. */
function shotsFromBar(point: number, open: Points, onBar: number): number {
  const target = POINTS - 1 - point;
  if (target < 6) return DIRECT;
  const isOpen = (place: number): boolean => place >= 0 && (open & (1 << (POINTS - 1 - place))) !== 0;
  let rolls = 0;
  if (onBar === 1) for (const way of entering[target] ?? []) if (way.entries.some(isOpen)) rolls += way.rolls;
  for (let die = 1; die <= 6; die++) {
    const fromBehind = target > die && isOpen(target - die);
    if (isOpen(die - 1)) {
      if (fromBehind && target > 2 * die && isOpen(target - 2 * die)) rolls++;
      if (target === 3 * die - 1 && isOpen(2 * die - 1)) rolls++;
      if (fromBehind) rolls++;
      if (target === 2 * die - 1) rolls++;
    }
    if (onBar === 2 && fromBehind) rolls += 2;
  }
  return rolls;
}

/** How likely a lone checker on the point is hit with the next roll; what hits twice counts twice. */
export function PosToBeKilled(point: number, { own, other }: Position): number {
  const open = openOn(own);
  const onBar = other[BESIDE];
  return (onBar > 0 ? shotsFromBar(point, open, onBar) : shotsAt(point, enemiesOf(other), open, DIRECT)) / 36;
}

const rearmost = (side: Side): number => side.findIndex((count, point) => point < POINTS && count > 0);

function contactWeights(pips: number, lead: number): ContactWeights {
  const band = contact.find((one) => pips >= one.pips) ?? contact[contact.length - 1];
  return band.cases.find((one) => lead >= one.lead) ?? band.cases[band.cases.length - 1];
}

/** Against a closed board a hit costs twice as much as against a single open point. */
const CLOSED = 1 / 12;

function contactScore(position: Position, pips: number, lead: number): number {
  const { own, other } = position;
  const weights = contactWeights(pips, lead);
  const wayIn = PosToIn(other) || CLOSED;
  let score = 0;
  for (let point = POINTS - 1; point >= 0; point--) {
    const count = own[point];
    if (count === 1) score -= (PosToBeKilled(point, position) * weights.blot[point]) / wayIn;
    if (count > 1) score += weights.made[point];
    score -= weights.checker[point] * count;
  }
  return score + weights.bar * PosToIn(own) * other[BESIDE] + weights.race * lead;
}

/** `lastBlot`: the last checker still to pass the others stands alone before them. */
function raceScore(own: Side, lead: number, lastBlot: boolean): number {
  let score = 0;
  if (lead < -15) score -= 2000;
  if (lead > 15) score += lastBlot ? 1600 : 2000;
  if (Math.abs(lead) < 15 && lastBlot) score -= 200;
  for (let point = 0; point < POINTS; point++) score += race[point] * own[point];
  return score;
}

/** What the last points cost when they are empty, the very last first. */
const gaps = [15, 13, 11, 9, 7, 0];

function bearOffScore(position: Position): number {
  const { own } = position;
  let score = 5000;
  for (let point = POINTS - 1; point >= HOME; point--) {
    if (own[point] === 0) score -= gaps[POINTS - 1 - point];
    if (own[point] === 1) score -= PosToBeKilled(point, position) * 460;
  }
  return score + 60 * own[OFF];
}

/** What a position is worth to the seat that has just played; only what went off in this turn counts as off. */
export function TakeQuefOb(position: Position): number {
  const { own, other } = position;
  if (mayBearOff(position)) return Math.trunc(bearOffScore(position));
  const pips = pipCount(ORDINARY, own);
  const lead = pipCount(ORDINARY, other) - pips;
  const last = own[BESIDE] > 0 ? -2 : rearmost(own);
  /** How far the last checkers of both seats are past each other. */
  const passed = last + (other[BESIDE] > 0 ? 0 : rearmost(other)) - (POINTS - 1);
  let score = 0;
  if (passed < 0) score += contactScore(position, pips, lead);
  if (passed >= -1) score += raceScore(own, lead, passed === -1 && own[last] === 1);
  return Math.trunc(score);
}
