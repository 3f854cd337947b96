import { CDialog } from "../framework/CDialog.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { games } from "../games/games.ts";
import { MissingGame } from "../games/missingGame.ts";
import { isGameVisible } from "../games/visible.ts";

interface GameButton {
  readonly text: string;
  /** The picture beside the name, and the game; games that are not played here have none. */
  readonly picture?: string;
  readonly build?: string;
}

/** Shown to pages that ask for all games. */
const elsewhere: readonly GameButton[] = ["OKEY", "Poker Texas Hold em", "Domino", "Monopoly"].map(
  (text) => ({
    text,
  }),
);

/** The game chooser (IzborNaIgra: choice of a game). */
export class CIzborNaIgra extends CDialog<CCardGamesView> {
  /** In rows of two. */
  get rows(): readonly (readonly GameButton[])[] {
    const buttons = [...games, ...elsewhere].filter(({ build = "" }: GameButton) => isGameVisible(build));
    return Array.from({ length: Math.ceil(buttons.length / 2) }, (_, row) =>
      buttons.slice(2 * row, 2 * row + 2),
    );
  }

  async choose({ build }: GameButton): Promise<void> {
    if (build) this.m_pwin.start.choose(build);
    else await MissingGame(this.m_pwin);
  }

  OnlineGame(): void {
    this.m_pwin.connection.OnlineGame();
  }

  OnClose(): void {
    this.close();
  }

  /** Back to the first screen. */
  override OnBack(): void {
    this.m_pwin.start.OnNewGame();
  }
}
