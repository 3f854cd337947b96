import { ShowOK } from "../framework/boxes.ts";
import { CheckUsernameAndPassword } from "../framework/checks.ts";
import { GetProfileString, WriteProfileString } from "../framework/profile.ts";
import { siteBase } from "../platform/manifest";
import { getSecret, setSecret } from "../platform/secrets";
import { EntryDialog } from "./entry/EntryDialog.ts";
import { type AuthData, fieldOf, signInMessage } from "./signIn/authData.ts";

/** The first screen, and the one place that knows the own user name and password. */
export class DlgConnect extends EntryDialog {
  override readonly needsAnswer = true;
  m_user = "";
  m_password = "";
  /** The name that the server gave a guest. */
  m_hiddenUsername = "";
  m_guest = false;
  /** "Remember me" */
  m_save = false;
  /** The socket is open and logged out: the next login goes out on it. */
  action: "" | "noinit" = "";

  async DoModal(): Promise<void> {
    void this.loadFinished();
    await this.modal();
  }

  /** Fills in what the user asked to remember. */
  async loadFinished(): Promise<void> {
    this.m_user = this.m_password = "";
    // By the time that the rest is read he may have chosen to come as a guest.
    this.m_guest = false;
    if ((await GetProfileString("save", "1")) === "1") this.m_save = true;
    if (this.m_save) {
      this.m_user = await GetProfileString("username", "");
      this.m_password = (await getSecret("password")) ?? "";
    }
    this.Invalidate();
  }

  /** The own user name of this connection. */
  getUsername(): string {
    return this.m_hiddenUsername || this.m_user;
  }

  changeUser(name: string): void {
    this.m_user = name;
    this.Invalidate();
  }

  changePassword(password: string): void {
    this.m_password = password;
    this.Invalidate();
  }

  toggleSave(): void {
    this.m_save = !this.m_save;
    this.Invalidate();
  }

  /** "LOG IN" */
  async login(): Promise<void> {
    // A key reaches the screen below the spinner.
    if (this.loading) return;
    this.m_hiddenUsername = "";
    const fault = this.#fault();
    if (fault) {
      await ShowOK(this.m_pwin, fault);
      return;
    }
    this.setLoading(true);
    if (this.m_save) {
      await WriteProfileString("username", this.m_user);
      await setSecret("password", this.m_password);
    }
    await WriteProfileString("save", this.m_save ? "1" : "0");
    await this.#connect(false);
  }

  #fault(): string | undefined {
    if (this.m_user === "") return "Please enter a Username";
    if (this.m_password === "") return "Please enter a Password";
    if (!CheckUsernameAndPassword(this.m_user)) return "Unacceptable characters in the username";
    if (!CheckUsernameAndPassword(this.m_password)) return "Unacceptable characters in the password";
    return undefined;
  }

  /** "Login as guest" */
  async loginAsGuest(): Promise<void> {
    this.m_hiddenUsername = "";
    void this.m_pwin.advertising.showAd();
    await this.#connect(true);
  }

  /** Every login opens a connection of its own. */
  async #connect(guest: boolean): Promise<void> {
    this.#begin(guest);
    await this.m_pwin.connection.ConnectToServer();
    this.Invalidate();
  }

  #begin(guest: boolean): void {
    this.m_guest = guest;
    this.m_pwin.connection.login = false;
    this.action = "";
    this.setLoading(true);
  }

  /** A provider has said who the user is. */
  async loginWithAuthData(data: AuthData): Promise<void> {
    const { connection, wire } = this.m_pwin;
    this.#begin(false);
    const isConnected = await connection.ConnectToServerOnly();
    this.setLoading(false);
    if (!isConnected || !wire.SendGame(await signInMessage(this.m_pwin, data))) {
      await ShowOK(this.m_pwin, "No connection with server");
      return;
    }
    connection.connected = true;
    void connection.expectAnswer();
    await this.#countSignIn(data);
    await setSecret("last_password", data.uid);
  }

  /** Each person counts once on each device. */
  async #countSignIn({ uid, email }: AuthData): Promise<void> {
    const mark = `GetAuthData_${uid}`;
    if ((await getSecret(mark)) !== null) return;
    await setSecret(mark, uid);
    void this.m_pwin.advertising.TrackEvent("GetAuthData", fieldOf(email) === "-" ? 0.3 : 0.5);
  }

  /** "Register" */
  OnRegistration(): void {
    this.close();
    void this.m_pwin.oreg.DoModal();
  }

  /** "Forgot password?" */
  OnFPassword(): void {
    this.m_pwin.webPages.openPage(`${siteBase}/server/public/forgot_password.php`);
  }
}
