import { isGameVisible } from "../framework/build.ts";
import { platformName } from "../platform/device";
import { Translation } from "../translations/Translation.ts";
import { AskYesNo } from "../framework/boxes.ts";
import { CDialog } from "../framework/CDialog.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import type { ChoiceName } from "./choiceDialogs.ts";

interface GameButton {
  readonly text: string;
  /** What decides whether the build shows it. */
  readonly game: string;
  /** Games that are not played here have none. */
  readonly choice?: ChoiceName;
  /** The picture beside the name. */
  readonly image?: string;
}

/** In rows of two. */
const rows: readonly (readonly [GameButton, GameButton])[] = [
  [
    { text: "Belote", game: "Belote", choice: "Belote", image: "games/belote.png" },
    { text: "Bridge", game: "Bridge", choice: "Bridge", image: "games/bridge.png" },
  ],
  [
    { text: "Backgammon", game: "Tabla", choice: "Tabla", image: "games/tabla.png" },
    { text: "Ludo", game: "NSSC", choice: "NSSC", image: "games/nssc.png" },
  ],
  [
    { text: "Sergeant Major (3-5-8)", game: "Blato", choice: "Blato", image: "games/blato.png" },
    { text: "Schnapsen (66)", game: "Santase", choice: "Santase", image: "games/santase.png" },
  ],
  [
    { text: "OKEY", game: "OKEY" },
    { text: "Poker Texas Hold em", game: "Poker" },
  ],
  [
    { text: "Domino", game: "Domino" },
    { text: "Monopoly", game: "Monopoly" },
  ],
];

/** The game chooser (IzborNaIgra: choice of a game). */
export class CIzborNaIgra extends CDialog {
  constructor(win: CCardGamesView) {
    super(win, "CIzborNaIgraVisible");
  }

  get rows(): readonly (readonly GameButton[])[] {
    return rows.map((row) => row.filter(({ game }) => isGameVisible(game))).filter((row) => row.length > 0);
  }

  async choose({ choice }: GameButton): Promise<void> {
    if (choice) this.m_pwin.start.choose(choice);
    else await MissingGame(this.m_pwin);
  }

  OnlineGame(): void {
    this.m_pwin.connection.OnlineGame();
  }

  OnClose(): void {
    this.close();
  }
}

/** Offers another version of the app, which may have the game. */
export async function MissingGame(win: CCardGamesView): Promise<void> {
  if (platformName === "ios" || win.dialogs.haveOpenMessages()) return;
  const question = Translation.t(
    "This game is not available for (os) at this moment. Do you want to install another version?",
    { os: platformName },
  );
  if (await AskYesNo(win, question)) win.webPages.openPage(Translation.t("downloads_online"));
}
