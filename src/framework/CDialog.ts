import { Drawable } from "./Drawable.ts";
import { ShowOK } from "./boxes.ts";
import type { CCardGamesView } from "../app/CCardGamesView.ts";
import type { DialogFlag } from "./dialogs.ts";

/**
 * A dialog is created once and shown again and again. Whoever opens it calls its `DoModal` and waits
 * for the answer; closed from outside it never counts as confirmed.
 */
export abstract class CDialog extends Drawable {
  protected readonly m_pwin: CCardGamesView;
  readonly flag: DialogFlag;
  #confirmed = false;

  constructor(m_pwin: CCardGamesView, flag: DialogFlag) {
    super();
    this.m_pwin = m_pwin;
    this.flag = flag;
  }

  get shown(): boolean {
    return this.m_pwin.dialogs.isShown(this.flag);
  }

  /** Shows the dialog until it is closed; true only when `close(true)` did it. */
  protected async modal(): Promise<boolean> {
    this.#confirmed = false;
    this.m_pwin.dialogs.show(this.flag);
    await this.m_pwin.dialogs.untilHidden(this.flag);
    return this.#confirmed;
  }

  /** Its drawing can't be loaded. */
  cannotBeShown(): void {
    this.close();
    void ShowOK(this.m_pwin, "No connection with server");
  }

  protected close(confirmed = false): void {
    this.#confirmed = confirmed;
    this.m_pwin.dialogs.hide(this.flag);
  }
}
