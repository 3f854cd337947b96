import { CDialog } from "../app/CDialog.ts";
import type { CCardGamesView } from "../app/CCardGamesView.ts";

/** The registration of a new user. */
export class OnlineRegistration extends CDialog {
  /** Of the last request. */
  m_username = "";
  m_password = "";

  constructor(win: CCardGamesView) {
    super(win, "OnlineRegistrationVisible");
  }

  async DoModal(): Promise<void> {
    await this.modal();
  }
}
