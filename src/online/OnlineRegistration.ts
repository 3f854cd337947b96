import { GetAffiliate } from "../framework/affiliate.ts";
import { ShowOK } from "../framework/boxes.ts";
import { CheckUsernameAndPassword } from "../framework/checks.ts";
import { GetOSVersion } from "../framework/device.ts";
import { siteBase } from "../platform/manifest";
import { EntryDialog } from "./entry/EntryDialog.ts";

/** Single dots and hyphens between words; at the end one or more parts of two or three characters. */
const EMAIL = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*(?:\.\w{2,3})+$/;

/** Creates an account on the game server. */
export class OnlineRegistration extends EntryDialog {
  m_email = "";
  /** The login screen takes these two over once the server has agreed. */
  m_username = "";
  m_password = "";
  /** To the privacy policy. */
  agree = true;

  async DoModal(): Promise<void> {
    this.m_email = this.m_username = this.m_password = "";
    // Another connection may have taken the place of the one on which the last answer was awaited.
    this.loading = false;
    await this.modal();
  }

  change(typed: Partial<Pick<OnlineRegistration, "m_email" | "m_username" | "m_password">>): void {
    Object.assign(this, typed);
    this.Invalidate();
  }

  toggleAgree(): void {
    this.agree = !this.agree;
    this.Invalidate();
  }

  CheckEmail(text: string): boolean {
    return EMAIL.test(text);
  }

  /** Says what is wrong first; '' when nothing is. */
  CheckForm(): string {
    this.m_email = this.m_email.trim();
    const { m_email, m_username, m_password, agree } = this;
    if (m_email === "") return "Please enter a Email";
    if (!this.CheckEmail(m_email)) return "Please enter a valid Email";
    if (m_username === "") return "Please enter a Username";
    if (m_password === "") return "Please enter a Password";
    if (!CheckUsernameAndPassword(m_username)) return "Unacceptable characters in the username";
    if (!agree) return "Please agree to the privacy policy";
    if (!CheckUsernameAndPassword(m_password)) return "Unacceptable characters in the password";
    if (m_password.length < 3) return "The password must be greater than 2 chars";
    if (m_username.length < 3) return "The username must be greater than 2 chars";
    return "";
  }

  /** "Register" */
  async OnOK(): Promise<void> {
    // A key reaches the screen below the spinner, and the second time the name would be taken.
    if (this.loading) return;
    const fault = this.CheckForm();
    if (fault) {
      await ShowOK(this.m_pwin, fault);
      return;
    }
    this.setLoading(true);
    await this.m_pwin.connection.Registration(await this.#request());
    this.setLoading(false);
  }

  /** Nobody is asked for his first and last name. The last field is closed, too. */
  async #request(): Promise<string> {
    const { m_email, m_username, m_password } = this;
    const [version, language, gameNumber] = (await this.m_pwin.connection.clientFields()).split("|");
    const person = ["-", "-", m_email, m_username, m_password];
    const device = [gameNumber, version, language, "Auto", await GetAffiliate(), GetOSVersion()];
    return ["I", ...person, ...device, "-", ""].join("|");
  }

  /** "Login as guest" */
  loginAsGuest(): Promise<void> {
    return this.m_pwin.m_con.loginAsGuest();
  }

  OnPrivacyPolicy(): void {
    const folder = this.language === "Bulgarian" ? "html" : "htmlen";
    this.m_pwin.webPages.openPage(`${siteBase}/${folder}/privacy_policy.php`);
  }

  /** Back to the login screen. */
  override OnBack(): void {
    this.m_pwin.start.OnNewGame();
  }
}
