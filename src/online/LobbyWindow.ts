import type { AppWindow } from "../framework/AppWindow.ts";
import type { CChatBar } from "./CChatBar.ts";
import type { DeleteProfileScreen } from "./DeleteProfileScreen.ts";
import type { DlgConnect } from "./DlgConnect.ts";
import type { DlgOnline } from "./DlgOnline.ts";
import type { OnlineRegistration } from "./OnlineRegistration.ts";
import type { PlayersFilter } from "./PlayersFilter.ts";
import type { UserLists } from "./UserLists.ts";

/** What lobby, chat and accounts know of the main window, beside what every game knows. */
export interface LobbyWindow extends AppWindow {
  readonly m_con: DlgConnect;
  readonly oreg: OnlineRegistration;
  readonly m_delete_profile: DeleteProfileScreen;
  readonly m_dbo: DlgOnline;
  readonly m_chat_bar: CChatBar;
  readonly pf: PlayersFilter;
  readonly lists: UserLists;

  readonly m_pClientSocket: { readonly connected: boolean };
  readonly connection: AppWindow["connection"] & {
    connected: boolean;
    /** The server knows who the user is. */
    login: boolean;
    ConnectToServer(): Promise<void>;
    ConnectToServerOnly(): Promise<boolean>;
    Registration(text: string): Promise<void>;
    /** A login has gone out: without an answer the session ends. */
    expectAnswer(): Promise<void>;
    /** Ends a session that has not reached the lobby. */
    giveUp(): void;
    CancelDlgOnline(): void;
    /** What every login tells of this client. */
    clientFields(): Promise<string>;
  };
  readonly tables: AppWindow["tables"] & {
    CloseDlgOnline(): Promise<void>;
    HaveFreePositionsToTable(): boolean;
    IsGameOnlineServer(): boolean;
  };
  /** Whether the table has a password. */
  readonly tableSwitches: { locked: boolean | undefined };
  readonly players: AppWindow["players"] & { FindUsernameInTable(user: string): boolean };

  readonly start: AppWindow["start"] & { OnOfflineGame(): void };
  readonly languagePickerDlg: { open(): void };
  /** Asks whether something is worth so many chips. */
  readonly m_yesnochips: {
    readonly shown: boolean;
    DoModal(title: string, info: string, chips: number | undefined): Promise<boolean>;
  };
  readonly webPages: { openPage(address: string, title?: string): void };
  readonly advertising: AppWindow["advertising"] & { TrackEvent(name: string, value: number): Promise<void> };
}
