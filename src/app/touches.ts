import { CPoint } from "../framework/geometry.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";

/** Within this time a second tap makes a double tap. */
const DOUBLE_TAP = 500;

/** Passes touches that no control takes to the current game. */
export class Touches {
  readonly #win: CCardGamesView;
  #firstTap: ReturnType<typeof setTimeout> | undefined;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** A tap reaches the game at once; the second of two only as a double tap. */
  press(x: number, y: number): void {
    const first = this.#firstTap;
    clearTimeout(first);
    this.#firstTap = undefined;
    if (first !== undefined) {
      void this.#pass("OnLButtonDblClk", x, y);
      return;
    }
    this.#firstTap = setTimeout(() => (this.#firstTap = undefined), DOUBLE_TAP);
    if (!this.#win.dialogs.haveOpenDialog()) void this.#pass("OnLButtonDown", x, y);
  }

  longPress(x: number, y: number): void {
    void this.#pass("OnRButtonDown", x, y);
  }

  /** Games take a point in screen units from the corner of the table surface. */
  async #pass(
    touch: "OnLButtonDown" | "OnLButtonDblClk" | "OnRButtonDown",
    x: number,
    y: number,
  ): Promise<void> {
    const { positionLeft, positionTop } = CGlobalSettings;
    try {
      await this.#win.current?.[touch](new CPoint(x - positionLeft, y - positionTop));
    } catch (error) {
      console.error(`Catch Error ${touch}`, error);
    }
  }
}
