import { BESIDE, HOME, PINNED, pipCount, POINTS, type Position, TAPA } from "../board.ts";
import type { Evaluate } from "./search.ts";
import { enemiesOf, type Points, shotsAt } from "./shots.ts";
import {
  bothPinned,
  early,
  holding,
  late,
  loose,
  middle,
  opening,
  otherwise,
  type TapaWeights,
} from "./tapaWeights.ts";

/** How bad it is for a checker to be pinned, by the point that it has reached on its captor's way. */
const zones = [2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 3, 3, 3, 4, 4, 4, 5, 5, 6, 7, 8, 9];

/** `lead` is the computer's in the race; `pins` and `pinned` are the zones of the enemies that it holds and of its own. */
function weightsFor(pips: number, lead: number, pins: number, pinned: number): TapaWeights {
  if (pips >= 300) return opening;
  if (pips >= 240) return early;
  if (pips >= 120) {
    const { even, worse, better } = pips >= 180 ? middle : late;
    if (Math.abs(lead) <= 20 && Math.abs(pinned - pins) < 3) return even;
    return (lead < -20 && pins === 0) || pinned - pins > 3 ? worse : better;
  }
  if (pinned === 0 && (pins === 0 || (pins < 4 && lead < -20))) return loose;
  if (pinned > 0 && pins > 0) return bothPinned;
  return pinned === 0 && pins > 4 ? holding : otherwise;
}

/** What checkers on top of each other are worth beyond the first. */
function stack(count: number, worth: number, isPin: boolean, crowding: number): number {
  let score = !isPin && count > 1 ? worth : 0;
  if (count > (isPin ? 1 : 2)) score += Math.trunc(worth / 3);
  if (count > 3) score -= Math.trunc(worth / crowding) * (count - 3);
  return score;
}

const DIRECT = 6;

/** What the positions are worth that the computer can reach from this one. Both races count as they stand there. */
export function takequef({ own: before, other }: Position): Evaluate {
  const pips = pipCount(TAPA, before);
  const lead = pipCount(TAPA, other) - pips;
  const facing = Array.from({ length: POINTS }, (_, point) => other[POINTS - 1 - point]);
  const enemies = enemiesOf(other);
  const captive = before.indexOf(PINNED);
  const pinned = captive < 0 ? 0 : zones[POINTS - 1 - captive];
  const held = facing.flatMap((enemy, point) => (enemy === PINNED && point >= HOME ? [point] : []));

  return ({ own }) => {
    let open: Points = 0;
    let pins = 0;
    for (let point = POINTS - 1; point >= 0; point--) {
      if (own[point] < 2 && facing[point] !== PINNED) open |= 1 << point;
      if (own[point] > 0 && facing[point] !== 0 && point < POINTS - 1) pins = zones[point];
    }
    const weights = weightsFor(pips, lead, pins, pinned);
    const isOpening = weights === opening;
    const waiting = own[BESIDE];
    let score = weights.bonus - weights.waiting * waiting;
    score += stack(waiting, weights.reserve, false, weights.crowding);
    /** It holds an enemy, or in the opening it has a lone checker. */
    let isActive = isOpening && waiting === 1;
    for (let point = 0; point < POINTS; point++) {
      const count = own[point];
      if (point >= HOME) score += weights.home * count;
      if (count < 1) continue;
      const isPin = facing[point] !== 0;
      score += stack(count, weights.point[point], isPin, weights.crowding);
      if (isPin) {
        score += weights.pin[point] * (1 + Math.trunc((count - 1) / weights.guards));
        isActive ||= !isOpening;
      } else if (count === 1) {
        // Early on a lone checker that nobody reaches is welcome.
        score -= weights.blot[point] * (shotsAt(point, enemies, open, DIRECT) - (isOpening ? 1 : 0));
        isActive ||= isOpening;
      }
    }
    if (isActive) score += !isOpening && lead > 20 ? 150 : 50;
    for (const captor of held)
      for (let point = captor + 1; point < POINTS; point++)
        if (facing[point] === 0) score -= weights.passed * own[point];
    return score;
  };
}
