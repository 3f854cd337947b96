import type { CCardGamesView } from "../../src/app/CCardGamesView.ts";
import type { CMain } from "../../src/framework/CMain.ts";
import type { Option } from "../../src/games/Game.ts";
import type { PlayedGame } from "../../src/games/games.ts";
import type { Play } from "../../src/games/play.fixture.ts";
import type { SocketEvents } from "../../src/platform/socket.ts";
import { addVipDays } from "../server/accounts.ts";
import type { GameServer } from "../server/GameServer.ts";
import type { Person as Member } from "../server/Person.ts";
import type { Session } from "../server/Session.ts";
import type { Table } from "../server/Table.ts";
import type * as App from "./app.ts";

const ROOM = "General Room";
const PASSWORD = "secret";

/** The quickest cards: what they fly in a millisecond, and the pauses between bids, plays and tricks. */
const FLIGHT = 16;
const PAUSES = [2, 2, 3];
/** The slowest ones take so many times as long. */
const SLOWEST = 8;

/** What all people share. */
interface World {
  /** What they play this evening. */
  readonly game: PlayedGame;
  readonly option: Option;
  readonly server: GameServer;
  readonly random: () => number;
  /** Hears all that goes over a line. */
  readonly tell: (text: string) => void;
}

/** Somebody with an app of his own, who does whatever comes into his mind. */
export class Person {
  readonly name: string;
  readonly win: CCardGamesView;
  readonly #world: World;
  readonly #play: Play<CMain>;
  /** Otherwise he plays in a browser. */
  readonly #hasPhone: boolean;
  /** Milliseconds between two steps of a flying card. Usually they are few: the others take long to play. */
  readonly #tick: number;
  #session: Session | undefined;
  /** Steps for which he does nothing. */
  #asleep = 0;

  private constructor(name: string, world: World, { startApp }: typeof App, play: Play<CMain>) {
    this.name = name;
    this.#world = world;
    this.#play = play;
    const account = world.server.accounts.register(name, PASSWORD);
    if (account && this.#happens(2)) addVipDays(account, 1000);

    const latency = 5 + 200 * world.random();
    const slowness = SLOWEST ** world.random();
    this.#tick = this.#happens(7) ? 10 : 50;
    const speeds = [(FLIGHT * this.#tick) / slowness, ...PAUSES.map((pause) => pause * slowness)];
    const options = {
      sel_online: world.option.online,
      automatic_release: this.#happens(4) ? "1" : "0",
      ...Object.fromEntries(speeds.map((speed, i) => [`Speed[${i + 1}]`, String(Math.round(speed))])),
    };
    this.#hasPhone = this.#happens(2);
    this.win = startApp({
      platformName: this.#hasPhone ? "android" : "web",
      random: world.random,
      connect: (events) => this.#connect(events, latency),
      options,
    });
    this.#startTimers();
  }

  /** His app gets modules of its own. */
  static async enter(name: string, world: World): Promise<Person> {
    const app = (await import(`./app.ts?${name}`)) as typeof App;
    const person = new Person(name, world, app, await app.loadPlay(world.game));
    // Later it would take a time that nobody can foretell.
    await person.win.load(world.game.id);
    return person;
  }

  #startTimers(): void {
    void this.win.timers.OnCreate();
    this.win.timers.SetTimer(1, this.#tick);
  }

  /** Opens a line to the server, on which each text takes so many milliseconds. */
  #connect(events: SocketEvents, latency: number) {
    const { server, tell } = this.#world;
    let isOpen = true;
    const close = (): void => {
      if (!isOpen) return;
      isOpen = false;
      session.closed();
      events.close();
    };
    const session = server.connect({
      send: (text) => {
        tell(`${this.name} < ${text}`);
        setTimeout(() => isOpen && events.message(text), latency);
      },
      close: () => setTimeout(close, latency),
    });
    this.#session = session;
    setTimeout(events.open, latency);
    const send = (text: string): void => {
      tell(`${this.name} > ${text}`);
      setTimeout(() => isOpen && session.receive(text), latency);
    };
    return { send, close };
  }

  /** Where he is, as the server knows it. */
  get seat(): { readonly table: Table; readonly member: Member } | undefined {
    const table = this.#session?.table;
    const member = this.#session && table?.person(this.#session);
    return table && member && { table, member };
  }

  get isAsleep(): boolean {
    return this.#asleep > 0;
  }

  /** An app's timers stand still in the background, those of a hidden page go on. */
  get isStill(): boolean {
    return this.#hasPhone && !this.win.isAppActive;
  }

  // What he does

  /** True once in so many times. */
  #happens(times: number): boolean {
    return this.#world.random() * times < 1;
  }

  live(): void {
    const { win } = this;
    const game = win.current;
    if (this.#asleep > 0) this.#sleep();
    else if (!game) this.#findGame();
    else if (win.m_d432.shown) {
      if (this.#happens(20)) win.m_d432.OnStart();
    } else if (this.#happens(250)) void win.nd.toggleDrawer();
    else if (this.#happens(150)) void game.showScore();
    else if (this.#happens(600)) this.#session?.close();
    else if (this.#happens(1000)) this.#session?.kick();
    else if (this.#happens(200)) this.#fallAsleep();
    else if (!this.#answer()) this.#play.act(game);
  }

  /** Closes the uppermost message box. */
  #answer(): boolean {
    const box = this.win.dialogs.boxes.at(-1);
    box?.close(!this.#happens(5));
    return box !== undefined;
  }

  /** He only looks away, or at something else on his screen: for a minute, seldom for ten. */
  #fallAsleep(): void {
    this.#asleep = Math.ceil((this.#happens(8) ? 1000 : 100) * this.#world.random());
    this.win.setActive(this.#happens(2));
  }

  #sleep(): void {
    this.#asleep--;
    if (this.win.isAppActive) return;
    if (this.#asleep > 0) {
      if (this.isStill) for (const timer of [1, 2, 3, 4, 5, 6, 7] as const) this.win.timers.KillTimer(timer);
    } else {
      if (this.#hasPhone) this.#startTimers();
      this.win.setActive(true);
    }
  }

  #findGame(): void {
    const { win } = this;
    const { m_con, m_dbo } = win;
    const { game, option } = this.#world;
    if (this.#answer()) return;
    if (m_con.shown && !m_con.loading) {
      if (this.#happens(4)) void win.start.StartOffline(game, option.variant);
      else this.#logIn();
    } else if (m_dbo.shown && this.#happens(50)) m_dbo.OnExit();
    else if (m_dbo.shown && this.#happens(10)) this.#chooseTable();
  }

  #logIn(): void {
    const { m_con } = this.win;
    m_con.changeUser(this.name);
    m_con.changePassword(PASSWORD);
    void m_con.login();
  }

  /** He joins somebody's table, watches it or opens one. */
  #chooseTable(): void {
    const { game, option, server, random } = this.#world;
    const { m_dbo, tables } = this.win;
    const { code, name } = game.online.find((table) => table.name === option.online) ?? game.online[0];
    const open = server.lobby.tables(name, ROOM);
    const table = open[Math.floor(random() * open.length)];
    const isNew = !table || (open.length < 2 && this.#happens(10));
    m_dbo.Game = isNew ? code : this.#happens(4) ? `W${code}` : `C${code}`;
    m_dbo.GameType = option.variant ?? m_dbo.GameType;
    m_dbo.Select = [isNew ? this.name : table.owner];
    void tables.CloseDlgOnline();
  }
}
