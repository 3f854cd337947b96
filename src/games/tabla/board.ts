/** Ordinary backgammon; Tapa, where a lone checker is pinned; Gulbara, where both seats run the same way round. */
export type Variant = 0 | 1 | 2;
export const ORDINARY = 0;
export const TAPA = 1;
export const GULBARA = 2;

/**
 * How many checkers a seat has on each point, counted along its own way: it starts at 0 and runs to 23.
 * Behind the points come those that are off, and those beside the board: on the bar, or in the reserve.
 * `PINNED` stands for the one checker on which the other seat has landed in Tapa.
 */
export type Side = readonly number[];
export const POINTS = 24;
export const OFF = 24;
export const BESIDE = 25;
export const PINNED = -1;

/** The first point at home. */
export const HOME = 18;
export const CHECKERS = 15;

/** The board as the seat on turn sees it: its own checkers and the other's, each along their own way. */
export interface Position {
  readonly variant: Variant;
  readonly own: Side;
  readonly other: Side;
}

/** One checker goes from a point, or from beside the board, to a point or off; `die` is what it takes. */
export interface Move {
  readonly from: number;
  readonly to: number;
  readonly die: number;
}

/** How many checkers stand on which places of the own way. */
export type Checkers = Readonly<Record<number, number>>;

export const sideWith = (checkers: Checkers): Side =>
  Array.from({ length: BESIDE + 1 }, (_, place) => checkers[place] ?? 0);

const running = sideWith({ 0: 2, [BESIDE]: 13 });
export const startingSides: Readonly<Record<Variant, Side>> = [
  sideWith({ 0: 2, 11: 5, 16: 3, 18: 5 }),
  running,
  running,
];

/** The number that a point has for the other seat. */
export const across = (variant: Variant, point: number): number =>
  variant === GULBARA ? (point + POINTS / 2) % POINTS : POINTS - 1 - point;

function isOpen({ variant, own, other }: Position, point: number): boolean {
  const enemies = other[across(variant, point)];
  return variant === GULBARA ? enemies === 0 : enemies < 2 && own[point] !== PINNED;
}

/** All checkers are at home and free: they may go off. */
export function mayBearOff({ own }: Position): boolean {
  for (let point = 0; point < HOME; point++) if (own[point] !== 0) return false;
  for (let point = HOME; point < POINTS; point++) if (own[point] === PINNED) return false;
  return own[BESIDE] === 0;
}

const isLast = (own: Side, from: number): boolean => {
  for (let point = HOME; point < from; point++) if (own[point] !== 0) return false;
  return true;
};

/** Checkers on the bar come in first; the reserve counts as the first point, whose own checkers wait for it. */
const isFree = ({ variant, own }: Position, from: number): boolean =>
  own[from] > 0 && (own[BESIDE] === 0 || (variant === ORDINARY ? from === BESIDE : from !== 0));

/** Where a checker gets with a die; nowhere when it may not move so. */
export function target(position: Position, from: number, die: number): number | undefined {
  if (!isFree(position, from)) return undefined;
  const start = from < POINTS ? from : position.variant === ORDINARY ? -1 : 0;
  const to = start + die;
  if (to < POINTS) return isOpen(position, to) ? to : undefined;
  return mayBearOff(position) && (to === OFF || isLast(position.own, from)) ? OFF : undefined;
}

const SOURCES = Array.from({ length: POINTS + 2 }, (_, place) => place).filter((place) => place !== OFF);

/** Every move with this die alone. */
function singleMoves(position: Position, die: number): Move[] {
  const moves: Move[] = [];
  for (const from of SOURCES) {
    const to = target(position, from, die);
    if (to !== undefined) moves.push({ from, to, die });
  }
  return moves;
}

const put = (counts: Side, place: number, count: number): Side => {
  const changed = counts.slice();
  changed[place] = count;
  return changed;
};

/** The board after a move, still seen by the seat that has moved. */
export function play(position: Position, { from, to }: Move): Position {
  const { variant } = position;
  let { other } = position;
  const own = position.own.slice();
  own[from]--;
  own[to]++;
  if (variant === TAPA && from < POINTS && own[from] === 0) {
    const behind = across(variant, from);
    if (other[behind] === PINNED) other = put(other, behind, 1);
  }
  if (variant !== GULBARA && to < POINTS) {
    const met = across(variant, to);
    if (other[met] === 1) {
      other = put(other, met, variant === TAPA ? PINNED : 0);
      if (variant === ORDINARY) other = put(other, BESIDE, other[BESIDE] + 1);
    }
  }
  return { variant, own, other };
}

/**
 * The moves that a seat may make with the dice it still has.
 * Of two different dice the first is played so that the other can follow, whenever that is possible.
 */
export function legalMoves(position: Position, dice: readonly number[]): Move[] {
  const faces = [...new Set(dice)];
  const moves = faces.flatMap((die) => singleMoves(position, die));
  if (faces.length < 2) return moves;
  const [one, two] = faces;
  const whole = moves.filter((move) => canMove(play(position, move), [move.die === one ? two : one]));
  return whole.length > 0 ? whole : moves;
}

export const canMove = (position: Position, dice: readonly number[]): boolean =>
  dice.some((die) => SOURCES.some((from) => target(position, from, die) !== undefined));

/** What a seat still has to run until all its checkers are off. */
export function pipCount(variant: Variant, counts: Side): number {
  let pips = counts[BESIDE] * (variant === ORDINARY ? POINTS + 1 : POINTS);
  for (let point = 0; point < POINTS; point++) pips += Math.abs(counts[point]) * (POINTS - point);
  return pips;
}

/** All checkers are off, or in Tapa the last one on the other seat's first point is pinned there. */
export const hasWon = ({ own, other }: Position): boolean => own[OFF] === CHECKERS || other[0] === PINNED;

/** In a long game of Gulbara a double that is played out goes on with the next higher one after so many turns. */
export const TURNS_BEFORE_NEXT_DOUBLE = 6;

/** What the seat on turn knows when it chooses a move. */
export interface Choice {
  readonly position: Position;
  /** Both dice as they were thrown, and what is left to play of them, the smaller one first. */
  readonly thrown: readonly [number, number];
  readonly dice: readonly number[];
  /** Turns of this game that were played out. */
  readonly turns: number;
}
