import { onTestFinished, vi } from "vitest";
import { secrets } from "../platform/secrets.web.ts";
import { setServer, type Socket, type SocketEvents } from "../platform/socket.memory.ts";
import { items } from "../platform/storage.memory.ts";
import type { GameId } from "../games/games.ts";
import { CCardGamesView } from "./CCardGamesView.ts";

/** Lets so much time pass for the client: by default enough to read what has come and to answer. */
export const pass = (milliseconds = 20) => vi.advanceTimersByTimeAsync(milliseconds);

/** The server's end of a client's connections. A test says what it answers. */
class TestServer {
  /** What each socket of the client reports, the newest last. */
  readonly sockets: SocketEvents[] = [];
  /** Milliseconds until a socket opens. */
  delay = 0;
  #sent: string[] = [];

  readonly accept = (events: SocketEvents): Socket => {
    this.sockets.push(events);
    setTimeout(events.open, this.delay);
    return { send: (text) => this.#sent.push(text), close: () => setTimeout(events.close) };
  };

  /** The newest socket. */
  get #current(): SocketEvents {
    const current = this.sockets.at(-1);
    if (!current) throw new Error("The client has opened no socket");
    return current;
  }

  /** Sends a text, and lets the client handle it. */
  async send(text: string): Promise<void> {
    this.#current.message(text);
    await pass();
  }

  drop(): void {
    this.#current.close();
  }

  /** What the client has sent since the last call. */
  take(): string[] {
    const sent = this.#sent;
    this.#sent = [];
    return sent;
  }
}

/** What the client has sent, but for its pings and its questions about users. */
export const moves = (sent: readonly string[]): string[] =>
  sent.filter((text) => !/^(J|Z|\*\|B)\|/.test(text));

/** A main window that has just started, in front of an empty store, with a server and with time in the test's hand. */
export async function testWindow() {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  items.clear();
  secrets.clear();
  const server = new TestServer();
  setServer(server.accept);
  const win = new CCardGamesView();
  win.isConnected = true;
  void win.OnCreate();
  // Its code would come in a time that no test has in its hand.
  await win.load("Belot4");
  await pass();
  return {
    win,
    server,
    /** What the open message boxes say. */
    boxes: () => win.dialogs.boxes.map((box) => box.text),
    /** Closes the newest message box. */
    answer: async (yes: boolean) => {
      win.dialogs.boxes.at(-1)?.close(yes);
      await pass();
    },
  };
}

/** The same after "ann" has logged in: she stands in the lobby. */
export async function onlineWindow(level = "VIP") {
  const test = await testWindow();
  const { server, win } = test;
  win.m_con.changeUser("ann");
  win.m_con.changePassword("secret");
  void win.m_con.login();
  await pass(500);
  await server.send(`P|ann|*|D|ann|-|-|-|English|0|0|-|497|-|1500|h5c|${level}|0|9000|9000|A|`);
  server.take();
  return test;
}

/** Now she has chosen a table: a new one, or with "C" or "W" in front of its code bob's, to join or to watch. */
export async function tableWindow(game: GameId, code: string) {
  const test = await onlineWindow();
  const { server, win } = test;
  await win.load(game);
  win.m_dbo.Game = code;
  win.m_dbo.Select = ["bob"];
  void win.tables.CloseDlgOnline();
  await pass();
  server.take();
  return test;
}
