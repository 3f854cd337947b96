import { onTestFinished, vi } from "vitest";
import { GameServer } from "../../../dev/server/GameServer.ts";
import type { Session } from "../../../dev/server/Session.ts";
import type { CCardGamesView } from "../../app/CCardGamesView.ts";
import { seeded } from "./person.fixture.ts";

/** Milliseconds that a text is on its way. */
const LATENCY = 30;

export const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** One running app, with modules of its own. */
export interface Client {
  readonly name: string;
  readonly win: CCardGamesView;
  readonly session: () => Session;
  /** Does whatever is asked of this person, at random. */
  readonly act: () => void;
}

/** The development server and its clients in one process, with time and chance in the test's hand. */
export class Clients {
  readonly log: string[] = [];
  readonly server = new GameServer({ log: (text) => this.log.push(text) });
  readonly random: () => number;

  constructor(seed: number) {
    this.random = seeded(seed);
    vi.useFakeTimers();
    onTestFinished(() => {
      this.server.stop();
      vi.useRealTimers();
    });
  }

  /** Starts an app and logs its user in: he stands in the lobby. */
  async logIn(name: string): Promise<Client> {
    vi.resetModules();
    const { setServer } = await import("../../platform/socket.memory.ts");
    const { setRandom } = await import("../../platform/chance.ts");
    const { CCardGamesView } = await import("../../app/CCardGamesView.ts");
    const { act } = await import("./person.fixture.ts");
    setRandom(this.random);
    this.server.accounts.register(name, "secret");

    let session: Session | undefined;
    setServer((events) => {
      let isOpen = true;
      const close = (): void => {
        if (!isOpen) return;
        isOpen = false;
        opened.closed();
        events.close();
      };
      const opened = this.server.connect({
        send: (text) => setTimeout(() => isOpen && events.message(text), LATENCY),
        close: () => setTimeout(close, LATENCY),
      });
      session = opened;
      setTimeout(events.open, LATENCY);
      return { send: (text) => setTimeout(() => isOpen && opened.receive(text), LATENCY), close };
    });

    const win = new CCardGamesView();
    win.isConnected = true;
    void win.OnCreate();
    await pass(50);
    await enter(win, name);
    return {
      name,
      win,
      session: () => {
        if (!session) throw new Error(`${name} is not connected`);
        return session;
      },
      act: () => act(win),
    };
  }
}

export async function enter(win: CCardGamesView, name: string): Promise<void> {
  win.m_con.changeUser(name);
  win.m_con.changePassword("secret");
  void win.m_con.login();
  await pass(1500);
}

/** What the lobby does when its user chooses a table. */
async function choose({ win }: Client, code: string, owner: string): Promise<void> {
  win.m_dbo.Game = code;
  win.m_dbo.Select = [owner];
  void win.tables.CloseDlgOnline();
  await pass(200);
}

export const create = (client: Client) => choose(client, "B4", client.name);
export const join = (client: Client, owner: string) => choose(client, "CB4", owner);
export const watch = (client: Client, owner: string) => choose(client, "WB4", owner);

/** The host presses "Start": whoever has asked to join sits down. */
export async function start({ win }: Client): Promise<void> {
  win.m_d432.OnStart();
  await pass(200);
}
