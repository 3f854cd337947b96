import type { LobbyWindow } from "../LobbyWindow.ts";
import { CDialog } from "../../framework/CDialog.ts";
import { signInButtons } from "../signIn/signInButtons.ts";
import type { SignInButton } from "../signIn/SignInButton.ts";

/** What the login and the registration screen share: the other ways into a game. */
export abstract class EntryDialog extends CDialog<LobbyWindow> {
  /** Something is on its way; nothing on the screen can be touched. */
  loading = false;
  readonly signInButtons: readonly SignInButton[];

  constructor(win: LobbyWindow) {
    super(win);
    this.signInButtons = signInButtons(win, this);
  }

  setLoading(loading: boolean): void {
    this.loading = loading;
    this.Invalidate();
  }

  /** "Login as guest" */
  abstract loginAsGuest(): Promise<void>;

  /** "Local Game" */
  OnLocalGame(): void {
    this.m_pwin.connection.giveUp();
    this.m_pwin.start.OnOfflineGame();
    void this.m_pwin.advertising.showAd();
  }

  OnCancel(): void {
    this.close();
  }

  get language(): string {
    return this.m_pwin.m_main.language;
  }

  OnLanguage(): void {
    this.m_pwin.languagePickerDlg.open();
  }
}
