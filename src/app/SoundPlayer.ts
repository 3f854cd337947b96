import { savedLanguage } from "../framework/defaultLanguage.ts";
import { assetHost } from "../platform/manifest";
import { playSound } from "../platform/sound";
import { knownLanguage } from "../translations/languages.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";

/** Sounds that are no spoken calls, by their number. */
const signals = new Map([
  [0, "0"],
  [1111, "dice"],
  [1112, "connect"],
  [1113, "no_time"],
  [1200, "moveok"],
  [1201, "showok"],
]);

/** No sound plays longer. */
const LONGEST = 3000;

export class SoundPlayer {
  readonly #win: CCardGamesView;
  #language = "English";

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** Plays a spoken call in a man's voice (0) or a woman's (1), or a signal. In the background it stays silent. */
  Play(number: number, voice = 0): void {
    const sound = number + 100 * voice;
    if (this.#win.isAppActive) this.#start(signals.get(sound) ?? `${this.#language}/${sound}`);
  }

  /** Plays an effect: "deal", "card" or "win_money". */
  PlayFile(name: string): void {
    this.#start(`effects/${name}`);
  }

  #start(file: string): void {
    if (CGlobalSettings.Zvuk === 1) playSound(`${assetHost}/Sound/${file}.mp3`, LONGEST);
  }

  async loadLanguageSounds(): Promise<void> {
    this.#language = knownLanguage(await savedLanguage());
  }
}
