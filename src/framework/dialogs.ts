import type { AppWindow } from "./AppWindow.ts";
import type { CMessageBox } from "./boxes.ts";
import type { CDialog } from "./CDialog.ts";

/** Which dialogs and message boxes are shown. */
export class Dialogs {
  readonly #win: AppWindow;
  readonly #shown = new Set<CDialog>();
  readonly #waiting = new Map<CDialog, (() => void)[]>();
  /** The open message boxes, in the order in which they opened. */
  boxes: readonly CMessageBox[] = [];

  constructor(win: AppWindow) {
    this.#win = win;
  }

  isShown(dialog: CDialog): boolean {
    return this.#shown.has(dialog);
  }

  show(dialog: CDialog): void {
    this.#shown.add(dialog);
    this.#win.Invalidate();
  }

  hide(dialog: CDialog): void {
    if (!this.#shown.delete(dialog)) return;
    const waiting = this.#waiting.get(dialog) ?? [];
    this.#waiting.delete(dialog);
    for (const goOn of waiting) goOn();
    this.#win.Invalidate();
  }

  /** Waits until the dialog is closed, by its own buttons or from outside. */
  untilHidden(dialog: CDialog): Promise<void> {
    if (!this.isShown(dialog)) return Promise.resolve();
    return new Promise((goOn) => {
      this.#waiting.set(dialog, [...(this.#waiting.get(dialog) ?? []), goOn]);
    });
  }

  /** The user wants to go back: the uppermost box or dialog closes. False when there is none that can. */
  goBack(): boolean {
    const box = this.boxes.at(-1);
    const shown = [...this.#shown].filter(({ needsAnswer }) => !needsAnswer);
    // What belongs to the table lies below the others.
    const dialog = shown.findLast(({ endsWithTable }) => !endsWithTable) ?? shown.at(-1);
    if (box) box.close();
    else if (dialog) dialog.OnBack();
    else return false;
    return true;
  }

  closeAllDialogs(): void {
    for (const dialog of this.#shown) this.hide(dialog);
    for (const box of this.boxes) box.close();
  }

  /** What was asked, awaited or told of its people is void once a table is left; any other message stays. */
  closeTableDialogs(): void {
    for (const dialog of this.#shown) if (dialog.endsWithTable) this.hide(dialog);
    for (const box of this.boxes) if (box.asks || box.waits || box.about !== "") box.close();
  }

  haveOpenDialog(): boolean {
    return this.#shown.size > 0 || this.haveOpenMessages();
  }

  haveOpenMessages(): boolean {
    return this.boxes.length > 0;
  }
}
