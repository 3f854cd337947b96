import type { CBelot4Players } from "./CBelot4Players.ts";
import { firstSlot, otherSeats, seatAfter } from "./table.ts";

/**
 * What the host tells the people at its table and the watchers. Everybody counts the seats from himself, so each
 * gets a message of his own; watchers see the table as the host does.
 */

type OtherSeat = (typeof otherSeats)[number];

/** The letters by which the server knows whom a message is for. */
const letters = {
  2: { name: "a", starter: "b", card: "c" },
  3: { name: "d", starter: "e", card: "f" },
  4: { name: "g", starter: "h", card: "i" },
} as const;

/** The first score rows only: so many reach people who join. */
const MOST_ROWS = 30;

const people = (game: CBelot4Players): readonly OtherSeat[] => otherSeats.filter((seat) => game.POP[seat]);

/** A seat as the person on another seat sees it. */
const seenFrom = (viewer: number, seat: number): number => seatAfter(seat, 5 - viewer);

/** The names of the seats that follow, in their order. */
const namesAfter = (game: CBelot4Players, seat: number): string[] =>
  [1, 2, 3].map((places) => game.Name[seatAfter(seat, places)]);

export function SendNames(game: CBelot4Players): void {
  for (const seat of people(game))
    for (const name of namesAfter(game, seat)) game.tell(`$|${letters[seat].name}|${name}`);
  if (game.HaveWatch) SendNamesP(game, 1);
}

/** The names for somebody who takes a computer's seat; with seat 1 for the watchers. */
export function SendNamesP(game: CBelot4Players, seat: number): void {
  game.tell(`$|t|${seat}|${namesAfter(game, seat).join("|")}`);
}

/** Who starts the deal. */
export function SendKoiENaRed(game: CBelot4Players): void {
  for (const seat of people(game)) game.tell(`$|${letters[seat].starter}|${seenFrom(seat, game.KoiENaRed)}`);
  if (game.HaveWatch) game.tell(`$|*|a|${game.KoiENaRed}`);
}

/** The whole deck for everybody, his own hand first. Nobody is ready for the next deal then. */
export function SendCards(game: CBelot4Players): void {
  const cards = game.k.slice(1);
  const send = (letter: string, deck: readonly number[]) => {
    for (const card of deck) game.tell(`$|${letter}|${card}`);
  };
  for (const seat of people(game)) {
    game.PG[seat] = false;
    const first = firstSlot(seat) - 1;
    send(letters[seat].card, [...cards.slice(first), ...cards.slice(0, first)]);
  }
  if (game.HaveWatch) send("j", cards);
}

/** The watchers get the newest row of the score, two zeros when a new match has begun. */
export function sendScoreToWatchers(game: CBelot4Players): void {
  const { orez } = game.m_orez;
  if (game.HaveWatch && orez.length < MOST_ROWS) game.tell(`$|u|1|${(orez.at(-1) ?? [0, 0]).join("|")}`);
}

/** Somebody who sits down gets the whole score, his own side's first, and the points that hang. */
function SendResult(game: CBelot4Players, seat: OtherSeat): void {
  for (const [ours, theirs] of game.m_orez.orez.slice(0, MOST_ROWS))
    game.tell(`$|u|${seat}|${seat === 3 ? `${ours}|${theirs}` : `${theirs}|${ours}`}`);
  game.tell(`$|*|b|${game.Visiashti}`);
}

/** Between two deals those who have waited sit down. */
export function SendBeginGameToWaitPlayers(game: CBelot4Players): void {
  const waiting = otherSeats.filter((seat) => game.wait_opplayers[seat]);
  for (const seat of waiting) {
    game.nameSeat(seat, game.wait_opnames[seat]);
    game.POP[seat] = game.PG[seat] = true;
    SendResult(game, seat);
    game.tell(`$|v|${seat}`);
  }
  for (const seat of waiting) {
    game.tell(`$|w|${seat}|${game.wait_opnames[seat]}`);
    game.wait_opplayers[seat] = false;
    game.wait_opnames[seat] = "";
  }
  game.Invalidate();
}
