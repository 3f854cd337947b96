import { CDialog } from "../app/CDialog.ts";
import type { CCardGamesView } from "../app/CCardGamesView.ts";

export const COMPUTER = "Computer";

/** Who sits where at the table that this client creates. */
export class Dlg432Players extends CDialog {
  Title = "";
  Players = 4;
  /** The host's own name, at seat 1. */
  m_pl1 = "";
  /** By seat: "Computer", or the user who has asked to join. */
  Name: string[] = ["", "", COMPUTER, COMPUTER, COMPUTER];

  constructor(win: CCardGamesView) {
    super(win, "Dlg432PlayersVisible");
  }

  /** True when the host has pressed "Start". */
  async DoModal(): Promise<boolean> {
    this.Name = ["", "", COMPUTER, COMPUTER, COMPUTER];
    return this.modal();
  }

  ConnectPlayer(_user: string): void {}
  DisconnectPlayer(_user: string): void {}
}
