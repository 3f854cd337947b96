import { Accounts, addVipDays } from "./accounts.ts";
import { Lobby } from "./Lobby.ts";
import { type Connection, Session } from "./Session.ts";
import { createTournaments } from "./tournaments.ts";

const BEAT = 1000;
/** While an app lies in the background, its clocks move on with each message. */
const BEATS_TO_SIGN_OF_LIFE = 5;

interface Options {
  readonly log?: (text: string) => void;
  /** Users who are there from the start, by name and password; the first one has VIP rights. */
  readonly users?: Readonly<Record<string, string>>;
}

/** The game server: who is there, who sits where. It knows neither sockets nor files. */
export class GameServer {
  readonly accounts = new Accounts();
  readonly tournaments = createTournaments();
  readonly lobby = new Lobby(this);
  readonly sessions = new Set<Session>();
  readonly log: (text: string) => void;
  readonly #timer: ReturnType<typeof setInterval>;
  #beats = 0;

  constructor({ log = () => {}, users = {} }: Options = {}) {
    // A client's text stays on its line.
    this.log = (text) => log(text.replaceAll(/\p{Cc}/gu, " "));
    for (const [i, [name, password]] of Object.entries(users).entries()) {
      const account = this.accounts.register(name, password);
      if (i === 0 && account) addVipDays(account, 30);
    }
    this.#timer = setInterval(() => this.#beat(), BEAT);
  }

  stop(): void {
    clearInterval(this.#timer);
  }

  connect(connection: Connection): Session {
    const session = new Session(this, connection);
    this.sessions.add(session);
    return session;
  }

  /** Where a user is logged in. */
  online(name: string): Session | undefined {
    const known = name.toLowerCase();
    return [...this.sessions].find(({ account }) => account?.name.toLowerCase() === known);
  }

  /** How many users are logged in. */
  get count(): string {
    return String([...this.sessions].filter(({ account }) => account).length);
  }

  #beat(): void {
    for (const session of this.sessions) session.checkRights();
    for (const table of this.lobby.tables()) {
      table.showTable();
      table.askForWaiting();
    }
    if (++this.#beats % BEATS_TO_SIGN_OF_LIFE > 0) return;
    for (const session of this.sessions) if (session.table?.isRunning) session.send("N", this.count);
  }
}
