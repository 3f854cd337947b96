import { countUp, GetProfileInt } from "../framework/profile.ts";
import { GAME } from "../platform/manifest";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { findGame, type PlayedGame } from "../games/games.ts";

/** The road from the first screen to a game on this device, and the way back. */
export class GameStart {
  readonly #win: CCardGamesView;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** Shows the game chooser, or the choice dialog of the one game that this build offers. */
  OnOfflineGame(): void {
    const { dialogs, m_izbor, choices } = this.#win;
    dialogs.closeAllDialogs();
    this.leaveTable();
    dialogs.show(GAME === "All" ? m_izbor : choices[GAME]);
  }

  /** A game was chosen: its dialog asks how to play it. */
  choose(build: string): void {
    this.#win.dialogs.closeAllDialogs();
    this.#win.dialogs.show(this.#win.choices[build]);
  }

  async StartOffline({ id, counter }: Pick<PlayedGame, "id" | "counter">, variant?: number): Promise<void> {
    const win = this.#win;
    win.dialogs.closeAllDialogs();
    void countUp(counter);
    const object = await win.open(id);
    await win.stay(object.InitSP(variant));
    win.Invalidate();
  }

  StartOnline({ counter }: Pick<PlayedGame, "counter">): void {
    this.#win.dialogs.closeAllDialogs();
    void countUp(counter);
    this.#win.connection.OnlineGame();
  }

  /** Leaves an online table for the lobby; otherwise ends the game and shows the first screen. */
  OnNewGame(): void {
    const win = this.#win;
    const isFirstScreen = win.m_con.shown;
    win.dialogs.closeAllDialogs();
    if (win.IsGameOnline()) {
      win.tables.GoToLobby();
      return;
    }
    this.leaveTable();
    // The screen shows what was typed last.
    win.dialogs.show(win.m_con);
    if (!isFirstScreen) void win.advertising.showAd();
  }

  /** Ends the table, with the bids and the chat beside it. */
  leaveTable(): void {
    const win = this.#win;
    win.game = "";
    win.m_info_bar.Clear();
    win.m_info_bar.ShowWindow(false);
    win.ShowChatBar(false);
    win.m_chat_bar.ClearWatchers();
  }

  /** Shows the bidding bar in a game with a bidding whose user wants it, or hides it. */
  async ShowInfoBar(show: boolean): Promise<void> {
    const { game, m_info_bar } = this.#win;
    const wanted =
      show && findGame(game)?.hasBidding ? await this.#win.stay(GetProfileInt(`bidd${game}`, 0)) : 0;
    m_info_bar.ShowWindow(wanted === 1);
  }
}
