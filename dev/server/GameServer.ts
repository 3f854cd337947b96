import { type Account, Accounts, addVipDays } from "./accounts.ts";
import { findGame } from "./games.ts";
import { isAtLeast, rooms } from "./rooms.ts";
import { type Connection, Session } from "./Session.ts";
import { Table, type TableChange } from "./Table.ts";

export const prices = { kick: 100, vip: 5000, deleteResults: 2000 };
const VERSION = 497;

/** While the app lies in the background, its clocks move on with each message. */
const HEARTBEAT = 5000;

interface Options {
  readonly log?: (text: string) => void;
  /** Users who are there from the start, by name and password; the first one has VIP rights. */
  readonly users?: Readonly<Record<string, string>>;
}

/** The game server: who is there, who sits where. It knows neither sockets nor files. */
export class GameServer {
  readonly accounts = new Accounts();
  readonly log: (text: string) => void;
  readonly #sessions = new Set<Session>();
  readonly #tables = new Map<string, Table>();
  readonly #heartbeat: ReturnType<typeof setInterval>;

  constructor({ log = () => {}, users = {} }: Options = {}) {
    this.log = log;
    for (const [i, [name, password]] of Object.entries(users).entries()) {
      const account = this.accounts.register(name, password);
      if (i === 0 && account) addVipDays(account, 365);
    }
    this.#heartbeat = setInterval(() => this.#beat(), HEARTBEAT);
  }

  stop(): void {
    clearInterval(this.#heartbeat);
  }

  connect(connection: Connection): Session {
    const session = new Session(this, connection);
    this.#sessions.add(session);
    return session;
  }

  online(name: string): Session | undefined {
    return [...this.#sessions].find(({ account }) => account?.name.toLowerCase() === name.toLowerCase());
  }

  get #count(): string {
    return String([...this.#sessions].filter(({ account }) => account).length);
  }

  #beat(): void {
    for (const session of this.#sessions) if (session.table?.isRunning) session.send("N", this.#count);
  }

  // Login

  login(session: Session, account: Account, version: string, device: string, language: string): void {
    if (Number(version) < VERSION) {
      session.send("*", "L");
      return;
    }
    const older = this.online(account.name);
    if (older && older !== session) {
      older.send("I");
      older.closed();
      older.close();
    }
    session.account = account;
    session.os = device.startsWith("h5") ? device.slice(0, 3) : device.slice(0, 2);
    account.language = language;
    session.send("P", account.name);
    session.sendDetails(account);
    const { kick, vip, deleteResults } = prices;
    session.send(
      "R",
      `client_log_min_ver=1;kick_price=${kick};vip_price=${vip};delete_statistic_price=${deleteResults};`,
    );
    if (!account.isGuest) {
      this.sendLists(session, account);
    }
    session.send("A");
    this.log(`${account.name} is here`);
  }

  sendLists(session: Session, { ignored, friends }: Account): void {
    const list = (users: ReadonlySet<string>): string => [...users].map((user) => `${user};`).join("") || "-";
    session.send("*", "P", list(ignored));
    session.send("*", "Q", list(friends));
  }

  logout(session: Session): void {
    this.#sessions.delete(session);
    if (!session.account) return;
    this.log(`${session.name} has gone`);
    if (session.account.isGuest) this.accounts.remove(session.account);
    session.account = undefined;
    this.#tellCounts();
  }

  // Lobby

  sendCounts(session: Session): void {
    session.send("N", this.#count);
    session.send("Y", String(this.accounts.registered));
  }

  #tellCounts(): void {
    for (const session of this.#sessions) if (session.lobby) this.sendCounts(session);
  }

  sendRooms(session: Session, game: string): void {
    for (const { name, description = "-", tournament, access, chat, password, watch } of rooms) {
      const [tables, players] = this.#crowd(game, name);
      const levels = [access, description, chat, chat, password, watch, "-"];
      session.send("*", "E", name, tournament, "NONE", ...levels, tables, players, game, "-");
    }
  }

  #crowd(game: string, room: string): [tables: string, players: string] {
    const tables = this.tables(game, room);
    const players = tables.flatMap(({ names }) => names.filter((name) => name !== "Computer"));
    return [String(tables.length), String(players.length)];
  }

  tables(game: string, room: string): Table[] {
    return [...this.#tables.values()].filter((table) => table.game.name === game && table.room === room);
  }

  findTable(owner: string): Table | undefined {
    return this.#tables.get(owner);
  }

  // Tables

  /** False when the game is not played here yet, or not by him in this room. */
  create(session: Session, name: string, password: string, mayWatch: boolean, type: string): boolean {
    const game = findGame(name);
    const room = rooms.find((room) => room.name === session.room) ?? rooms[0];
    if (!game || game.rules.length === 0 || !isAtLeast(session.level, room.access)) return false;
    session.lobby = undefined;
    const options = { password, mayWatch, type, room: room.name };
    new Table(session, game, options, (table, change, owner) => {
      if (change === "new") this.#tables.set(owner, table);
      if (change === "gone") this.#tables.delete(owner);
      this.#tellLobby(table, change, owner);
    });
    return true;
  }

  #tellLobby(table: Table, change: TableChange, owner: string): void {
    const { game, room } = table;
    const tournament = rooms.find(({ name }) => name === room)?.tournament ?? "NONE";
    for (const session of this.#sessions) {
      if (session.lobby?.game !== game.name || session.lobby.room !== room) continue;
      if (change === "gone") session.send("E", owner);
      else session.send(change === "new" ? "C" : "D", ...table.row);
      const [tables, players] = this.#crowd(game.name, room);
      session.send("*", "G", room, tables, players, tournament, game.name);
    }
  }

  /** Joins or watches somebody's table; a refusal is all that he hears otherwise. */
  enter(session: Session, owner: string, password: string, how: "join" | "watch"): void {
    const table = this.findTable(owner);
    const access = rooms.find(({ name }) => name === table?.room)?.access ?? "GUEST";
    if (!table || session.table || !isAtLeast(session.level, access) || !table[how](session, password)) {
      session.send("O");
      return;
    }
    session.lobby = undefined;
  }
}
