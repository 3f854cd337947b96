import { CDialog } from "../framework/CDialog.ts";

/** Asks the host for a new password of his table. */
export class CNewTablePassword extends CDialog {
  override readonly endsWithTable = true;
  /** What was typed last stays for the next time. */
  m_new_table_password = "";
  /** The typed text is hidden. */
  passwordVisibility = true;

  /** True when it was confirmed. */
  DoModal(): Promise<boolean> {
    return this.modal();
  }

  ChangeTablePassword(password: string): void {
    this.m_new_table_password = password;
    this.Invalidate();
  }

  setPasswordVisibility(hidden: boolean): void {
    this.passwordVisibility = hidden;
    this.Invalidate();
  }

  OnOK(): void {
    this.close(true);
  }

  OnCancel(): void {
    this.close();
  }
}
