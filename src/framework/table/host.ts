import type { CCardGame } from "../cards/CCardGame.ts";
import type { CMain } from "../CMain.ts";

/**
 * What the host tells the people at its table and the watchers. Everybody counts the seats from himself, so each
 * gets a message of his own; watchers see the table as the host does. Tables for two need none of this.
 */

/** The letters by which the server knows whom a message is for. */
const letters: Readonly<Record<number, { name: string; start: string; card: string }>> = {
  2: { name: "a", start: "b", card: "c" },
  3: { name: "d", start: "e", card: "f" },
  4: { name: "g", start: "h", card: "i" },
};

const people = (game: CMain): readonly number[] => game.otherSeats.filter((seat) => game.POP[seat]);

/** A seat as the person on another seat sees it. */
const seenFrom = ({ Players }: CMain, viewer: number, seat: number): number =>
  ((seat - viewer + Players) % Players) + 1;

/** The names of the seats that follow, in their order. */
const namesAfter = (game: CMain, seat: number): string[] =>
  game.otherSeats.map((other) => game.Name[game.seatAfter(seat, other - 1)]);

export function SendNames(game: CMain): void {
  for (const seat of people(game))
    for (const name of namesAfter(game, seat)) game.tell(`$|${letters[seat].name}|${name}`);
  if (game.HaveWatch) SendNamesP(game, 1);
}

/** The names for somebody who takes a computer's seat; with seat 1 for the watchers. */
export function SendNamesP(game: CMain, seat: number): void {
  game.tell(`$|t|${seat}|${namesAfter(game, seat).join("|")}`);
}

/** Who starts the deal; a game may have more to say. */
export function SendKoiENaRed(game: CMain, more: (seat: number) => string = () => ""): void {
  const start = (seat: number) => `${seenFrom(game, seat, game.KoiENaRed)}${more(seat)}`;
  for (const seat of people(game)) game.tell(`$|${letters[seat].start}|${start(seat)}`);
  if (game.HaveWatch) game.tell(`$|*|a|${start(1)}`);
}

/** The whole deck for everybody, his own hand first and the talon last. Nobody is ready for the next deal then. */
export function SendCards(game: CCardGame, hand: number): void {
  const cards = game.k.slice(1, 1 + hand * game.Players);
  const talon = game.k.slice(1 + hand * game.Players);
  const send = (letter: string, from: number) => {
    for (const card of [...cards.slice(from), ...cards.slice(0, from), ...talon])
      game.tell(`$|${letter}|${card}`);
  };
  for (const seat of people(game)) {
    game.PG[seat] = false;
    send(letters[seat].card, hand * (seat - 1));
  }
  if (game.HaveWatch) send("j", 0);
}

/** Between two deals those who have waited sit down; `sendScore` tells each how the match stands. */
export function SendBeginGameToWaitPlayers(game: CMain, sendScore: (seat: number) => void): void {
  const waiting = game.otherSeats.filter((seat) => game.wait_opplayers[seat]);
  for (const seat of waiting) {
    game.nameSeat(seat, game.wait_opnames[seat]);
    game.POP[seat] = game.PG[seat] = true;
    sendScore(seat);
    game.tell(game.Players === 2 ? "$|v" : `$|v|${seat}`);
  }
  for (const seat of waiting) {
    if (game.Players > 2) game.tell(`$|w|${seat}|${game.wait_opnames[seat]}`);
    game.wait_opplayers[seat] = false;
    game.wait_opnames[seat] = "";
  }
}
