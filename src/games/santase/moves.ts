import { fly } from "../../framework/cards/flight.ts";
import { _ttoi } from "../../framework/numbers.ts";
import type { CSantase } from "./CSantase.ts";
import { afterMove, type Move, nextStep } from "./deal.ts";
import { trickSlot } from "./layout.ts";
import { TRUMP_NINE } from "./rules.ts";
import { isOver } from "./scoring.ts";
import { firstSlot, handOf, OPEN_TRUMP, seats } from "./table.ts";

/** Moves arrive and wait as single characters: a card by its place in the hand, and these. */
const letters = { exchange: "a", close: "d" } as const;

export function moveOf(character: string): Move {
  if (character === letters.exchange) return "exchange";
  return character === letters.close ? "close" : _ttoi(character);
}

/** The user or the computer makes a move, and the others hear of it. */
export function play(game: CSantase, move: Move): void {
  game.tellOthers(typeof move === "number" ? `$|k|${move}` : `$|${letters[move]}`);
  makeMove(game, move);
}

const sounds = { exchange: 19, close: 20, 20: 21, 40: 22 } as const;

/** The seat on turn makes a move, wherever that comes from. False if it can't be made. */
export function makeMove(game: CSantase, move: Move): boolean {
  const seat = game.KoiENaRed;
  const changes = afterMove(game, move);
  if (!changes) return false;
  if (typeof move === "number") {
    flyFrom(game, firstSlot(seat) + move - 1, trickSlot(seat));
    game.restartClock();
  } else if (move === "exchange") flyFrom(game, game.k.indexOf(TRUMP_NINE, firstSlot(seat)), OPEN_TRUMP);
  Object.assign(game, changes);

  const said = typeof move === "number" ? changes.melded : move;
  if (said) game.win.m_sndSound.Play(sounds[said], game.pls[seat]);
  // Who has won with a marriage is seen for a moment.
  if (game.plays(game.KoiENaRed) || isOver(game)) game.pace(3);
  game.Invalidate();
  return true;
}

function flyFrom(game: CSantase, from: number, to: number): void {
  game.CardsPoint[to] = game.CardsPos[from];
  fly(game, to);
}

const DECK = 0;

/** What follows by itself. A trick is shown for a moment before it is taken. */
export function goOn(game: CSantase): void {
  const changes = nextStep(game);
  if (!changes) return;
  const cards = { k: changes.k ?? game.k };
  const drawer = seats.find((seat) => handOf(cards, seat).length > handOf(game, seat).length);
  Object.assign(game, changes);
  if (drawer) flyFrom(game, DECK, firstSlot(drawer));
  game.pace(game.strelka > 0 ? 4 : 3);
  game.Invalidate();
}
