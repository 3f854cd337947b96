import {
  across,
  BESIDE,
  canMove,
  CHECKERS,
  type Choice,
  GULBARA,
  hasWon,
  OFF,
  ORDINARY,
  PINNED,
  POINTS,
  type Position,
  type Side,
  startingSides,
  target,
  TURNS_BEFORE_NEXT_DOUBLE,
  type Variant,
} from "./board.ts";

/** 1 is the local user (or the player whom he watches), 2 sits across from him. */
export type Seat = 1 | 2;
export const seats: readonly Seat[] = [1, 2];
export const otherSeat = (seat: number): Seat => (seat === 1 ? 2 : 1);

/** A game as it stands: where the checkers are, whose turn it is and what he has thrown. */
export interface State {
  readonly variant: Variant;
  /**
   * The checkers on each place, the lowest first; 0 to 14 are seat 1's, 15 to 29 seat 2's. Seat 1 counts the
   * points; behind them come the places beside the board, 24 and 25, and those of the checkers that are off.
   */
  readonly places: readonly (readonly number[])[];
  readonly seat: Seat;
  /** The last throw; two sixes before the first one. */
  readonly thrown: readonly [number, number];
  /** What is left to play of it, the smaller die first; nothing until the seat has thrown. */
  readonly mdice: readonly number[];
  /** A checker was moved with this throw. */
  readonly Began: boolean;
  /** Gulbara: the seat plays the rest of the other one's double (doigravane: playing out). */
  readonly Doigravane: boolean;
  /** Turns that were played out (broi hodove: number of moves). */
  readonly broihodove: number;
}

// Places

export const ownerOf = (checker: number): Seat => (checker < CHECKERS ? 1 : 2);
export const isOff = (place: number): boolean => place >= POINTS + 2;

/** The place that a seat means by a number along its own way. */
export function placeFor(variant: Variant, seat: Seat, way: number): number {
  if (way === OFF) return POINTS + 1 + seat;
  if (way === BESIDE) return POINTS - 1 + seat;
  return seat === 1 ? way : across(variant, way);
}

const WAYS = Array.from({ length: POINTS + 2 }, (_, way) => way);

/** The number that a place of this seat has along its way. */
const wayTo = ({ variant }: State, seat: Seat, place: number): number =>
  WAYS.find((way) => placeFor(variant, seat, way) === place) ?? OFF;

/** The number that the other seat's client gives a place. */
export const mirrored = (variant: Variant, place: number): number =>
  place < POINTS ? across(variant, place) : [25, 24, 27, 26][place - POINTS];

/** The same game as the client of the other seat has it. */
export function turned(state: State): State {
  const places = state.places.map((_, place) =>
    state.places[mirrored(state.variant, place)].map((checker) => turnedChecker(checker)),
  );
  return { ...state, places, seat: otherSeat(state.seat) };
}
export const turnedChecker = (checker: number): number => (checker + CHECKERS) % (2 * CHECKERS);

export const findPlace = ({ places }: State, checker: number): number =>
  places.findIndex((stack) => stack.includes(checker));

/** The seat's uppermost checker on a place. */
export function topChecker({ places }: State, seat: Seat, place: number): number {
  const checker = places[place].findLast((checker) => ownerOf(checker) === seat);
  if (checker === undefined) throw new Error(`Seat ${seat} has no checker on place ${place}`);
  return checker;
}

function sideOf({ variant, places }: State, seat: Seat): Side {
  return WAYS.map((way) => {
    const stack = places[placeFor(variant, seat, way)];
    const own = stack.filter((checker) => ownerOf(checker) === seat).length;
    return own > 0 && own < stack.length && ownerOf(stack[0]) === seat ? PINNED : own;
  });
}

/** The board as a seat sees it. */
export const positionFor = (state: State, seat: Seat): Position => ({
  variant: state.variant,
  own: sideOf(state, seat),
  other: sideOf(state, otherSeat(seat)),
});

