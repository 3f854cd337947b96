import { RandNumber } from "../../../framework/chance.ts";
import { seeded } from "../../../platform/chance.fixture.ts";
import { setRandom } from "../../../platform/chance.ts";
import { CHECKERS, legalMoves, type Move, type Side, type Variant } from "../board.ts";
import {
  begin,
  choiceOf,
  moveChecker,
  passBlocked,
  placeFor,
  THROWS,
  throwDice,
  topChecker,
  winnerOf,
} from "../state.ts";
import { chooseMove } from "./chooseMove.ts";

export interface Played {
  readonly moves: Move[];
  /** In ms, of all decisions together, the longest one, and the longest time without a pause in it. */
  time: number;
  longest: number;
  longestStep: number;
}

/** No game takes nearly as long; one that does stands still. */
const MOST_STEPS = 5000;

const countOf = (side: Side): number => side.reduce((sum, count) => sum + Math.abs(count), 0);

/** Lets the computer play both seats of many games, and watches each move and its time. */
export function playGames(variant: Variant, games: number): Played {
  const played: Played = { moves: [], time: 0, longest: 0, longestStep: 0 };
  for (let seed = 1; seed <= games; seed++) {
    setRandom(seeded(seed));
    let state = begin(variant, seed % 2 === 0 ? 1 : 2);
    for (let step = 0; winnerOf(state) === undefined; step++) {
      if (step > MOST_STEPS) throw new Error(`Variant ${variant}, seed ${seed}: nobody wins`);
      if (state.mdice.length === 0) state = throwDice(state, RandNumber(THROWS));
      const passed = passBlocked(state);
      if (passed !== state) {
        state = passed;
        continue;
      }
      const choice = choiceOf(state);
      const { own, other } = choice.position;
      const move = timed(chooseMove(choice), played);
      const isLegal = legalMoves(choice.position, choice.dice).some(
        ({ from, to, die }) => from === move.from && to === move.to && die === move.die,
      );
      if (!isLegal || [own, other].some((side) => countOf(side) !== CHECKERS))
        throw new Error(
          `Variant ${variant}, seed ${seed}, step ${step}: ${JSON.stringify({ move, choice })}`,
        );
      const checker = topChecker(state, state.seat, placeFor(variant, state.seat, move.from));
      state = moveChecker(state, checker, placeFor(variant, state.seat, move.to));
    }
  }
  setRandom();
  return played;
}

function timed(search: Generator<void, Move>, played: Played): Move {
  const start = performance.now();
  for (let last = start; ;) {
    const step = search.next();
    const now = performance.now();
    played.longestStep = Math.max(played.longestStep, now - last);
    last = now;
    if (!step.done) continue;
    played.moves.push(step.value);
    played.time += now - start;
    played.longest = Math.max(played.longest, now - start);
    return step.value;
  }
}
