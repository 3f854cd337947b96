import { Drawable } from "./Drawable.ts";
import { ShowOK } from "./boxes.ts";
import type { AppWindow } from "./AppWindow.ts";

/**
 * A dialog is created once and shown again and again. Whoever opens it calls its `DoModal` and waits
 * for the answer; closed from outside it never counts as confirmed.
 */
export abstract class CDialog<Window extends AppWindow = AppWindow> extends Drawable {
  protected readonly m_pwin: Window;
  /** It belongs to the current table, and closes when the table is left. */
  readonly endsWithTable: boolean = false;
  /** The user has to choose something: going back doesn't close it. */
  readonly needsAnswer: boolean = false;
  #confirmed = false;

  constructor(m_pwin: Window) {
    super();
    this.m_pwin = m_pwin;
  }

  get shown(): boolean {
    return this.m_pwin.dialogs.isShown(this);
  }

  /** Shows the dialog until it is closed; true only when `close(true)` did it. */
  protected async modal(): Promise<boolean> {
    this.#confirmed = false;
    this.m_pwin.dialogs.show(this);
    await this.m_pwin.dialogs.untilHidden(this);
    return this.#confirmed;
  }

  /** Its drawing can't be loaded. The first screen comes back if it has made room for this one. */
  cannotBeShown(): void {
    this.close();
    const { dialogs, game, start } = this.m_pwin;
    if (game === "" && !dialogs.haveOpenDialog()) start.OnNewGame();
    void ShowOK(this.m_pwin, "No connection with server");
  }

  /** Android's back key, or Escape. */
  OnBack(): void {
    this.close();
  }

  protected close(confirmed = false): void {
    this.#confirmed = confirmed;
    this.m_pwin.dialogs.hide(this);
  }
}
