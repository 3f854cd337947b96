import { platformName } from "../platform/device";
import { Translation } from "../translations/Translation.ts";
import { Drawable } from "./Drawable.ts";
import { GAME_VERSION } from "./AppConstants.ts";
import type { AppWindow } from "./AppWindow.ts";

const PRODUCT_TITLE = `Kelvaris Games ${GAME_VERSION}`;

/** In an online game nobody waits longer than this for an answer. */
const SECONDS = 15;
/** Milliseconds for which a finger may still be on its way to what a box covers. */
const SURPRISE = 500;

interface Options {
  readonly title?: string;
  readonly about?: string;
  readonly waits?: boolean;
}

/** A short message, or a question, over everything else. Several can be open at once. */
export class CMessageBox extends Drawable {
  readonly #win: AppWindow;
  readonly title: string;
  readonly text: string;
  /** It asks "Yes" or "No"; otherwise it only tells and has an "OK". */
  readonly asks: boolean;
  /** The user whom it is about: it closes when he has gone. */
  readonly about: string;
  /** It tells what the user waits for at a table: its seconds don't run. */
  readonly waits: boolean;
  /** Boxes of one kind lie higher and higher, until all are closed. */
  readonly slot: number;
  /** Milliseconds left before it closes itself; they run only during an online game. */
  #left = 1000 * SECONDS;
  #counted = Date.now();
  readonly answer: Promise<boolean>;
  readonly #opened = Date.now();
  #finish: (yes: boolean) => void = () => {};

  constructor(
    win: AppWindow,
    asks: boolean,
    text: string,
    { title = PRODUCT_TITLE, about = "", waits = false }: Options,
  ) {
    super();
    this.#win = win;
    this.asks = asks;
    this.text = text;
    this.about = about;
    this.waits = waits;
    this.title = Translation.t(title);
    const { dialogs } = win;
    this.slot = Math.max(-1, ...dialogs.boxes.filter((box) => box.asks === asks).map((box) => box.slot)) + 1;
    dialogs.boxes = [...dialogs.boxes, this];
    const clock = setInterval(() => this.tick(), 1000);
    this.answer = new Promise((resolve) => {
      this.#finish = (yes) => {
        clearInterval(clock);
        resolve(yes);
      };
    });
    win.Invalidate();
  }

  /** Its seconds run, and are shown. */
  get runs(): boolean {
    return this.#win.IsGameOnline() && !this.waits;
  }

  /** The seconds left. */
  get time(): number {
    return Math.round(this.#left / 1000);
  }

  /** Counts what has passed since the last time: in a hidden page that may be a minute. */
  tick(): void {
    const now = Date.now();
    // The device's clock may have been set back meanwhile.
    const passed = Math.max(0, now - this.#counted);
    this.#counted = now;
    if (!this.runs) return;
    this.#left -= passed;
    if (this.time <= 0) this.close();
    this.Invalidate();
  }

  /** The user presses a button. A tap that was meant for the game answers nothing. */
  press(yes: boolean): void {
    if (!this.runs || Math.abs(Date.now() - this.#opened) > SURPRISE) this.close(yes);
  }

  /** Closed by anything but its "Yes", a question counts as answered with "No". */
  close(yes = false): void {
    const { dialogs } = this.#win;
    if (!dialogs.boxes.includes(this)) return;
    dialogs.boxes = dialogs.boxes.filter((box) => box !== this);
    this.#finish(yes);
    this.#win.Invalidate();
  }
}

/** Nobody reads them while a phone's app is in the background; but a browser's tab is soon looked at again. */
export const areBoxesRead = ({ isAppActive }: AppWindow): boolean => isAppActive || platformName === "web";

/** Shows a message, translated, until it is read. Where nobody reads it closes at once. */
export async function ShowOK(win: AppWindow, text: string, options: Options = {}): Promise<void> {
  if (areBoxesRead(win)) await new CMessageBox(win, false, Translation.t(text), options).answer;
}

/** Asks a question, translated; true only when "Yes" was pressed. */
export async function AskYesNo(win: AppWindow, text: string, options: Options = {}): Promise<boolean> {
  return areBoxesRead(win) && new CMessageBox(win, true, Translation.t(text), options).answer;
}
