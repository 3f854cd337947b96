import { type Account, vipMinutes } from "./accounts.ts";
import type { GameServer } from "./GameServer.ts";
import { findGame } from "./games.ts";
import { findRoom, isAtLeast, rooms } from "./rooms.ts";
import type { Session } from "./Session.ts";
import { Table, type TableChange } from "./Table.ts";

interface Wishes {
  readonly password: string;
  readonly mayWatch: boolean;
  readonly type: string;
  readonly isInTournament: boolean;
}

/** How long a match lasts, where its host may choose. */
const MATCH_TYPES = ["15", "9", "21"];

/** The rooms and tables, and what those who look at them hear of their changes. */
export class Lobby {
  readonly #server: GameServer;
  readonly #tables = new Map<string, Table>();
  #willTell = false;

  constructor(server: GameServer) {
    this.#server = server;
  }

  tables(game?: string, room?: string): Table[] {
    return [...this.#tables.values()].filter(
      (table) => (!game || table.game.name === game) && (!room || table.room === room),
    );
  }

  findTable(owner: string): Table | undefined {
    return this.#tables.get(owner);
  }

  // What a visitor sees

  open(session: Session, game: string): void {
    const { account } = session;
    if (!account) return;
    session.lobby = { game, room: session.room };
    session.game = game;
    for (const { name, description, access, chat, password, watch } of rooms) {
      const levels = [access, description, chat, chat, password, watch];
      const tournament = this.#tournamentMode(account, game, name);
      session.send("*E", name, tournament, "NONE", ...levels, "-", ...this.#crowd(game, name), game, "-");
    }
    session.sendRating(account);
    session.send("L", String(vipMinutes(account)));
    this.#sendTournament(session, account, game);
    this.#sendCounts([session]);
  }

  listTables(session: Session, game: string, room: string): void {
    session.lobby = { game, room };
    session.room = room;
    for (const table of this.tables(game, room)) session.send("C", ...table.row);
  }

  #crowd(game: string, room: string): [tables: string, players: string] {
    const tables = this.tables(game, room);
    const players = tables.flatMap((table) => table.with("player"));
    return [String(tables.length), String(players.length)];
  }

  /** Whoever has played his part of a tournament can only begin anew. */
  #tournamentMode(account: Account, game: string, room: string): string {
    const tournament = this.#server.tournaments.get(game);
    const mode = tournament ? findRoom(room).tournament : "NONE";
    return mode !== "NONE" && tournament?.isOver(account) ? "FINISHED" : mode;
  }

  #sendTournament(session: Session, account: Account, game: string): void {
    const tournament = this.#server.tournaments.get(game);
    if (!tournament) session.send("*F", "-", "0", "1", "0", "-");
    else {
      const { name, price, isFree } = tournament;
      session.send("*F", name, String(price), isFree ? "1" : "0", ...tournament.standing(account));
    }
  }

  /** The user has begun a tournament anew. */
  renewTournament(session: Session, game: string): void {
    const { account } = session;
    if (!account) return;
    this.#sendTournament(session, account, game);
    for (const { name } of rooms)
      session.send("*G", name, ...this.#crowd(game, name), this.#tournamentMode(account, game, name), game);
  }

  #sendCounts(sessions: readonly Session[]): void {
    const { count, accounts } = this.#server;
    const registered = String(accounts.registered);
    for (const session of sessions) {
      session.send("N", count);
      session.send("Y", registered);
    }
  }

  /** Thousands may come or go at once: the others hear of them together. */
  tellCounts(): void {
    if (this.#willTell) return;
    this.#willTell = true;
    setTimeout(() => {
      this.#willTell = false;
      this.#sendCounts([...this.#server.sessions].filter(({ lobby }) => lobby));
    }, 500);
  }

  // Tables

  /** A game that can't be played here yet is refused like a room that he may not enter. */
  create(session: Session, name: string, wishes: Wishes): void {
    const game = findGame(name);
    const room = findRoom(session.room);
    session.lobby = undefined;
    if (!game || !isAtLeast(session.level, room.access) || !session.news.allows()) {
      session.send("O");
      return;
    }
    const type = game.seats === 3 && MATCH_TYPES.includes(wishes.type) ? wishes.type : "-";
    new Table(session, game, { ...wishes, type, room: room.name }, (table, change, owner) => {
      if (change === "new") this.#tables.set(owner, table);
      if (change === "gone") this.#tables.delete(owner);
      this.#tell(table, change, owner);
    });
  }

  /** Joins or watches somebody's table. */
  enter(session: Session, owner: string, enterTable: (table: Table) => boolean): void {
    const table = this.findTable(owner);
    session.lobby = undefined;
    const isOpen = table && isAtLeast(session.level, findRoom(table.room).access) && session.news.allows();
    if (!isOpen || !enterTable(table)) session.send("O");
  }

  #tell(table: Table, change: TableChange, owner: string): void {
    const { game, room } = table;
    const crowd = this.#crowd(game.name, room);
    for (const session of this.#server.sessions) {
      if (session.lobby?.game !== game.name || !session.account) continue;
      if (session.lobby.room === room) {
        if (change === "gone") session.send("E", owner);
        else session.send(change === "new" ? "C" : "D", ...table.row);
      }
      const tournament = this.#tournamentMode(session.account, game.name, room);
      session.send("*G", room, ...crowd, tournament, game.name);
    }
  }
}
