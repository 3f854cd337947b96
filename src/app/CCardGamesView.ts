import { CMain } from "../framework/CMain.ts";
import { areBoxesRead, ShowOK } from "../framework/boxes.ts";
import { CInfoBar } from "../framework/CInfoBar.ts";
import { Drawable } from "../framework/Drawable.ts";
import { loadGlobalOptions } from "../framework/options.ts";
import { SharedState } from "../framework/SharedState.ts";
import { savedLanguage } from "../framework/defaultLanguage.ts";
import { CChatBar } from "../online/CChatBar.ts";
import { DeleteProfileScreen } from "../online/DeleteProfileScreen.ts";
import { Dlg432Players } from "../online/Dlg432Players.ts";
import { DlgConnect } from "../online/DlgConnect.ts";
import { DlgOnline } from "../online/DlgOnline.ts";
import { OnlineRegistration } from "../online/OnlineRegistration.ts";
import { PlayersFilter } from "../online/PlayersFilter.ts";
import { platformName } from "../platform/device";
import { Advertising } from "./Advertising.ts";
import { CClientSocket } from "./CClientSocket.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { CIzborNaIgra } from "./CIzborNaIgra.ts";
import { CNewTablePassword } from "./CNewTablePassword.ts";
import { Connection } from "./Connection.ts";
import { CYESNOChips } from "./CYESNOChips.ts";
import { Dialogs } from "../framework/dialogs.ts";
import { DlgKarti } from "./DlgKarti.ts";
import { DlgStatistika } from "./DlgStatistika.ts";
import { DlgWebView } from "./DlgWebView.ts";
import { GameStart } from "./GameStart.ts";
import { type GameId, games } from "../games/games.ts";
import { choiceDialogs } from "./choiceDialogs.ts";
import { LanguagePickerDlg } from "./LanguagePickerDlg.ts";
import { NavigationDrawerHeader } from "./NavigationDrawerHeader.ts";
import { OnlineTables } from "./OnlineTables.ts";
import { PlayerRequests } from "./PlayerRequests.ts";
import { CalculateScale } from "./scale.ts";
import { SettingsScreen } from "./SettingsScreen.ts";
import { SoundPlayer } from "./SoundPlayer.ts";
import { TableSwitches } from "./TableSwitches.ts";
import { Timers } from "./timers.ts";
import { Touches } from "./touches.ts";
import { UserLists } from "../online/UserLists.ts";
import { Wire } from "./wire.ts";

/** Milliseconds for which the first screen waits for the texts of the user's language. */
const LONGEST_LANGUAGE = 3000;

/** A game that is not played here accepts every call and does nothing. */
class InertGame extends CMain {}

/**
 * The main window: it owns every game, every dialog, the timers and the connection, and knows which game is
 * current. Touches, ticks and game messages reach that game alone.
 */
