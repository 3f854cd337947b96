import { type Account, levelOf, ratingOf, vipMinutes } from "./accounts.ts";
import { obey } from "./commands.ts";
import { ONLINE_VERSION } from "./commands/account.ts";
import { prices } from "./commands/shop.ts";
import { read, write } from "./fields.ts";
import type { GameServer } from "./GameServer.ts";
import { Limit } from "./Limit.ts";
import { relay } from "./relay.ts";
import { findRoom, isAtLeast, type Level } from "./rooms.ts";
import type { Table } from "./Table.ts";

/** The line to a client: a socket, or a test's own end. */
export interface Connection {
  send(text: string): void;
  close(): void;
}

const CONFIGURATION = {
  client_log_min_ver: 1,
  kick_price: prices.kick,
  vip_price: prices.vip,
  delete_statistic_price: prices.deleteResults,
};

/** Wrong passwords on one line. */
const MOST_WRONG_PASSWORDS = 10;

/** One client: who he is, where he is and what he may. */
export class Session {
  readonly server: GameServer;
  readonly #connection: Connection;
  #isClosed = false;
  account: Account | undefined;
  os = "h5c";
  /** His rights when they were last looked at. */
  #lastLevel: Level = "GUEST";
  /** The game and the room that he looks at in the lobby; none from the moment when he makes for a table. */
  lobby: { readonly game: string; readonly room: string } | undefined;
  /** What he has looked at last: there his next table is created. */
  game = "";
  room = "General Room";
  table: Table | undefined;
  #wrongPasswords = 0;
  /** Others hear of him only a few times a second: when he says something, or goes to a table. */
  readonly news = new Limit(4, 1000);
  /** Whom he has paid to kick. */
  paidKick: string | undefined;

  constructor(server: GameServer, connection: Connection) {
    this.server = server;
    this.#connection = connection;
  }

  get name(): string {
    return this.account?.name ?? "-";
  }

  get level(): Level {
    return this.account ? levelOf(this.account) : "GUEST";
  }

  log(text: string): void {
    this.server.log(`${this.name} ${text}`);
  }

  // The line

  /** A message: its head, where "*" belongs to the letter after it, and its fields. */
  send(head: string, ...fields: readonly string[]): void {
    if (!this.#isClosed) this.#connection.send(write(head, fields));
  }

  /** Takes one message of the client. What he may not send, or sends wrongly, has no effect. */
  receive(text: string): void {
    if (this.#isClosed) return;
    const [first, ...rest] = read(text);
    const hasLetter = first === "*" && rest.length > 0;
    if (first === "$") this.#receiveGame(rest);
    else if (!obey(this, hasLetter ? `*${rest[0]}` : first, hasLetter ? rest.slice(1) : rest))
      // The fields may hold a password.
      this.log(`sent ${first.slice(0, 1)} with ${rest.length} fields, which has no effect`);
  }

  #receiveGame([first = "", ...rest]: readonly string[]): void {
    const { table } = this;
    const sender = table?.person(this);
    if (!table || !sender) return;
    const [letter, fields] = first === "*" ? [`*${rest[0] ?? ""}`, rest.slice(1)] : [first, rest];
    if (sender.role === "player" && relay(table, sender, letter, fields)) return;
    this.log(`sent $ ${letter.slice(0, 2)} with ${fields.length} fields, which has no effect`);
    // Without a player's move nobody could go on.
    if (sender.role === "player") this.kick();
  }

  /** Sends him away from his table. */
  kick(): void {
    this.send("*I");
    this.table?.leave(this);
  }

  /** Ends the line. */
  close(): void {
    this.#connection.close();
  }

  /** The client has gone. */
  closed(): void {
    this.logout();
    this.#isClosed = true;
    this.server.sessions.delete(this);
  }

  // The user

  get #currentGame(): string {
    return this.table?.game.name ?? this.game;
  }

  login(account: Account, language: string, device: string): void {
    this.logout();
    this.server.online(account.name)?.replace();
    this.account = account;
    this.#lastLevel = this.level;
    this.os = /^(an|ip|h5[a-z])/.exec(device)?.[0] ?? "h5c";
    account.language = language;
    this.send("P", account.name);
    this.sendDetails(account);
    this.send(
      "R",
      Object.entries(CONFIGURATION)
        .map(([key, value]) => `${key}=${value};`)
        .join(""),
    );
    if (!account.isGuest) {
      this.send("*P", [...account.ignored].map((user) => `${user};`).join(""));
      this.send("*Q", [...account.friends].map((user) => `${user};`).join(""));
    }
    this.send("A");
    this.log("is here");
    this.server.lobby.tellCounts();
  }

  /** Checking passwords costs the other users time, too: after some wrong ones the line ends. */
  countWrongPassword(): void {
    if (++this.#wrongPasswords < MOST_WRONG_PASSWORDS) return;
    // What has arrived meanwhile is not looked at any more.
    this.closed();
    this.close();
  }

  /** The user has logged in elsewhere. */
  replace(): void {
    this.send("I");
    this.closed();
    this.close();
  }

  logout(): void {
    const { account } = this;
    if (!account) return;
    this.table?.leave(this);
    this.lobby = undefined;
    this.log("has gone");
    if (account.isGuest) this.server.accounts.remove(account);
    this.account = undefined;
    this.server.lobby.tellCounts();
  }

  rating(game: string): number {
    return this.account ? ratingOf(this.account, game) : 0;
  }

  recordResult(game: string, isWon: boolean, isInTournament: boolean): void {
    if (!this.account) return;
    this.account.ratings.set(game, this.rating(game) + (isWon ? 10 : -10));
    if (isInTournament) this.server.tournaments.get(game)?.record(this.account, isWon);
  }

  /** Somebody's rating in the game that this user plays or looks for, and his chips. */
  sendRating(account: Account): void {
    const chips = String(account.chips);
    this.send("X", String(ratingOf(account, this.#currentGame)), account.name, chips, chips);
  }

  sendDetails(account: Account): void {
    const { name, fullName, country, language, picture } = account;
    const chips = String(account.chips);
    const os = this.server.online(name)?.os ?? "h5c";
    const rating = String(ratingOf(account, this.#currentGame));
    const person = [
      name,
      fullName,
      country,
      "-",
      language,
      "0",
      "0",
      "-",
      ONLINE_VERSION,
      picture,
      rating,
      os,
    ];
    this.send("*D", ...person, levelOf(account), String(vipMinutes(account)), chips, chips);
  }

  /** Buys something with the user's chips; false when he has too few. */
  buy(price: number, take: (account: Account) => void): boolean {
    const { account } = this;
    if (!account || account.chips < price) return false;
    account.chips -= price;
    take(account);
    this.#lastLevel = this.level;
    this.sendDetails(account);
    this.sendRating(account);
    return true;
  }

  /** VIP rights end with their time, and with them the stay in a room that asks for them. */
  checkRights(): void {
    if (!this.account || this.level === this.#lastLevel) return;
    this.#lastLevel = this.level;
    this.sendDetails(this.account);
    this.send("L", String(vipMinutes(this.account)));
    if (this.table && !isAtLeast(this.level, findRoom(this.table.room).access)) this.send("J");
  }
}
