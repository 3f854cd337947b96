import type { CCardGamesView } from "../app/CCardGamesView.ts";
import type { CMessageBox } from "./boxes.ts";

/** Dialogs that belong to the current table: leaving it closes them. */
const tableDialogs = [
  "DlgNaddavaneVisible",
  "DlgRezultatVisible",
  "DlgDetailsVisible",
  "CAnnouncementVisible",
  "DlgORezultatVisible",
  "DlgRezultatSantaseVisible",
  "CRubberResultVisible",
  "CImpResultVisible",
  "Bidding_BridgeVisible",
  "DlgRezultatBlatoVisible",
  "CBlatoGetCardsVisible",
  "DlgObiaviavaneBlaVisible",
  "CNewTablePasswordVisible",
  "Dlg432PlayersVisible",
  "CYESNOChipsVisible",
] as const;

export type DialogFlag =
  | (typeof tableDialogs)[number]
  | "CIzborNaIgraVisible"
  | "DlgOnlineVisible"
  | "DlgConnectVisible"
  | "OnlineRegistrationVisible"
  | "CIgraNSSCVisible"
  | "IgraBelotDlgVisible"
  | "IgraBlatoDlgVisible"
  | "IgraBridgeVisible"
  | "IgraSantaseDlgVisible"
  | "IgraTablaVisible"
  | "PlayersFilterVisible"
  | "SettingsScreenVisible"
  | "DeleteProfileScreenVisible"
  | "DlgStatistikaVisible"
  | "DlgKartiVisible"
  | "LanguagePickerDlgVisible"
  | "DlgWebViewVisible";

/** Which dialogs and message boxes are shown. */
export class Dialogs {
  readonly #win: CCardGamesView;
  readonly #shown = new Set<DialogFlag>();
  readonly #waiting = new Map<DialogFlag, (() => void)[]>();
  /** The open message boxes, in the order in which they opened. */
  boxes: readonly CMessageBox[] = [];

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  isShown(dialog: DialogFlag): boolean {
    return this.#shown.has(dialog);
  }

  show(dialog: DialogFlag): void {
    this.#shown.add(dialog);
    this.#win.Invalidate();
  }

  hide(dialog: DialogFlag): void {
    if (!this.#shown.delete(dialog)) return;
    const waiting = this.#waiting.get(dialog) ?? [];
    this.#waiting.delete(dialog);
    for (const goOn of waiting) goOn();
    this.#win.Invalidate();
  }

  /** Waits until the dialog is closed, by its own buttons or from outside. */
  untilHidden(dialog: DialogFlag): Promise<void> {
    if (!this.isShown(dialog)) return Promise.resolve();
    return new Promise((goOn) => {
      this.#waiting.set(dialog, [...(this.#waiting.get(dialog) ?? []), goOn]);
    });
  }

  closeAllDialogs(): void {
    for (const dialog of this.#shown) this.hide(dialog);
    for (const box of this.boxes) box.close();
  }

  /** What was asked at a table is void once it is left; a box that only tells stays. */
  closeTableDialogs(): void {
    for (const dialog of tableDialogs) this.hide(dialog);
    for (const box of this.boxes) if (box.asks) box.close();
  }

  haveOpenDialog(): boolean {
    return this.#shown.size > 0 || this.haveOpenMessages();
  }

  haveOpenMessages(): boolean {
    return this.boxes.length > 0;
  }
}
