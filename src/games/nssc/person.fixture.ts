import { RandNumber } from "../../framework/chance.ts";
import { canPause } from "../../framework/table/touches.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import type { ByPlace, Play } from "../play.fixture.ts";
import { ppoint } from "./board.ts";
import type { CNSSC } from "./CNSSC.ts";
import { Phase } from "./phases.ts";
import { isInBase, isOnRing, seats, stepsOf } from "./places.ts";
import { FindPip, playablePawns } from "./rules.ts";

function act(game: CNSSC): void {
  if (game.watch && RandNumber(200) === 0) askForSeat(game);
  else if (canPause(game) && RandNumber(100) === 0) pressPause(game);
  else if (!game.isUsersTurn) return;
  else if (game.mdice1 === 0) {
    const { x, y } = game.dice_point[1];
    touch(game, x, y);
  } else {
    const pawns = playablePawns(game, 1);
    if (pawns.length === 0) return;
    const { x, y } = ppoint(game.PPos, 1, pawns[RandNumber(pawns.length)]);
    touch(game, x, y);
  }
}

/** How far each pawn has come, in the order of the places. */
const board = ({ PPos }: CNSSC, byPlace: ByPlace): number[][] =>
  byPlace((seat) => PPos[seat].slice(1).map((place) => (isInBase(place) ? -1 : stepsOf(seat, place))));

/** So many throws tell one game from all others: the last ones, which newcomers have seen, too. */
const ENOUGH = 15;

const isOver = ({ Faza }: CNSSC): boolean => Faza > Phase.play;

/** Milliseconds after which all who are at a table have heard of a move. */
const HEARD = 1500;
const stands = new WeakMap<CNSSC, { readonly position: string; readonly since: number }>();

/** Nothing has happened for a while. */
function isAtRest(game: CNSSC): boolean {
  const position = [game.Faza, game.KoiENaRed, game.mdice1, game.throws.length, game.PPos.join()].join();
  const last = stands.get(game);
  if (last?.position === position) return Date.now() - last.since > HEARD;
  stands.set(game, { position, since: Date.now() });
  return false;
}

export const play: Play<CNSSC> = {
  act,
  // No square of the ring belongs to two seats.
  shown: ({ PPos }) =>
    seats.flatMap((seat) => [...new Set(PPos[seat].slice(1).filter((place) => isOnRing(place)))]),
  progress: ({ Faza, finished, PPos, throws }) => [finished, throws.length, Faza, PPos.join()].join(),
  finished: ({ finished }) => finished,
  dealt: (game) =>
    isOver(game) && game.throws.length >= ENOUGH ? game.throws.slice(-ENOUGH).join("") : undefined,
  played: ({ throws }) => throws.length,
  isOver,
  account: (game, byPlace) => {
    if (
      FindPip(game)
        .slice(1)
        .filter((left) => left === 0).length !== 1
    )
      throw new Error("A game is over without a winner");
    return { board: board(game, byPlace) };
  },
  state: (game, byPlace) =>
    isAtRest(game) && game.Faza === Phase.play
      ? { board: board(game, byPlace), turn: byPlace((seat) => seat === game.KoiENaRed), die: game.mdice1 }
      : undefined,
  isQuick: true,
  seenByWatchers: ["board"],
};
