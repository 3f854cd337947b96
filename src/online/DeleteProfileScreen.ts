import { CDialog } from "../app/CDialog.ts";
import type { CCardGamesView } from "../app/CCardGamesView.ts";

/** Deletes the own account. */
export class DeleteProfileScreen extends CDialog {
  constructor(win: CCardGamesView) {
    super(win, "DeleteProfileScreenVisible");
  }

  DoModal(): Promise<boolean> {
    return this.modal();
  }
}
