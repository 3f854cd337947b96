import type { Message } from "../framework/messages.ts";
import { ONLINE_VERSION } from "../framework/AppConstants.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { sessionMessages } from "./sessionMessages.ts";

/** The most that a field without a width may hold. */
const FIELD = 40_000;

/**
 * The text protocol: fields that end with '|'. A message is known by its first field; "$" and a letter
 * begin a message of the current game, "*" and a letter one of the session's rarer messages.
 */
export class Wire {
  readonly #win: CCardGamesView;
  readonly #session;

  constructor(win: CCardGamesView) {
    this.#win = win;
    this.#session = sessionMessages(win);
  }

  /** Sends a message, whose last '|' is added here. */
  SendGame(text: string): boolean {
    return this.#win.m_pClientSocket.SendMessage(`${text}|`);
  }

  /** Tells the server's log of something that should not occur, when the server wants to know. */
  SendErrorToLog(text: string): void {
    const oldest = this.#win.m_main.client_log_min_ver ?? 0;
    if (oldest > 0 && Number(ONLINE_VERSION) >= oldest && text !== "") this.SendGame(`Y|${text}`);
  }

  /** Something has come that is not read yet. */
  get hasMore(): boolean {
    return this.#win.m_pClientSocket.m_strRecv !== "";
  }

  /**
   * Takes the next field, at most `width` characters of it; the rest of a longer one is the next field.
   * Up to two more '|' behind it are skipped, so nobody may send an empty field.
   */
  ReceiveString(width: number): string {
    const socket = this.#win.m_pClientSocket;
    const text = socket.m_strRecv;
    const most = width || FIELD;
    const bar = text.indexOf("|");
    const end = Math.min(most, bar < 0 ? text.length : bar);
    let next = bar === end && bar < most ? bar + 1 : end;
    for (let skipped = 0; skipped < 2 && text[next] === "|"; skipped++) next++;
    socket.m_strRecv = text.slice(next);
    return text.slice(0, end);
  }

  /** Whether so many fields have arrived; else the head goes back to the front and waits for them. */
  CheckMessages(count: number, head: string): boolean {
    const socket = this.#win.m_pClientSocket;
    let bar = -1;
    for (let bars = 0; bars < count; bars++) {
      bar = socket.m_strRecv.indexOf("|", bar + 1);
      if (bar >= 0) continue;
      socket.RestoreMessage(head);
      return false;
    }
    return true;
  }

  /** Reads and handles message after message, until the next one has not arrived whole. */
  async Receive(): Promise<void> {
    while (this.#win.m_pClientSocket.m_strRecv.endsWith("|")) {
      const handle = this.#take();
      if (!handle) return;
      await handle();
    }
  }

  /** Before a new connection: what the old one has sent whole still counts, an unfinished message does not. */
  finishOldText(): void {
    const socket = this.#win.m_pClientSocket;
    socket.m_strRecv = socket.m_strRecv.slice(0, socket.m_strRecv.lastIndexOf("|") + 1);
    while (socket.m_strRecv !== "") {
      const handle = this.#take();
      if (!handle) break;
      void handle();
    }
    socket.m_strRecv = "";
  }

  /** Takes one whole message from the buffer and returns what it asks for; nothing while its fields are not all there. */
  #take(): (() => Promise<void>) | undefined {
    const head = this.ReceiveString(0);
    if (head === "$") return this.#takeGameMessage();
    if (head !== "*") return this.#takeFields(this.#session.get(head), `${head}|`, `View : ${head}`);
    if (!this.CheckMessages(1, "*|")) return undefined;
    const rare = `*|${this.ReceiveString(1)}`;
    return this.#takeFields(this.#session.get(rare), `${rare}|`, "View : *");
  }

  #takeGameMessage(): (() => Promise<void>) | undefined {
    if (!this.CheckMessages(1, "$|")) return undefined;
    const letter = this.ReceiveString(1);
    const game = this.#win.current;
    // Without a game, and for a game that is not played here, only the letter is taken.
    if (!game?.messages) return async () => {};
    // Whatever it changes is drawn with the next frame.
    game.Invalidate();
    return this.#takeFields(game.messages.get(letter), `$|${letter}|`, `${game.shortName} : ${letter}`);
  }

  #takeFields(message: Message | undefined, head: string, name: string): (() => Promise<void>) | undefined {
    if (!message) return async () => this.SendErrorToLog(`Izpusnato e saobshtenie!${name}`);
    if (!this.CheckMessages(message.fields.length, head)) return undefined;
    const fields = message.fields.map((width) => this.ReceiveString(width));
    return async () => {
      try {
        await message.handle(...fields);
      } catch (error) {
        console.error(`Message ${head}`, error);
      }
    };
  }
}
