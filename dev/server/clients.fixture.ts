import { afterEach, beforeEach, vi } from "vitest";
import { GameServer } from "./GameServer.ts";
import type { Session } from "./Session.ts";

export const GAME = "Belote 4 Players";
export let server: GameServer;
/** What the server has written into its log. */
export let log: string[];

beforeEach(() => {
  vi.useFakeTimers();
  log = [];
  // The first one is a VIP.
  const users = { ann: "ann1", bob: "bob1", cid: "cid1", dan: "dan1", eve: "eve1" };
  server = new GameServer({ users, log: (text) => log.push(text) });
});
afterEach(() => {
  server.stop();
  vi.useRealTimers();
});

/** A client that keeps what it hears. */
export class Client {
  readonly session: Session;
  #heard: string[] = [];
  isClosed = false;

  constructor() {
    this.session = server.connect({
      send: (text) => this.#heard.push(text),
      close: () => (this.isClosed = true),
    });
  }

  send(...messages: string[]): void {
    for (const message of messages) this.session.receive(`${message}|`);
  }

  /** What has come since the last question and begins so. */
  heard(begin = ""): string[] {
    const heard = this.#heard.filter((text) => text.startsWith(begin));
    this.#heard = [];
    return heard;
  }

  /** What comes in answer. */
  ask(...messages: string[]): string[] {
    this.heard();
    this.send(...messages);
    return this.heard();
  }
}

export function login(name: string): Client {
  const client = new Client();
  client.send(`A|${name}|${name}1|497|English|h5call1|0|-`);
  client.heard();
  return client;
}

/** A user who looks at the tables of a room. */
export function visitor(name: string, room = "General Room"): Client {
  const client = login(name);
  client.send(`E|${GAME}`, `V|${GAME}|${room}`);
  client.heard();
  return client;
}

/** Ann hosts a running table with bob at her seat 3. */
export function runningTable(): { ann: Client; bob: Client } {
  const [ann, bob] = [login("ann"), login("bob")];
  ann.send(`B|${GAME}|-|1|0|0`);
  bob.send("O|ann|-|0|0");
  ann.send("F", "C|3|bob", "Z|ann", "*|B|ann", "G", "$|y");
  ann.heard();
  bob.heard();
  return { ann, bob };
}

/** The host begins a deal for his seat 3 and gives out so many cards. */
export function deal(host: Client, cards = 32): void {
  host.send("$|e|4");
  for (let card = 0; card < cards; card++) host.send("$|f|31");
}
