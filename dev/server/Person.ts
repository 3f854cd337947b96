import type { GameDefinition } from "./games.ts";
import type { Session } from "./Session.ts";

/**
 * A player holds a seat. A candidate has asked to join before the table starts. An asker has asked for a
 * computer's seat, a newcomer was accepted and waits for the next deal. A watcher only looks on.
 */
export type Role = "player" | "candidate" | "asker" | "newcomer" | "watcher";

/** Somebody at a table, and what he hears of its game. */
export class Person {
  readonly session: Session;
  readonly #game: GameDefinition;
  role: Role;
  /** His place from 0, or -1. A watcher sees the table from the place of the host who showed it to him. */
  place = -1;
  /** When the host was asked whether he may have a seat, or 0. */
  askedAt = 0;
  /** He has said that he is ready for the next deal. */
  isReady = false;
  /** He has had a whole deal, or a picture of the table: he could be its host. */
  knowsTable = false;
  /** Cards of the present deal that have not reached him yet. */
  #missing = 0;
  /** Whose bid is awaited, as the number of seats after his own. */
  #bidder = 0;
  /** Cards that have been played in this deal, and his own among them. */
  #played = 0;
  #ownPlayed = 0;
  /** His matches count for the tournament. */
  readonly isInTournament: boolean;
  /** His chat is blocked. */
  isMuted = false;
  /** A watcher's number in the question for his snapshot. */
  index = 0;
  /** What a watcher sees; once the host was asked for his snapshot, whatever comes is kept for him. */
  #sight: "nothing" | "asked" | "table" = "table";
  #kept: (readonly string[])[] = [];

  constructor(session: Session, game: GameDefinition, role: Role, isInTournament = false) {
    this.session = session;
    this.#game = game;
    this.role = role;
    this.isInTournament = isInTournament;
  }

  get name(): string {
    return this.session.name;
  }

  get isInDeal(): boolean {
    return this.#missing > 0;
  }

  get seesNothing(): boolean {
    return this.#sight === "nothing";
  }

  /** A watcher who is new, or whose host has gone. */
  loseSight(): void {
    this.#sight = "nothing";
    this.#kept = [];
  }

  awaitSnapshot(): void {
    this.#sight = "asked";
  }

  /** The host's own messages are part of the snapshot that a watcher awaits. */
  hear(letter: string, fields: readonly string[], isHosts = false): void {
    const isSnapshot = letter === this.#game.snapshot.answer;
    if (this.#sight !== "table" && !isSnapshot) {
      if (this.#sight === "asked" && !isHosts) this.#kept.push([letter, ...fields]);
      return;
    }
    this.#learn(letter, fields);
    this.session.send("$", letter, ...fields);
    if (this.#sight === "table") return;
    this.#sight = "table";
    for (const message of this.#kept) this.session.send("$", ...message);
    this.#kept = [];
  }

  /** False when it is not his turn: everybody would take his bid for another player's. */
  bid(): boolean {
    if (this.#bidder !== 0) return false;
    this.#bidder = 1;
    return true;
  }

  /** False when he has already played in this trick: everybody would take his card for the next player's. */
  playCard(): boolean {
    if (this.#played < this.#ownPlayed * this.#game.seats) return false;
    this.#played++;
    this.#ownPlayed++;
    return true;
  }

  #learn(letter: string, [first]: readonly string[]): void {
    const { cards, seats, showsTable } = this.#game;
    if (letter === "d") this.#bidder = (this.#bidder + 1) % seats;
    if (letter === "f") this.#played++;
    if (letter === "b") {
      this.isReady = false;
      this.#missing = cards;
      // Who begins.
      this.#bidder = Number(first[0]) - 1;
      this.#played = this.#ownPlayed = 0;
    } else if (letter === "c" && this.#missing > 0) {
      this.#missing--;
      if (this.#missing === 0) this.knowsTable = true;
    }
    if (showsTable?.includes(letter)) this.knowsTable = true;
  }
}
