import { ShowOK } from "../framework/boxes.ts";
import { CDialog } from "../framework/CDialog.ts";
import type { LobbyWindow } from "./LobbyWindow.ts";

/** As a new password it asks the server to delete the account. */
const DELETION = "removed_acct?";

/** Deletes the own account, once its password is typed again. */
export class DeleteProfileScreen extends CDialog<LobbyWindow> {
  m_deleteProfile = "";

  DoModal(): Promise<boolean> {
    this.m_deleteProfile = "";
    return this.modal();
  }

  changePassword(text: string): void {
    this.m_deleteProfile = text;
  }

  async validatePassword(): Promise<boolean> {
    if (this.m_deleteProfile === "") await ShowOK(this.m_pwin, "Please enter a Password");
    else if (this.m_deleteProfile !== this.m_pwin.m_con.m_password)
      await ShowOK(this.m_pwin, "Invalid Password!");
    else return true;
    return false;
  }

  /** "Confirm": the server gives no answer, and the user is logged out. */
  async deleteProfile(): Promise<void> {
    if (!(await this.validatePassword())) return;
    const { connection, m_con, m_pClientSocket, wire } = this.m_pwin;
    // What is sent on a closed socket is lost without a word.
    if (!m_pClientSocket.connected || !wire.SendGame(`S|${m_con.m_password}|${DELETION}|${DELETION}`))
      await ShowOK(this.m_pwin, "No connection with server");
    else connection.CancelDlgOnline();
  }

  /** "Close" */
  OnOk(): void {
    this.close();
  }
}