export const choiceOf = (state: State): Choice => ({
  position: positionFor(state, state.seat),
  thrown: state.thrown,
  dice: state.mdice,
  turns: state.broihodove,
});

export const winnerOf = (state: State): Seat | undefined =>
  seats.find((seat) => hasWon(positionFor(state, seat)));

// The course of a game

export function begin(variant: Variant, seat: Seat): State {
  const places = Array.from({ length: POINTS + 4 }, (): number[] => []);
  for (const owner of seats) {
    let checker = CHECKERS * (owner - 1);
    for (const way of WAYS)
      for (let n = 0; n < startingSides[variant][way]; n++)
        places[placeFor(variant, owner, way)].push(checker++);
  }
  const turn = { seat, thrown: [6, 6], mdice: [], Began: false, Doigravane: false, broihodove: 0 } as const;
  return { variant, places, ...turn };
}

/** The other seat is to throw; whoever has played out a double throws for himself. */
const nextTurn = (state: State): State => ({
  ...state,
  seat: state.Doigravane ? state.seat : otherSeat(state.seat),
  mdice: [],
  Began: false,
  Doigravane: false,
});

const isDouble = ({ thrown: [one, two] }: State): boolean => one === two;

/** Both dice in one number, 0 to 35, as it is thrown and sent. */
export const THROWS = 36;

export function throwDice(state: State, value: number): State {
  const thrown = [Math.floor(value / 6) + 1, (value % 6) + 1] as const;
  const [one, two] = thrown;
  const mdice = one === two ? [one, one, one, one] : [Math.min(one, two), Math.max(one, two)];
  return { ...state, thrown, mdice, Began: false };
}

/** Puts a checker on another place, whatever the rules say; the smallest die that fits is used up. */
export function moveChecker(state: State, checker: number, to: number): State {
  const { mdice, seat } = state;
  const from = findPlace(state, checker);
  const position = positionFor(state, seat);
  const [start, end] = [wayTo(state, seat, from), wayTo(state, seat, to)];
  const used = mdice.findIndex((die) => target(position, start, die) === end);
  const moved = { ...state, places: placesAfter(state, checker, from, to), Began: true };
  return used < 0 ? moved : playOn({ ...moved, mdice: mdice.filter((_, i) => i !== used) });
}

function placesAfter({ variant, places }: State, checker: number, from: number, to: number) {
  const seat = ownerOf(checker);
  const after = places.map((stack) => stack.slice());
  after[from] = after[from].filter((other) => other !== checker);
  const isHit = variant === ORDINARY && after[to].length === 1 && ownerOf(after[to][0]) !== seat;
  if (isHit) after[placeFor(variant, otherSeat(seat), BESIDE)].push(...after[to].splice(0));
  after[to].push(checker);
  return after;
}

/** With the last die the turn ends. */
function playOn(state: State): State {
  if (state.mdice.length > 0) return state;
  const next = state.thrown[0] + 1;
  const goesOn = state.variant === GULBARA && state.broihodove >= TURNS_BEFORE_NEXT_DOUBLE;
  if (goesOn && isDouble(state) && next <= 6)
    return { ...state, thrown: [next, next], mdice: [next, next, next, next] };
  return nextTurn({ ...state, broihodove: state.broihodove + 1 });
}

/**
 * Whoever can't move what he has thrown loses his turn. In Gulbara the other seat plays the rest of a double that
 * was begun. The same state when the seat can move, or has yet to throw.
 */
export function passBlocked(state: State): State {
  const { variant, seat, mdice, Began, Doigravane } = state;
  if (mdice.length === 0 || canMove(positionFor(state, seat), mdice)) return state;
  const other = otherSeat(seat);
  const isTakenOver = variant === GULBARA && isDouble(state) && Began;
  if (isTakenOver && canMove(positionFor(state, other), mdice))
    return { ...state, seat: other, Doigravane: !Doigravane };
  return nextTurn(state);
}
