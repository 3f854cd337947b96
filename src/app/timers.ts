import { type CMain, SPEEDS } from "../framework/CMain.ts";
import { GetProfileInt } from "../framework/profile.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

type TimerId = 1 | 2 | 3 | 4 | 5 | 6 | 7;

/** A deal is laid out in far fewer steps; a table that cannot go on must not hold up the app. */
const MOST_STEPS_IN_BACKGROUND = 2000;

/**
 * Nothing runs by itself: seven timers drive everything. 1 reads messages and animates, 2 bids, 3 plays,
 * 4 ends tricks and deals, 5 refreshes titles, 6 pings, 7 counts seconds. A tick comes on time even while
 * an earlier one still waits for a dialog or the store.
 */
export class Timers {
  readonly #win: CCardGamesView;
  readonly #running = new Map<TimerId, ReturnType<typeof setInterval>>();
  #started = false;
  /** Up to when the move clock has counted. */
  #counted = Date.now();
  /** A ping is on its way. */
  send_ping = false;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  async OnCreate(): Promise<void> {
    this.SetTimer(1, 10);
    for (const id of [2, 3, 4] as const)
      this.SetTimer(id, 100 * (await GetProfileInt(`Speed[${id}]`, SPEEDS[id])));
    this.SetTimer(5, 330);
    this.SetTimer(6, 60_000);
    this.SetTimer(7, 1000);
  }

  /** Starts a timer, in place of what runs under its number. */
  SetTimer(id: TimerId, milliseconds: number): void {
    this.KillTimer(id);
    this.#running.set(
      id,
      setInterval(() => void this.#tick(id), milliseconds),
    );
  }

  KillTimer(id: TimerId): void {
    clearInterval(this.#running.get(id));
    this.#running.delete(id);
  }

  async #tick(id: TimerId): Promise<void> {
    try {
      await this.#handlers[id]();
    } catch (error) {
      console.error(`Catch Error Timer${id}`, error);
    }
  }

  /** The current game, unless its table is still set up. */
  get #game(): CMain | undefined {
    const { current } = this.#win;
    return current?.isReady ? current : undefined;
  }

  readonly #handlers: Readonly<Record<TimerId, () => Promise<void> | void>> = {
    1: async () => {
      if (this.#win.m_pClientSocket.m_strRecv.endsWith("|")) void this.#win.wire.Receive();
      if (!this.#started) {
        this.#started = true;
        await this.#win.OnFirstTick();
      }
      await this.#game?.Timer1();
    },
    2: () => this.#game?.Timer2(),
    3: () => this.#game?.Timer3(),
    4: () => this.#game?.Timer4(),
    5: () => this.#win.current?.ChangeTitle(),
    6: () => this.SendIndikatomer(),
    7: async () => {
      void this.#win.connection.checkConnection();
      const seconds = this.#countSeconds();
      if (seconds > 0 && this.#win.IsGameOnline()) await this.#game?.Timer7(seconds);
    },
  };

  /** How many have passed since the last time. In the background that may be none, or many. */
  #countSeconds(): number {
    const now = Date.now();
    // The device's clock may have been set back meanwhile.
    if (this.#win.isAppActive || now < this.#counted) this.#counted = now - 1000;
    const seconds = Math.floor((now - this.#counted) / 1000);
    this.#counted += 1000 * seconds;
    return seconds;
  }

  /** Pings the server while an online game runs, once the last ping has come back. */
  SendIndikatomer(): void {
    if (!this.#win.IsGameOnline() || this.send_ping) return;
    this.send_ping = this.#win.wire.SendGame(`J|${Date.now()}`);
  }

  /** In the background the platform holds the timers back, so each message moves the table on. */
  async driveInBackground(): Promise<void> {
    for (const id of [1, 2, 3, 4, 5, 7] as const) void this.#tick(id);
    for (const box of this.#win.dialogs.boxes) box.tick();
    for (let step = 0; step < MOST_STEPS_IN_BACKGROUND && this.#win.current?.dealing(); step++)
      await this.#tick(1);
  }
}
