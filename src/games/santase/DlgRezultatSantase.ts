import { CDialog } from "../../framework/CDialog.ts";
import type { CSantase } from "./CSantase.ts";

/** The points of the deal and of the match (rezultat: result). */
export class DlgRezultatSantase extends CDialog {
  override readonly endsWithTable = true;
  readonly game: CSantase;

  constructor(game: CSantase) {
    super(game.win);
    this.game = game;
  }

  async DoModal(): Promise<void> {
    await this.modal();
  }

  OnOK(): void {
    this.close(true);
  }
}
