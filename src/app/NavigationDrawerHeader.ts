import { IsCardApp } from "./build.ts";
import { Drawable } from "../framework/Drawable.ts";
import { WriteProfileInt } from "../framework/profile.ts";
import { siteLabel } from "../platform/manifest";
import { Translation } from "../translations/Translation.ts";
import { AskYesNo } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { type CardDesign, savedCardDesign } from "../framework/cardDesign.ts";
import { findGame } from "../games/games.ts";

export type IconName =
  | "volume-high"
  | "volume-mute"
  | "cards-playing-outline"
  | "eye"
  | "eye-off"
  | "lock-outline"
  | "lock-open-variant-outline"
  | "chat"
  | "history"
  | "results"
  | "user-friends"
  | "user-slash"
  | "stats-chart"
  | "help-circle"
  | "setting";

/** What stands for an entry: an icon, the site's own one, the flag of the language or a card. */
export type MenuIcon =
  | { readonly kind: "icon"; readonly name: IconName; readonly size: number }
  | { readonly kind: "favicon" }
  | { readonly kind: "flag" }
  | { readonly kind: "card"; readonly picture: string };

export interface MenuEntry {
  /** A translation key. */
  readonly label: string;
  readonly icon: MenuIcon;
  /** Switched on, or available. */
  readonly on: boolean;
  readonly press: () => unknown;
}

const icon = (name: IconName, size = 48): MenuIcon => ({ kind: "icon", name, size });

/** The column of icons at the left edge of the screen. */
export class NavigationDrawerHeader extends Drawable {
  readonly #win: CCardGamesView;
  /** The cards that "Open Cards" shows, once they are read. */
  #cards: CardDesign | undefined;

  constructor(win: CCardGamesView) {
    super();
    this.#win = win;
  }

  async loadCardsSettings(): Promise<void> {
    this.#cards = await savedCardDesign();
    this.Invalidate();
  }

  /** The entries under "New Game", as they are shown now. */
  get entries(): readonly MenuEntry[] {
    const win = this.#win;
    const { game } = win;
    const online = win.IsGameOnline();
    const host = win.tables.IsGameOnlineServer();
    const watching = win.m_main.enable_watch_game;
    const locked = win.tableSwitches.isLocked();
    const sound = CGlobalSettings.Zvuk === 1;
    const entries: (MenuEntry | false)[] = [
      {
        label: "Web Site",
        icon: { kind: "favicon" },
        on: true,
        press: () => win.webPages.openPage(Translation.t("index"), siteLabel),
      },
      { label: "Language", icon: { kind: "flag" }, on: true, press: () => win.languagePickerDlg.open() },
      {
        label: "Sound",
        icon: icon(sound ? "volume-high" : "volume-mute"),
        on: sound,
        press: () => this.ChangeZvuk(sound ? 0 : 1),
      },
      IsCardApp() && {
        label: "Cards",
        icon: icon("cards-playing-outline"),
        on: true,
        press: () => win.m_karti.DoModal(),
      },
      online && {
        label: "You can allow or deny the entry of watchers into your game.",
        icon: icon(watching ? "eye" : "eye-off"),
        on: host,
        press: () => host && win.tableSwitches.enableDisableWatch(),
      },
      online && {
        label: "You can set a password for your game. Only users who know it can enter your game.",
        icon: icon(locked ? "lock-outline" : "lock-open-variant-outline"),
        on: host,
        press: () => host && win.tableSwitches.addRemovePassword(),
      },
      online && {
        label: "Chat",
        icon: icon("chat"),
        on: win.CChatBarVisible,
        press: () => win.ShowChatBar(!win.CChatBarVisible),
      },
      findGame(game)?.hasBidding === true && {
        label: "Bidding",
        icon: icon("history"),
        on: win.m_info_bar.visible,
        press: () => this.showHideInfo(),
      },
      game !== "" &&
        game !== "NSSC" && {
          label: "Scoring",
          icon: icon("results", 50),
          on: true,
          press: () => win.current?.showScore(),
        },
      online && {
        label: "Friends list",
        icon: icon("user-friends", 38),
        on: true,
        press: () => win.lists.OnOnlinegameFriendslist(),
      },
      online && {
        label: "Ignore Players",
        icon: icon("user-slash", 38),
        on: true,
        press: () => win.lists.OnOnlinegameIgnorelist(),
      },
      { label: "Statistics", icon: icon("stats-chart"), on: true, press: () => win.m_sta.DoModal() },
      {
        label: "Help",
        icon: icon("help-circle"),
        on: true,
        press: () => win.webPages.openPage(Translation.t("online_game_help"), siteLabel),
      },
      { label: "Options", icon: icon("setting"), on: true, press: () => win.m_settings.DoModal() },
      this.#cards !== undefined &&
        !online &&
        game !== "" &&
        !findGame(game)?.isBoardGame && {
          label: "Open Cards",
          icon: { kind: "card", picture: this.#openCardsPicture(this.#cards) },
          on: true,
          press: () => this.OnOtkritiKarti(),
        },
    ];
    return entries.filter((entry) => entry !== false);
  }

  #openCardsPicture({ face, back, grab }: CardDesign): string {
    return CGlobalSettings.OtkritiKarti === 1 ? `cards/${face}/212.gif` : `cards/${back}/${grab}.gif`;
  }

  /** "New Game": closes what is open; else leaves the game, at an online table only when the user is sure. */
  async toggleDrawer(): Promise<void> {
    const win = this.#win;
    if (win.dialogs.haveOpenDialog()) {
      win.dialogs.closeAllDialogs();
      return;
    }
    const playing = win.IsGameOnline() && !win.m_main.watch;
    if (playing && !(await AskYesNo(win, "Are you sure you want to leave the game?"))) return;
    win.start.OnNewGame();
    void win.advertising.showAd();
  }

  ChangeZvuk(value: 0 | 1): void {
    CGlobalSettings.Zvuk = value;
    void WriteProfileInt("Sound", value);
    this.#win.Invalidate();
  }

  /** Shows or hides the bidding bar, in this and every later game of its kind. */
  showHideInfo(): void {
    const { game, m_info_bar } = this.#win;
    void WriteProfileInt(`bidd${game}`, m_info_bar.visible ? 0 : 1);
    m_info_bar.ShowWindow(!m_info_bar.visible);
  }

  OnOtkritiKarti(): void {
    CGlobalSettings.OtkritiKarti = CGlobalSettings.OtkritiKarti === 1 ? 0 : 1;
    this.#win.redrawAll();
  }
}
