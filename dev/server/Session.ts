import { type Account, addVipDays, levelOf, ratingOf, vipMinutes } from "./accounts.ts";
import { commands, starCommands } from "./commands.ts";
import type { GameServer } from "./GameServer.ts";
import type { Level } from "./rooms.ts";
import type { Table } from "./Table.ts";

/** The line to a client: a socket, or a test's own end. */
export interface Connection {
  send(text: string): void;
  close(): void;
}

/** What a client is, wants and may. */
export class Session {
  readonly server: GameServer;
  readonly #connection: Connection;
  account: Account | undefined;
  os = "h5c";
  language = "English";
  /** The game and the room that the lobby shows; none at a table. */
  lobby: { readonly game: string; readonly room: string } | undefined;
  /** Where the next table is created. */
  room = "General Room";
  table: Table | undefined;
  /** A kick is paid for and not done yet. */
  hasPaidKick = false;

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

  rating(game: string): number {
    return this.account ? ratingOf(this.account, game) : 0;
  }

  recordResult(game: string, isWon: boolean): void {
    this.account?.ratings.set(game, this.rating(game) + (isWon ? 10 : -10));
  }

  /** Fields hold no "|" and are never empty: the reader would take the next one for them. */
  send(...fields: readonly string[]): void {
    this.#connection.send(`${fields.map((field) => field.replaceAll("|", "") || "-").join("|")}|`);
  }

  close(): void {
    this.#connection.close();
  }

  /** Takes one message of the client. What he may not send, or sends wrongly, is logged and has no effect. */
  receive(text: string): void {
    const fields = text.split("|");
    while (fields.length > 1 && fields[fields.length - 1] === "") fields.pop();
    const [head, ...rest] = fields;
    if (head === "$") {
      this.#receiveGame(rest);
      return;
    }
    const isStar = head === "*";
    const command = isStar ? starCommands.get(rest[0]) : commands.get(head);
    const values = isStar ? rest.slice(1) : rest;
    const isWhole = command?.counts.includes(values.length) === true && !values.includes("");
    if (!command || !isWhole || (!command.isOpen && !this.account)) {
      this.server.log(`${this.name}: not understood: ${text.slice(0, 200)}`);
      return;
    }
    command.handle(this, values);
  }

  #receiveGame([first = "", ...rest]: readonly string[]): void {
    if (!this.table) return;
    const [letter, fields] = first === "*" ? [`*${rest[0] ?? ""}`, rest.slice(1)] : [first, rest];
    if (this.table.receive(this, letter, fields)) return;
    this.server.log(`${this.name}: no such game message: $|${letter}|${fields.join("|").slice(0, 200)}`);
    // Without his move nobody could go on.
    const { table } = this;
    this.send("*", "I");
    table.leave(this);
  }

  /** The user's own details and rating: his rights and chips have changed. */
  sendAccount(): void {
    if (!this.account) return;
    this.sendDetails(this.account);
    this.sendRating(this.account);
  }

  sendRating(account: Account): void {
    const chips = String(account.chips);
    const game = this.table?.game.name ?? this.lobby?.game ?? "";
    this.send("X", String(ratingOf(account, game)), account.name, chips, chips);
  }

  sendDetails(account: Account): void {
    const session = this.server.online(account.name);
    const game = this.table?.game.name ?? this.lobby?.game ?? "";
    const chips = String(account.chips);
    const person = [account.name, account.fullName, account.country, "-", account.language, "0", "0", "-"];
    const rating = String(ratingOf(account, game));
    const rights = [session?.os ?? "h5c", levelOf(account), String(vipMinutes(account))];
    this.send("*", "D", ...person, "497", account.picture, rating, ...rights, chips, chips);
  }

  /** Takes a price from the chips; false when there are too few. */
  pay(price: number): boolean {
    if (!this.account || this.account.chips < price) return false;
    this.account.chips -= price;
    return true;
  }

  buyVip(days: number, price: number): void {
    if (!this.account || !this.pay(price)) return;
    addVipDays(this.account, days);
    this.sendAccount();
    this.send("L", String(vipMinutes(this.account)));
  }

  /** The client has gone, or logs out. */
  closed(): void {
    this.table?.leave(this);
    this.lobby = undefined;
    this.server.logout(this);
  }
}
