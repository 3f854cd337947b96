import { CDialog } from "../app/CDialog.ts";
import type { CCardGamesView } from "../app/CCardGamesView.ts";

/** The own friends list or ignore list. */
export class PlayersFilter extends CDialog {
  list_type: "friends" | "ignore_list" = "friends";
  /** Where the profile keeps the list. */
  reg_key = "";

  constructor(win: CCardGamesView) {
    super(win, "PlayersFilterVisible");
  }

  async DoModal(): Promise<void> {
    await this.modal();
  }

  async InsertUsername(_user: string): Promise<void> {}
}
