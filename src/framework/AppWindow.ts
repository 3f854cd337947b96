import type { CMain } from "./CMain.ts";
import type { CInfoBar } from "./CInfoBar.ts";
import type { Dialogs } from "./dialogs.ts";
import type { Drawable } from "./Drawable.ts";
import type { SharedState } from "./SharedState.ts";

/** What games and shared dialogs know of the main window. */
export interface AppWindow extends Pick<Drawable, "Invalidate"> {
  /** The identifier of the current game, empty for none. */
  readonly game: string;
  readonly current: CMain | undefined;
  /** In the background steps are few. */
  readonly isAppActive: boolean;
  IsGameOnline(): boolean;
  /** Waits for an answer that the current table needs; the step ends there if the table is left. */
  stay<T>(answer: Promise<T>): Promise<T>;

  /** The language, the users, the own lists and prices. */
  readonly m_main: SharedState;
  readonly dialogs: Dialogs;
  /** Fingers on the screen. */
  readonly touches: { press(x: number, y: number): void; longPress(x: number, y: number): void };
  /** The bar that lists the bidding. */
  readonly m_info_bar: CInfoBar;
  readonly m_sndSound: {
    Play(sound: number, voice?: number): void;
    PlayFile(name: string): void;
  };
  readonly timers: { SetTimer(timer: 2 | 3 | 4, milliseconds: number): void };
  /** To the server: a message, which may find the line closed, or a line for its log. */
  readonly wire: {
    SendGame(text: string): boolean;
    SendErrorToLog(text: string): void;
    /** Something of the server has come that is not read yet. */
    readonly hasMore: boolean;
  };

  readonly start: { OnNewGame(): void; ShowInfoBar(show: boolean): Promise<void> };
  /** Ways out of an online table: to the lobby, with a word about it, or because the user sleeps. */
  readonly tables: { GoToLobby(): void; sendAway(text: string): Promise<void> };
  readonly connection: { AutoSitOut(): void };

  readonly players: { GetPlayerRating(seat: number): void };
  readonly lists: {
    ExistInIgnoreList(user: string): boolean;
    AddToIgnoreList(user: string): Promise<void>;
    refuse(user: string): void;
  };
  /** Who sits where at a table that has not started. */
  readonly m_d432: { readonly shown: boolean; DisconnectPlayer(user: string): void };
  /** The lobby joins this player's table as soon as it sees it. */
  readonly m_dbo: { auto_connect: string };
  /** Who watches the own table. */
  readonly m_chat_bar: { readonly watchers: readonly string[] };
  readonly webPages: { openPage(address: string): void };
  readonly advertising: { showAd(): Promise<void> };
}
