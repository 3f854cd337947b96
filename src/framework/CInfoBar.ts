import type { AppWindow } from "./AppWindow.ts";
import { Drawable } from "./Drawable.ts";

const NEW_DEAL = "------------";

/** Who said what in the bidding, the newest first. */
export class CInfoBar extends Drawable {
  readonly #win: AppWindow;
  tableData: readonly { readonly player: string; readonly bid: string }[] = [];
  visible = false;

  constructor(win: AppWindow) {
    super();
    this.#win = win;
  }

  /** The bid is an English name, translated when it is drawn. */
  AddToInfoBar(player: string, bid: string): void {
    this.tableData = [{ player, bid }, ...this.tableData];
    this.Invalidate();
  }

  AddNewGame(): void {
    this.AddToInfoBar(NEW_DEAL, NEW_DEAL);
  }

  Clear(): void {
    this.tableData = [];
    this.Invalidate();
  }

  ShowWindow(show: boolean): void {
    this.visible = show;
    this.#win.Invalidate();
  }
}
