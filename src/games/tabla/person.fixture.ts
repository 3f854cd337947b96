import { RandNumber } from "../../framework/chance.ts";
import { canPause } from "../../framework/table/touches.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import type { ByPlace, Play } from "../play.fixture.ts";
import type { CTabla } from "./CTabla.ts";
import { OnNewGameButton, ShowNewGameButton } from "./gameEnd.ts";
import { areas, checkerPoint, dicePoints } from "./layout.ts";
import { usersMoves } from "./picking.ts";
import { shownCheckers } from "./shownCheckers.ts";
import {
  findPlace,
  isOff,
  ownerOf,
  passBlocked,
  placeFor,
  positionFor,
  seats,
  type State,
  winnerOf,
} from "./state.ts";

/** The middle of a finger lies there. */
const tapAt = (game: CTabla, { x, y }: { x: number; y: number }): void => touch(game, x - 9, y - 9);

export function tapChecker(game: CTabla, place: number): void {
  const before = game.state?.places[place].findIndex((checker) => ownerOf(checker) === 1);
  if (before !== undefined) tapAt(game, checkerPoint(place, before));
}

export function tapPlace(game: CTabla, place: number): void {
  const { left, right, top, bottom } = areas[isOff(place) ? place - 2 : place];
  tapAt(game, { x: Math.max(left, 0) / 2 + right / 2, y: Math.max(top, 0) / 2 + Math.min(bottom, 500) / 2 });
}

/** A random move, with two taps on its checker or one at each end; now and then the user thinks in between. */
function move(game: CTabla, state: State): void {
  const moves = usersMoves(state);
  if (game.movepool < 0) {
    const { from } = moves[RandNumber(moves.length)];
    tapChecker(game, placeFor(state.variant, 1, from));
  }
  if (game.movepool < 0 || RandNumber(10) === 0) return;
  if (RandNumber(3) === 0) tapChecker(game, findPlace(state, game.movepool));
  else tapPlace(game, game.Marked[RandNumber(game.Marked.length)]);
}

function act(game: CTabla): void {
  const { isUsersTurn, state, watch } = game;
  if (watch && RandNumber(200) === 0) askForSeat(game);
  else if (canPause(game) && RandNumber(50) === 0) pressPause(game);
  else if (ShowNewGameButton(game) && RandNumber(300) === 0) void OnNewGameButton(game);
  else if (!state || !isUsersTurn || watch) return;
  else if (state.mdice.length === 0) tapAt(game, dicePoints[0]);
  else if (usersMoves(state).length > 0) move(game, state);
}

/** The throws of the present game at each table, as far as they were seen. */
const seen = new WeakMap<CTabla, string[]>();

function throwsOf(game: CTabla): readonly string[] {
  const known = seen.get(game);
  if (known) return known;
  const throws: string[] = [];
  seen.set(game, throws);
  const change = game.change.bind(game);
  game.change = (state) => {
    const isThrown = state.mdice.length > 0 && game.state?.mdice.length === 0;
    if (state.broihodove === 0 && state.mdice.length === 0) throws.length = 0;
    if (isThrown) throws.push(state.thrown.join(""));
    change(state);
  };
  return throws;
}

/** The checkers of both seats, each counted along its own way. */
const checkersOf = (state: State, byPlace: ByPlace): unknown[] =>
  byPlace((seat) => positionFor(state, seat === 1 ? 1 : 2).own);

/** So many throws tell one game from all others. */
const ENOUGH_THROWS = 6;

export const play: Play<CTabla> = {
  act,
  shown: (game) => shownCheckers(game).map(({ x, y }) => 1000 * Math.round(x) + Math.round(y)),
  progress: ({ begun, state }) => JSON.stringify([begun, state]),
  finished: ({ finished }) => finished,
  dealt: (game) => {
    const throws = throwsOf(game);
    if (!game.endgame || !game.state || throws.length < ENOUGH_THROWS) return undefined;
    return [winnerOf(game.state) !== undefined, ...throws.slice(-ENOUGH_THROWS)].join();
  },
  played: (game) => throwsOf(game).length,
  isOver: ({ endgame }) => endgame,
  // Somebody may have left since, and the places changed: whose checkers they are is seen while the game runs.
  account: ({ rez, state }) => ({
    checkers: state && winnerOf(state) && seats.map((seat) => positionFor(state, seat).own.join()).sort(),
    score: [...rez].sort((a, b) => a - b),
  }),
  state: (game, byPlace) => {
    if (!game.state) return {};
    // Whoever comes after somebody has given up doesn't see that the game is over.
    if (game.endgame) return winnerOf(game.state) ? {} : undefined;
    const state = passBlocked(game.state);
    return {
      checkers: checkersOf(state, byPlace),
      dice: state.mdice,
      seat: byPlace((seat) => state.seat === seat),
      variant: state.variant,
      score: byPlace((seat) => game.rez[seat - 1]),
    };
  },
  seenByWatchers: ["checkers", "score"],
};
