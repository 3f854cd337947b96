import {
  across,
  BESIDE,
  CHECKERS,
  GULBARA,
  HOME,
  OFF,
  pipCount,
  POINTS,
  type Position,
  type Side,
} from "../board.ts";
import {
  early,
  earlyFree,
  finish,
  type GulbaraWeights,
  late,
  leading,
  middle,
  middleFree,
  opening,
  trailing,
} from "./gulbaraWeights.ts";
import type { Evaluate } from "./search.ts";

function weightsFor(pips: number, otherPips: number, other: Side): GulbaraWeights {
  if (pips > 280) return opening;
  if (pips > 155) {
    const isMet = other.slice(13, 18).some((count) => count > 0);
    if (pips > 220) return isMet ? early : earlyFree;
    return isMet ? middle : middleFree;
  }
  if (pips > 115) return late;
  if (pips > 65) return otherPips > pips ? leading : trailing;
  return finish;
}

/** What so many checkers are worth on a place. */
function worth(weights: GulbaraWeights, place: number, count: number, isInWay: boolean): number {
  if (place === BESIDE) return 0;
  if (place === OFF) return weights.off * count;
  let score = place >= HOME ? weights.last * count : place >= 12 ? weights.third * count : 0;
  if (isInWay && count > 0) score += weights.one[place];
  if (isInWay && count > 1) score += weights.two[place];
  return score;
}

const FIRST_SIX = 0b111111 << 12;
/** On the other seat's way: there a wall holds him up wherever he is. */
const SECOND_HALF = -1 << 12;
/** Where a wall can begin. */
const WALLS = (1 << 19) - 2;

/** The places of the own way as bits along the other seat's way. */
const bits = Array.from({ length: BESIDE + 1 }, (_, place) =>
  place < POINTS ? 1 << across(GULBARA, place) : 0,
);

/** What the positions are worth that the computer can reach from this one. Both races count as they stand there. */
export function takequefdu({ own: before, other }: Position): Evaluate {
  const weights = weightsFor(pipCount(GULBARA, before), pipCount(GULBARA, other), other);
  const lastEnemy = other.findIndex((count) => count > 0);
  const table = bits.map((_, place) => {
    const isInWay = weights.everywhere || across(GULBARA, place) > lastEnemy;
    return Array.from({ length: CHECKERS + 1 }, (__, count) => worth(weights, place, count, isInWay));
  });
  const enemies = other.reduce((points, count, point) => (count > 0 ? points | (1 << point) : points), 0);
  const walls = WALLS & (SECOND_HALF | (enemies << 1));

  return ({ own }) => {
    let score = 0;
    let held = 0;
    for (let place = 0; place <= BESIDE; place++) {
      if (own[place] === 0) continue;
      score += table[place][own[place]];
      held |= bits[place];
    }
    if ((held & FIRST_SIX) === FIRST_SIX) score += weights.firstSix;
    const pairs = held & (held >> 1);
    const wall = pairs & (pairs >> 2) & (pairs >> 4) & walls;
    if (wall === 0) return score;
    const first = 31 - Math.clz32(wall & -wall);
    return score + weights.wall + weights.wallStep * (POINTS - first);
  };
}
