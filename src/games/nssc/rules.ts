import { baseOf, isAtGoal, isInBase, isOnRing, pawns, progressOf, seats, wayOf } from "./places.ts";

/** All that the rules know of a table. The game object has it, so it is handed to them as it is. */
export interface Position {
  /** Where each pawn stands, by seat and pawn; both count from 1 (pionki: pawns). */
  readonly PPos: readonly (readonly number[])[];
  /** The seat on turn (KoiENaRed: who is on turn). */
  readonly KoiENaRed: number;
  /** The last throw. */
  readonly dice1: number;
  /** What is still to be moved of it: the same, or 0. */
  readonly mdice1: number;
}

/** Every pawn in its base. */
export const allInBase = (): readonly (readonly number[])[] => [
  [],
  ...seats.map((seat) => [0, ...pawns.map((pawn) => baseOf(seat, pawn))]),
];

/** A seat needs a six to leave its base, and the exact count to reach its goal. */
export const CanPlayPionka = ({ PPos, mdice1 }: Position, seat: number, pawn: number): boolean =>
  mdice1 > 0 && wayOf(seat, pawn, PPos[seat][pawn], mdice1).length > 0;

export const playablePawns = (position: Position, seat: number): number[] =>
  pawns.filter((pawn) => CanPlayPionka(position, seat, pawn));

const CanPlay = (position: Position, seat: number): boolean => playablePawns(position, seat).length > 0;

/** The seat has won. */
export const IsFinnished = ({ PPos }: Pick<Position, "PPos">, seat: number): boolean =>
  PPos[seat].slice(1).every((place) => isAtGoal(place));

export const throwDie = ({ PPos, KoiENaRed }: Position, value: number): Position => ({
  PPos,
  KoiENaRed,
  dice1: value,
  mdice1: value,
});

/** The die is used, or of no use. A six gives another throw. */
function endThrow({ dice1, KoiENaRed, PPos }: Position): Position {
  const staysOnTurn = dice1 === 6 || IsFinnished({ PPos }, KoiENaRed);
  return { PPos, dice1, mdice1: 0, KoiENaRed: staysOnTurn ? KoiENaRed : (KoiENaRed % 4) + 1 };
}

/** After a throw that nobody can use the game goes on by itself. */
export const passBlocked = (position: Position): Position =>
  position.mdice1 > 0 && !CanPlay(position, position.KoiENaRed) ? endThrow(position) : position;

/** Moves a pawn of the seat on turn. A pawn that can't move stays, but the throw counts as used. */
export function movePawn(position: Position, pawn: number): Position {
  const { dice1, KoiENaRed: seat, mdice1, PPos } = position;
  const way = mdice1 > 0 ? wayOf(seat, pawn, PPos[seat][pawn], mdice1) : [];
  const moved = way.length > 0 ? setPawn(PPos, seat, pawn, way[way.length - 1]) : PPos;
  return endThrow({ PPos: moved, dice1, mdice1, KoiENaRed: seat });
}

/** Sets a pawn there. All pawns of others on that square of the ring go back to their bases. */
const setPawn = (PPos: Position["PPos"], seat: number, pawn: number, target: number): Position["PPos"] =>
  PPos.map((places, owner) =>
    places.map((from, n) => {
      if (owner === seat) return n === pawn ? target : from;
      return n > 0 && isOnRing(target) && from === target ? baseOf(owner, n) : from;
    }),
  );

/** How much of its way a pawn has left, as the computer counts it. */
function distance(seat: number, at: number): number {
  if (isInBase(at)) return 68;
  if (isOnRing(at)) return 62 - progressOf(seat, at);
  return Math.max(0, 6 - (at % 10));
}

/** What each seat has left, by seat from 1. */
export const FindPip = ({ PPos }: Pick<Position, "PPos">): readonly number[] =>
  PPos.map((places, seat) => places.slice(1).reduce((sum, at) => sum + distance(seat, at), 0));

/** The seat's place among the four; equal seats share the better one. */
export function GetPlayerPosition(position: Position, seat: number): number {
  const pip = FindPip(position);
  return 1 + seats.filter((other) => pip[other] < pip[seat]).length;
}
