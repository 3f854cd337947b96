import { openSocket, type Socket } from "../platform/socket";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { serverAddress } from "./serverAddress.ts";

/** The connection to the game server and what has arrived on it. */
export class CClientSocket {
  readonly #win: CCardGamesView;
  #socket: Socket | undefined;
  /** The socket is open. */
  connected = false;
  /** All that the server has sent and nobody has read yet. */
  m_strRecv = "";

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** Opens a new socket. What a replaced socket still reports concerns nobody. */
  Create(): void {
    this.#win.wire.finishOldText();
    this.#win.timers.send_ping = false;
    const socket = openSocket(serverAddress(), {
      open: () => {
        if (socket === this.#socket) this.connected = true;
      },
      message: (text) => {
        if (socket !== this.#socket) return;
        this.m_strRecv += text;
        if (!this.#win.isAppActive) void this.#win.timers.driveInBackground();
      },
      close: () => {
        if (socket === this.#socket) this.connected = false;
      },
    });
    this.#socket = socket;
  }

  Close(): void {
    const socket = this.#socket;
    this.#socket = undefined;
    this.connected = false;
    socket?.close();
  }

  /** False without a socket. What is sent on one that has just closed is lost; the connection check finds that. */
  SendMessage(text: string): boolean {
    if (!this.#socket) {
      this.connected = false;
      return false;
    }
    this.#socket.send(text);
    return true;
  }

  RestoreMessage(prefix: string): void {
    this.m_strRecv = prefix + this.m_strRecv;
  }
}
