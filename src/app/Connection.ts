import { GetGameNumber } from "../games/installation.ts";
import { offerLogin, setSecret } from "../platform/secrets";
import { Translation } from "../translations/Translation.ts";
import { ONLINE_VERSION } from "../framework/AppConstants.ts";
import { AskYesNo, ShowOK } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

/** So many steps of so many milliseconds the server has to open a connection, and to answer a login. */
const STEPS = 30;
const STEP = 500;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The road into a session with the game server, and out of it. */
export class Connection {
  readonly #win: CCardGamesView;
  /** A login was sent, and nothing has ended the session since; that the socket is open is another thing. */
  connected = false;
  /** The server has accepted the login. */
  login = false;
  /** The server has said something to the last login or registration. */
  answered = false;
  #attempts = 0;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** Opens a connection in place of the one before. */
  initConnection(): void {
    this.#attempts++;
    this.connected = false;
    this.#win.m_pClientSocket.Close();
    this.#win.m_pClientSocket.Create();
  }

  /** Waits 15 seconds at most; for ever when another connection takes the place of this one meanwhile. */
  async #until(isReached: () => boolean): Promise<boolean> {
    const attempt = this.#attempts;
    for (let step = 0; step < STEPS && !isReached(); step++) {
      await pause(STEP);
      if (attempt !== this.#attempts) return new Promise(() => {});
    }
    return isReached();
  }

  /** Opens a connection for a login and sends it. */
  async ConnectToServer(): Promise<void> {
    const { m_con } = this.#win;
    if (m_con.action !== "noinit" && !(await this.ConnectToServerOnly())) await this.noConnection();
    else void (m_con.m_guest ? this.LoginAsGuest() : this.Login());
  }

  /** True once the new connection is open, false when the server cannot be reached. */
  ConnectToServerOnly(): Promise<boolean> {
    this.initConnection();
    return this.#until(() => this.#win.m_pClientSocket.connected);
  }

  /** Waits for the answer to what was just sent; false when none comes. */
  async #isAnswered(): Promise<boolean> {
    this.answered = false;
    await this.#until(() => this.answered || !this.#win.m_pClientSocket.connected);
    return this.answered;
  }

  /** Sends a registration, which needs no login. */
  async Registration(text: string): Promise<void> {
    const isSent = (await this.ConnectToServerOnly()) && this.#win.wire.SendGame(text);
    if (!isSent || !(await this.#isAnswered())) await ShowOK(this.#win, "No connection with server");
  }

  /** How every login ends: version, language and device. The client does not tell its address. */
  async clientFields(): Promise<string> {
    const { language } = this.#win.m_main;
    const named = language === "" || language.includes("|") ? "English" : language;
    return `${ONLINE_VERSION}|${named}|${await GetGameNumber()}|0|-`;
  }

  /** Logs in by name. The login screen takes no taps until the server has answered. */
  async Login(): Promise<void> {
    const { m_con } = this.#win;
    const { m_password, m_user } = m_con;
    void setSecret("last_password", m_password);
    await this.#send(`A|${m_con.getUsername()}|${m_password}|${await this.clientFields()}`);
    if (this.login && m_con.m_save) void offerLogin(m_user, m_password);
  }

  async LoginAsGuest(): Promise<void> {
    const login = `N|${await this.clientFields()}`;
    this.#win.m_con.setLoading(false);
    await this.#send(login);
  }

  async #send(login: string): Promise<void> {
    this.connected = this.#win.wire.SendGame(login);
    if (!this.connected || !(await this.#isAnswered())) await this.noConnection();
  }

  /** A login has gone out: without an answer the session ends. */
  async expectAnswer(): Promise<void> {
    if (!(await this.#isAnswered())) await this.endSession();
  }

  /** The user plays on this device instead. */
  giveUp(): void {
    if (!this.login) this.#disconnect();
  }

  /** The server does not take this login; the socket stays open for another one. False after an accepted login. */
  refuseLogin(): boolean {
    if (this.login) return false;
    this.answered = true;
    this.connected = false;
    this.#win.m_con.action = "noinit";
    this.#win.m_con.setLoading(false);
    return true;
  }

  /** Asks whether to try again. */
  async noConnection(): Promise<void> {
    const { m_con, start } = this.#win;
    this.#disconnect();
    const question = `${Translation.t("No connection with server")}! ${Translation.t("Please try again")}`;
    const title = `${Translation.t("Connect to Server")}...`;
    if (await AskYesNo(this.#win, question, { title })) {
      m_con.action = "";
      m_con.setLoading(true);
      void this.ConnectToServer();
    } else {
      start.OnNewGame();
    }
  }

  /** Once a second: whether the session has lost its server. The login screen asks in its own way. */
  async checkConnection(): Promise<void> {
    const { isConnected, m_con, m_pClientSocket } = this.#win;
    if (!this.connected || m_con.shown || (m_pClientSocket.connected && isConnected)) return;
    await this.endSession();
  }

  /** The session is over, and the user starts anew. A game on this device needs no server and goes on. */
  async endSession(): Promise<void> {
    const win = this.#win;
    this.#disconnect();
    if (win.current?.SP) return;
    win.game = "";
    await ShowOK(win, "No connection with server");
    win.start.OnNewGame();
  }

  #disconnect(): void {
    this.#attempts++;
    this.connected = false;
    this.#win.m_pClientSocket.Close();
    this.#win.m_con.setLoading(false);
  }

  /** Leaves online play for the first screen. */
  CancelDlgOnline(): void {
    const win = this.#win;
    win.wire.SendGame("D");
    this.#disconnect();
    win.game = "";
    win.start.OnNewGame();
  }

  /** The user has not played for too long: the server seats the computer, and he finds the lobby. */
  AutoSitOut(): void {
    this.#win.wire.SendGame("*|H");
    this.#win.tables.GoToLobby();
  }

  /** Online play begins at the login screen. */
  OnlineGame(): void {
    this.#win.dialogs.hide(this.#win.m_izbor);
    void this.#win.m_con.DoModal();
  }
}
