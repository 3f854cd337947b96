import { ShowDiceOption } from "./build.ts";
import { CheckUsernameAndPassword } from "../framework/checks.ts";
import { WriteProfileInt, WriteProfileString } from "../framework/profile.ts";
import { GAME } from "../platform/manifest";
import { ShowOK } from "../framework/boxes.ts";
import { CDialog } from "../framework/CDialog.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { isIn } from "../online/UserLists.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

/** The options that are on or off, by their names in the settings and in the profile. */
type Switch = "automatic_td" | "automatic_release" | "show_rating" | "show_pictures";

/** Each switch acts, and is stored, at the moment it is flipped. */
export class SettingsScreen extends CDialog<CCardGamesView> {
  m_password = "";
  m_password2 = "";

  async DoModal(): Promise<void> {
    this.m_password = this.m_password2 = "";
    await this.modal();
  }

  OnOk(): void {
    this.close(true);
  }

  get switches(): readonly { readonly option: Switch; readonly label: string }[] {
    return [
      ...(ShowDiceOption() ? [{ option: "automatic_td", label: "Automatic dice throw" } as const] : []),
      { option: "automatic_release", label: "Automatic release" },
      { option: "show_rating", label: "Show Rating" },
      { option: "show_pictures", label: "Show Pictures" },
    ];
  }

  flip(option: Switch): void {
    CGlobalSettings[option] = !CGlobalSettings[option];
    this.m_pwin.redrawAll();
    void WriteProfileInt(option, CGlobalSettings[option] ? 1 : 0);
  }

  get offersCheckerColor(): boolean {
    return GAME === "All" || GAME === "Tabla";
  }

  /** On a board the checkers become white and black, which those of other designs are not. */
  async changePoolsColor(): Promise<void> {
    const color = CGlobalSettings.player_pools_color === "Black" ? "White" : "Black";
    CGlobalSettings.player_pools_color = color;
    this.m_pwin.redrawAll();
    void WriteProfileString("player_pools_color", color);
    if (this.m_pwin.game !== "Tabla") return;
    await WriteProfileInt("poolsnew", 1);
    await this.m_pwin.ReloadImages();
  }

  /** The password belongs to the account of the online table. */
  get offersPassword(): boolean {
    return this.m_pwin.IsGameOnline();
  }

  changePassword(text: string): void {
    this.m_password = text;
  }

  /** Typed again. */
  changePassword2(text: string): void {
    this.m_password2 = text;
  }

  /** "Save": asks the server for a new password; it gives no answer. */
  async updatePassword(): Promise<void> {
    const fault = this.#fault();
    if (fault) {
      await ShowOK(this.m_pwin, fault);
      return;
    }
    const { m_con, wire } = this.m_pwin;
    // The reader of the other side skips an empty field.
    wire.SendGame(`S|${m_con.m_password || "-"}|${this.m_password}|${this.m_password}`);
    // The next change needs the new one. Guests, and whom a provider knows, have none.
    if (isIn([m_con.m_user], m_con.getUsername())) m_con.m_password = this.m_password;
  }

  #fault(): string | undefined {
    if (this.m_password.length < 3) return "The password must be greater than 2 chars";
    if (!CheckUsernameAndPassword(this.m_password)) return "Unacceptable characters in the password";
    if (this.m_password !== this.m_password2)
      return "The second password that you provided is different from the first one";
    return undefined;
  }
}
