import { codeOf } from "../framework/defaultLanguage.ts";
import { WriteProfileString } from "../framework/profile.ts";
import { namePageLanguage } from "../platform/device";
import { loadLanguage } from "../translations/loadLanguage.ts";
import { Translation } from "../translations/Translation.ts";
import { ShowOK } from "../framework/boxes.ts";
import { CDialog } from "../framework/CDialog.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

/** The choice of a language, over everything else. */
export class LanguagePickerDlg extends CDialog<CCardGamesView> {
  #wanted = "";
  /** The texts of the user's choice are on their way. */
  isComing = false;

  open(): void {
    this.m_pwin.dialogs.show(this);
  }

  OnOK(): void {
    this.close(true);
  }

  /**
   * Every text drawn from now on is in this language; false when its table could not be loaded. Of several that
   * are on their way the last one holds.
   */
  async select(name: string): Promise<boolean> {
    this.#wanted = name;
    try {
      await loadLanguage(name);
    } catch (error) {
      console.error("Loading the texts of", name, error);
      return false;
    }
    if (name !== this.#wanted) return true;
    this.m_pwin.m_main.language = name;
    Translation.setTranslation(name);
    namePageLanguage(codeOf(name));
    this.m_pwin.redrawAll();
    return true;
  }

  /** The user's choice. */
  async changeLanguage(name: string): Promise<void> {
    this.#setComing(true);
    const isLoaded = await this.select(name);
    if (name !== this.#wanted) return;
    this.#setComing(false);
    if (isLoaded) {
      await WriteProfileString("language", name);
      await this.m_pwin.m_sndSound.loadLanguageSounds();
      this.OnOK();
    } else {
      await ShowOK(this.m_pwin, "No connection with server");
    }
  }

  #setComing(isComing: boolean): void {
    this.isComing = isComing;
    this.Invalidate();
  }
}
