import { ShowOK } from "../framework/boxes.ts";
import { CDialog } from "../framework/CDialog.ts";
import { isIn, LONGEST_LIST, readList } from "./UserLists.ts";
import { WriteProfileString } from "../framework/profile.ts";
import { Translation } from "../translations/Translation.ts";

/** The own friends list or ignore list. */
export class PlayersFilter extends CDialog {
  list_type: "friends" | "ignore_list" = "friends";
  /** Where the profile keeps the list. */
  reg_key = "";
  tableData: readonly string[] = [];
  m_newusername = "";
  /** Empty for none. */
  sel_username = "";
  /** In lower case: whom the server was asked for since the dialog opened. */
  readonly #asked = new Set<string>();

  async DoModal(): Promise<void> {
    this.tableData = [];
    this.m_newusername = this.sel_username = "";
    this.#asked.clear();
    const closed = this.modal();
    await this.loadRows();
    await closed;
  }

  /** Reads the stored list, which may change while the dialog is open. */
  async loadRows(): Promise<void> {
    this.tableData = await readList(this.reg_key);
    if (!this.tableData.includes(this.sel_username)) this.sel_username = "";
    this.Invalidate();
  }

  #tellServer(change: "+" | "-", user: string): void {
    this.m_pwin.wire.SendGame(`*|${this.list_type === "friends" ? "N" : "M"}|${change}|${user}`);
  }

  existInList(user: string): boolean {
    return isIn(this.tableData, user);
  }

  ChangeUsernameInput(text: string): void {
    this.m_newusername = text;
    this.Invalidate();
  }

  OnSelchangeList1(user: string): void {
    this.sel_username = user;
    this.Invalidate();
  }

  /** "Add": the server says whether there is such a user. */
  async OnAdd(): Promise<void> {
    const user = this.m_newusername;
    if (this.tableData.length >= LONGEST_LIST) {
      this.ChangeUsernameInput("");
      await ShowOK(this.m_pwin, "You can add up to 300 users.");
    } else if (/[|;]/.test(user)) {
      // These end a name in a message and in the stored list.
      await ShowOK(this.m_pwin, `${Translation.t("This username not exist")}!`);
    } else if (this.existInList(user)) {
      await ShowOK(this.m_pwin, "This user has already been added.");
    } else if (user !== "") {
      this.#asked.add(user.toLowerCase());
      this.#tellServer("+", user);
      this.ChangeUsernameInput("");
    }
  }

  /** The server knows the user. Whoever was asked for elsewhere does not belong here. */
  async InsertUsername(user: string): Promise<void> {
    if (!this.#asked.delete(user.toLowerCase())) return;
    this.tableData = [...this.tableData, user];
    await this.OnSave();
  }

  /** "Delete" */
  async OnDelete(): Promise<void> {
    if (this.sel_username === "") return;
    this.#tellServer("-", this.sel_username);
    this.DeleteUsername(this.sel_username);
    this.m_newusername = this.sel_username = "";
    await this.OnSave();
  }

  DeleteUsername(user: string): void {
    const first = this.tableData.findIndex((name) => isIn([name], user));
    this.tableData = this.tableData.filter((_, i) => i !== first);
  }

  async OnSave(): Promise<void> {
    this.Invalidate();
    await WriteProfileString(this.reg_key, this.tableData.map((name) => `${name};`).join(""));
  }

  /** "Close" */
  OnOK(): void {
    this.close();
  }
}
