import { RandNumber } from "../../framework/chance.ts";
import { canPause } from "../../framework/table/touches.ts";
import { askForSeat, pressPause, touch } from "../../framework/table/touches.fixture.ts";
import type { Play } from "../play.fixture.ts";
import { ppoint } from "./board.ts";
import type { CNSSC } from "./CNSSC.ts";
import { Phase } from "./phases.ts";
import { isInBase, isOnRing, seats, stepsOf } from "./places.ts";
import { IsFinnished, passBlocked, playablePawns } from "./rules.ts";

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

/** How far each pawn of a seat has come. */
const wayOf = ({ PPos }: CNSSC, seat: number): number[] =>
  PPos[seat].slice(1).map((place) => (isInBase(place) ? -1 : stepsOf(seat, place)));

/** So many throws tell one game from all others: the last ones, which newcomers have seen, too. */
const ENOUGH = 15;

/** Milliseconds after which all who are at a table have heard of a move. */
const HEARD = 1500;
const stands = new WeakMap<CNSSC, { readonly position: string; readonly since: number }>();

/** Nothing has happened for a while: now all boards have to be the same. Such a position counts as a deal. */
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
    isAtRest(game) && game.throws.length >= ENOUGH
      ? [...game.throws.slice(-ENOUGH), passBlocked(game).mdice1].join("")
      : undefined,
  played: ({ throws }) => throws.length,
  isOver: isAtRest,
  // Counted from the seat on turn: whoever leaves now has no place any more.
  account: (game) => {
    const winners = seats.filter((seat) => IsFinnished(game, seat)).length;
    if (winners !== (game.Faza > Phase.play ? 1 : 0))
      throw new Error(`${winners} winners in phase ${game.Faza}`);
    const { KoiENaRed } = passBlocked(game);
    return { board: seats.map((_, places) => wayOf(game, game.seatAfter(KoiENaRed, places))) };
  },
  state: (game, byPlace) => {
    if (game.Faza !== Phase.play) return {};
    // A host who has put the app away passes the turn with the next message.
    const { KoiENaRed, mdice1 } = passBlocked(game);
    return {
      board: byPlace((seat) => wayOf(game, seat)),
      turn: byPlace((seat) => seat === KoiENaRed),
      mdice1,
    };
  },
  seenByWatchers: ["board"],
};
