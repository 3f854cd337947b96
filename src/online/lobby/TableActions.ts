import type { LobbyWindow } from "../LobbyWindow.ts";
import { CheckUsernameAndPassword } from "../../framework/checks.ts";
import { MissingGame } from "../../games/missingGame.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { BLATO, findCodes, isMoneyGame } from "./lobbyGames.ts";
import { hasLevel, refuse } from "./ownLevel.ts";
import { accessRefusals, passwordRefusals, unacceptablePassword, watchRefusals } from "../refusals.ts";
import { isFull } from "./tables.ts";

/** A table for money needs at least this many chips. */
const LEAST_MONEY = 2;

/** Creates, joins or watches a table. The main window does it; here is checked whether the user may. */
export class TableActions {
  readonly #win: LobbyWindow;
  readonly #lobby: DlgOnline;

  constructor(win: LobbyWindow, lobby: DlgOnline) {
    this.#win = win;
    this.#lobby = lobby;
  }

  /** "Create" */
  async OnGameCreate(): Promise<void> {
    const lobby = this.#lobby;
    lobby.sel_type ||= "General Room";
    if (!(await this.#mayPlay())) return;
    if (isMoneyGame(lobby.sel_online)) {
      if (!(lobby.account.money >= LEAST_MONEY)) return;
      lobby.Players = Number(lobby.m_game_type.split("/")[1]);
    }
    if (lobby.sel_online === BLATO) this.#setMatch(lobby.m_game_type);
    await this.#leaveLobby("create");
  }

  /** "Join" */
  async OnConnectToGame(): Promise<void> {
    const lobby = this.#lobby;
    if (!(await this.#mayPlay()) || !(await this.#isSelected())) return;
    lobby.m_eye = lobby.Select[4] === "1" ? 1 : 0;
    await this.#enter("join");
  }

  /** "Watch" */
  async OnGameWatch(): Promise<void> {
    if (!(await this.#mayPlay()) || !(await this.#isSelected())) return;
    if (await this.#enter("watch")) void this.#win.advertising.showAd();
  }

  /** The room is open to the user, and a typed password can be sent. */
  async #mayPlay(): Promise<boolean> {
    const lobby = this.#lobby;
    if (!(await hasLevel(this.#win, lobby.GetAccessForSelectedRoom(), accessRefusals))) return false;
    return this.#isPasswordSound();
  }

  async #isPasswordSound(): Promise<boolean> {
    if (CheckUsernameAndPassword(this.#lobby.m_table_password)) return true;
    await refuse(this.#win, unacceptablePassword());
    this.#clearPassword();
    return false;
  }

  #clearPassword(): void {
    this.#lobby.m_table_password = "";
    this.#lobby.Invalidate();
  }

  async #isSelected(): Promise<boolean> {
    if (this.#lobby.Select[0] !== "") return true;
    await refuse(this.#win, "Please select a game");
    return false;
  }

  #enter(how: "join" | "watch"): Promise<boolean> {
    const lobby = this.#lobby;
    const [, , , , , password, , type] = lobby.Select;
    if (password === "0") lobby.m_table_password = "";
    if (lobby.sel_online === BLATO) this.#setMatch(type);
    return this.#leaveLobby(how);
  }

  #setMatch(type: string): void {
    this.#lobby.GameType = type === "9" || type === "21" ? Number(type) : 15;
  }

  async #leaveLobby(how: "create" | "join" | "watch"): Promise<boolean> {
    const lobby = this.#lobby;
    const codes = findCodes(lobby.sel_online);
    if (!codes) {
      await MissingGame(this.#win);
      return false;
    }
    // A second tap may come while the first one still waits, and one when the session has just ended.
    if (!lobby.shown || !this.#win.connection.connected) return false;
    lobby.Game = codes[how];
    void this.#win.tables.CloseDlgOnline();
    return true;
  }

  CheckJoinButton(): boolean {
    return this.#canEnter() && !isFull(this.#lobby.Select[1]);
  }

  /** A full table can be watched. */
  CheckWatchButton(): boolean {
    return this.#canEnter() && this.#lobby.Select[4] === "1";
  }

  /** A table is selected, and its password, if it has one, was typed. */
  #canEnter(): boolean {
    const { m_table_password, Select } = this.#lobby;
    return Select[0] !== "" && (Select[5] !== "1" || m_table_password !== "");
  }

  async OnChangeTablePassword(text: string): Promise<void> {
    const lobby = this.#lobby;
    lobby.m_table_password = text;
    lobby.Invalidate();
    if (!(await this.#isPasswordSound())) return;
    if (!(await hasLevel(this.#win, lobby.GetEnablePasswordForSelectedRoom(), passwordRefusals)))
      this.#clearPassword();
  }

  /** Keeps watchers out of the table that the user creates. */
  OnCloseEye(): Promise<void> {
    return this.#setEye(0);
  }

  OnOpenEye(): Promise<void> {
    return this.#setEye(1);
  }

  async #setEye(eye: 0 | 1): Promise<void> {
    const lobby = this.#lobby;
    lobby.m_eye = eye;
    lobby.Invalidate();
    if (await hasLevel(this.#win, lobby.GetEnableWatchForSelectedRoom(), watchRefusals)) return;
    lobby.m_eye = 1;
    lobby.Invalidate();
  }
}