export class CCardGamesView extends Drawable {
  /** Told by the root component. */
  isAppActive = true;
  isConnected = false;
  #tellStart = () => {};
  /** Resolves as soon as the first screen is there. */
  readonly started = new Promise<void>((resolve) => (this.#tellStart = resolve));
  /** A table is on its way. */
  isOpening = false;

  readonly m_main = new SharedState();
  readonly dialogs = new Dialogs(this);
  readonly timers = new Timers(this);
  readonly touches = new Touches(this);

  readonly m_pClientSocket = new CClientSocket(this);
  readonly wire = new Wire(this);
  readonly connection = new Connection(this);
  readonly players = new PlayerRequests(this);
  readonly lists = new UserLists(this);
  readonly tables = new OnlineTables(this);
  readonly tableSwitches = new TableSwitches(this);
  readonly start = new GameStart(this);
  readonly advertising = new Advertising(this);
  readonly m_sndSound = new SoundPlayer(this);

  #current: CMain | undefined;

  readonly nd = new NavigationDrawerHeader(this);
  readonly m_chat_bar = new CChatBar(this);
  readonly m_info_bar = new CInfoBar(this);
  readonly m_con = new DlgConnect(this);
  readonly oreg = new OnlineRegistration(this);
  readonly m_dbo = new DlgOnline(this);
  readonly m_d432 = new Dlg432Players(this);
  readonly pf = new PlayersFilter(this);
  readonly m_delete_profile = new DeleteProfileScreen(this);
  readonly m_settings = new SettingsScreen(this);
  readonly m_sta = new DlgStatistika(this);
  readonly m_karti = new DlgKarti(this);
  readonly m_ntp = new CNewTablePassword(this);
  readonly m_yesnochips = new CYESNOChips(this);
  readonly webPages = new DlgWebView(this);
  readonly m_izbor = new CIzborNaIgra(this);
  /** The games' local/online choice dialogs. */
  readonly choices = choiceDialogs(this);
  readonly languagePickerDlg = new LanguagePickerDlg(this);

  #game: GameId | "" = "";
  #table = 0;
  #chatBarVisible = false;
  #windowSize = { width: 835, height: 512 };

  /** Starts the timers and reads what the profile keeps. */
  async OnCreate(): Promise<void> {
    void this.timers.OnCreate();
    // The first screen may come before the rest is read, and a login there has to hold.
    void this.m_con.loadFinished();
    await loadGlobalOptions();
    for (const dialog of Object.values(this.choices)) await dialog.load();
    await this.m_sndSound.loadLanguageSounds();
    await this.nd.loadCardsSettings();
    await this.advertising.load();
  }

  /** The identifier of the current game, empty for none. */
  get game(): GameId | "" {
    return this.#game;
  }

  /** Whoever starts or leaves a table gives it a new number, which ends what still waits at the old one. */
  set game(game: GameId | "") {
    this.#game = game;
    this.#table++;
    this.isOpening = false;
    this.dialogs.closeTableDialogs();
    this.Invalidate();
  }

  get current(): CMain | undefined {
    return this.#game === "" ? undefined : this.#current;
  }

  /** Begins a table of that game. */
  async open(game: GameId): Promise<CMain> {
    this.isOpening = true;
    this.Invalidate();
    const table = await this.stay(this.load(game));
    await this.stay(table.InitMain());
    this.#current = table;
    this.game = game;
    return table;
  }

  /** A new table. The game's code comes with its first one; without it the first screen comes back. */
  async load(game: GameId): Promise<CMain> {
    const create = games.find(({ id }) => id === game)?.load;
    try {
      return (await create?.(this)) ?? new InertGame(this);
    } catch (error) {
      this.start.OnNewGame();
      void ShowOK(this, "No connection with server");
      throw error;
    }
  }

  /**
   * Waits for an answer that the current table needs: `await win.stay(dialog.DoModal())`. When the table has
   * been left meanwhile the answer never comes, so the step that waits for it ends there.
   */
  stay<T>(answer: Promise<T>): Promise<T> {
    const table = this.#table;
    return new Promise((resolve, reject) => {
      answer.then(
        (value) => {
          if (table === this.#table) resolve(value);
        },
        (error: unknown) => {
          if (table === this.#table) reject(error);
          else console.error("A step of a table that was left", error);
        },
      );
    });
  }

  /** Draws everything again: the language or an option has changed. */
  redrawAll(): void {
    this.Invalidate();
    this.current?.Invalidate();
    this.m_chat_bar.Invalidate();
    this.m_info_bar.Invalidate();
  }

  /** The pictures' names follow the chosen design and the resolution. */
  async ReloadImages(): Promise<void> {
    await this.nd.loadCardsSettings();
    const { current } = this;
    if (!current) return;
    await this.stay(current.LoadBitmaps());
    this.redrawAll();
  }

  IsGameOnline(): boolean {
    return this.current?.OP ?? false;
  }

  /** The first screen waits for its language, but not for long: the texts are drawn when they come. */
  async OnFirstTick(): Promise<void> {
    const chosen = this.languagePickerDlg.select(await savedLanguage());
    await Promise.race([chosen, new Promise((resolve) => setTimeout(resolve, LONGEST_LANGUAGE))]);
    this.start.OnNewGame();
    this.#tellStart();
  }

  /** The app comes to the foreground or leaves it. */
  setActive(active: boolean): void {
    this.isAppActive = active;
    if (!areBoxesRead(this)) for (const box of this.dialogs.boxes) box.close();
  }

  get CChatBarVisible(): boolean {
    return this.#chatBarVisible;
  }

  /** Shows or hides the table chat, which takes its height from the table. */
  ShowChatBar(show: boolean): void {
    if (show === this.#chatBarVisible) return;
    this.#chatBarVisible = show;
    this.resize(this.#windowSize.width, this.#windowSize.height);
  }

  /** Fits everything into the window. Pictures of another resolution are loaded as they are drawn. */
  resize(width: number, height: number): void {
    const { folder } = CGlobalSettings;
    this.#windowSize = { width, height };
    CalculateScale(width, height, this.#chatBarVisible && platformName !== "ios");
    if (folder !== CGlobalSettings.folder) void this.ReloadImages();
    this.redrawAll();
  }
}
