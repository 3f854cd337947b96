import { CheckUsernameAndPassword } from "../framework/checks.ts";
import { ShowOK } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { hasLevel } from "../online/lobby/ownLevel.ts";
import { passwordRefusals, unacceptablePassword, watchRefusals } from "../online/refusals.ts";

/** Who may come to the own table while it is played. */
export class TableSwitches {
  readonly #win: CCardGamesView;
  /** As it was switched last; until then the password of the lobby decides. */
  locked: boolean | undefined;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  isLocked(): boolean {
    return this.locked ?? this.#win.m_dbo.m_table_password !== "";
  }

  /** Lets watchers in, or keeps them out. */
  async enableDisableWatch(): Promise<void> {
    const { m_dbo, m_main, wire } = this.#win;
    if (!(await hasLevel(this.#win, m_dbo.user_enable_watch, watchRefusals))) return;
    m_main.enable_watch_game = !m_main.enable_watch_game;
    wire.SendGame(m_main.enable_watch_game ? "*|E|3" : "*|E|4");
    this.#win.Invalidate();
  }

  /** Opens a locked table, or asks for the password that locks it. */
  async addRemovePassword(): Promise<void> {
    const { m_dbo, wire } = this.#win;
    if (!(await hasLevel(this.#win, m_dbo.user_enable_password, passwordRefusals))) return;
    if (this.isLocked()) {
      wire.SendGame("*|E|1");
      this.locked = false;
    } else {
      const password = await this.#askPassword();
      if (password === "") return;
      wire.SendGame(`*|I|${password}`);
      m_dbo.m_table_password = "";
      this.locked = true;
    }
    this.#win.Invalidate();
  }

  /** A password that can be sent, or none. */
  async #askPassword(): Promise<string> {
    const { m_dbo, m_ntp } = this.#win;
    if (m_dbo.m_table_password !== "") m_ntp.m_new_table_password = m_dbo.m_table_password;
    if (!(await this.#win.stay(m_ntp.DoModal()))) return "";
    const password = m_ntp.m_new_table_password;
    if (CheckUsernameAndPassword(password)) return password;
    await ShowOK(this.#win, unacceptablePassword());
    return "";
  }
}
