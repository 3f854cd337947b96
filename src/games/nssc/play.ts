import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { RandNumber } from "../../framework/chance.ts";
import { mayMoveForUser } from "../../framework/table/clock.ts";
import { Intelect, PlayRnd } from "./ai/Intelect.ts";
import type { CNSSC } from "./CNSSC.ts";
import { endGame, showResult } from "./gameEnd.ts";
import { CanPlayPionka, IsFinnished, movePawn, passBlocked, throwDie } from "./rules.ts";

const THROW_SOUND = 1111;
const HOP_SOUND = 1200;

/** One step of the game: whoever moves here throws the die or moves a pawn, unless the user makes up his mind. */
export async function playStep(game: CNSSC): Promise<void> {
  if (game.result) await showResult(game);
  else if (game.awaited > 0) playTurn(game);
}

function playTurn(game: CNSSC): void {
  passTurn(game);
  if (!game.movesHere(game.awaited)) return;
  if (game.awaited === 1) helpUser(game);
  else playComputer(game);
}

/** The turn goes on by itself after a throw that was of no use. */
export function passTurn(game: CNSSC): void {
  const position = passBlocked(game);
  if (position !== game) game.become(position);
}

/** It moves what it has thrown, and the next throw follows at once. */
function playComputer(game: CNSSC): void {
  if (game.mdice1 > 0) ChangePlaces(game, Intelect(game, game.KoiENaRed));
  if (game.mdice1 === 0 && game.awaited > 1 && game.movesHere(game.awaited)) ThrowDice(game);
}

/** The die can be thrown by itself. Everything else waits until the user's time is over. */
function helpUser(game: CNSSC): void {
  const isLate = game.OP && game.online_timer <= 0;
  const isThrown = game.mdice1 > 0;
  if (!isLate && (isThrown || !CGlobalSettings.automatic_td)) return;
  if (isLate && !mayMoveForUser(game)) return;
  if (isThrown) ChangePlaces(game, PlayRnd(game, 1));
  else ThrowDice(game);
}

/** Somebody at another client plays or watches. */
const isHeard = ({ HaveWatch, otherSeats, POP, Server }: CNSSC): boolean =>
  !Server || HaveWatch || otherSeats.some((seat) => POP[seat]);

/** The seat on turn throws here. */
export function ThrowDice(game: CNSSC): void {
  const value = 1 + RandNumber(6);
  if (game.KoiENaRed > 1 || isHeard(game)) game.tell(`$|o|${value}`);
  showThrow(game, value);
  if (game.KoiENaRed === 1) game.tellStart();
}

function showThrow(game: CNSSC, value: number): void {
  game.throws = [...game.throws, value];
  game.become(throwDie(game, value));
  game.win.m_sndSound.Play(THROW_SOUND);
  game.pace(3);
}

/** The seat on turn moves a pawn here. */
export function ChangePlaces(game: CNSSC, pawn: number): void {
  if (isHeard(game)) game.tell(`$|k|${pawn}|${pawn + 5}|${game.KoiENaRed}`);
  showMove(game, pawn);
}

function showMove(game: CNSSC, pawn: number): void {
  const seat = game.KoiENaRed;
  game.become(movePawn(game, pawn));
  game.win.m_sndSound.Play(HOP_SOUND);
  game.pace(3);
  if (IsFinnished(game, seat)) endGame(game, seat);
}

/** A throw at another client. */
export function receiveThrow(game: CNSSC, value: number): void {
  if (game.awaited === 0) return;
  passTurn(game);
  if (game.movesHere(game.awaited)) {
    game.log("Hvarliane na zarovete predi da e svarshil Player1");
    return;
  }
  showThrow(game, value);
}

/**
 * A move at another client. One that can't be made here leaves the pawn, but the turn goes on as it does there. Only
 * without a throw nothing happens: the turn would pass here, and the throw that follows would count as the next seat's.
 */
export function receiveMove(game: CNSSC, seat: number, pawn: number): void {
  if (game.awaited === 0) return;
  const isAwaited = seat === game.awaited && game.mdice1 > 0 && !game.movesHere(seat);
  if (!isAwaited || !CanPlayPionka(game, seat, pawn)) game.log(`Nevaliden hod ${seat} ${pawn}`);
  if (!isAwaited) return;
  showMove(game, pawn);
}
