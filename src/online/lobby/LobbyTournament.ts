import { SHOW_TOURNAMENT_NAME_MIN_WIDTH } from "../../framework/AppConstants.ts";
import type { LobbyWindow } from "../LobbyWindow.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { _ttof, FloatToString } from "../../framework/numbers.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import type { Tournament } from "../rows.ts";
import { isMoneyGame } from "./lobbyGames.ts";
import { isGuest, isVip, refuse } from "./ownLevel.ts";
import { tournamentPage, tournamentResultsPage } from "../../framework/sitePages.ts";

const FOR_VIPS = "This tournament is for VIP users only.";
const FOR_REGISTERED = "To participate in tournaments you must be registered.";

/** Whether to play for a tournament: the switch of each mode that a room can have. */
const switches = new Map([
  ["REQUIRED", { isOn: true, isShown: true, isEnabled: false }],
  ["OPTION", { isOn: true, isShown: true, isEnabled: true }],
  ["NONE", { isOn: false, isShown: false, isEnabled: false }],
  ["FINISHED", { isOn: false, isShown: true, isEnabled: true }],
]);

/** The tournament of the selected game, and the user's part in it. */
export class LobbyTournament {
  readonly #win: LobbyWindow;
  readonly #lobby: DlgOnline;
  #tournament: Tournament | undefined;
  show_tournament_checkbox = false;
  enable_tournament_checkbox = false;
  /** The picture of the room leads to this tournament, not to all. */
  #isLinked = false;

  constructor(win: LobbyWindow, lobby: DlgOnline) {
    this.#win = win;
    this.#lobby = lobby;
  }

  SetTournamentParameters(tournament: Tournament): void {
    this.#tournament = tournament.name === "" || tournament.name === "-" ? undefined : tournament;
    if (this.#tournament) {
      this.#isLinked = this.#lobby.m_tournament;
      this.TournamentCheckboxLogic(this.#lobby.GetTournamentForSelectedRoom());
    }
    this.#lobby.Invalidate();
  }

  get tournament_name(): string {
    return this.#tournament?.name ?? "";
  }

  /** Open to every registered user, not to VIP users only. */
  get tournament_free(): boolean {
    return this.#tournament?.free !== "0";
  }

  get restart_price(): number {
    return _ttof(this.#tournament?.price ?? "0");
  }

  /** Beside the switch. */
  get text(): string {
    const text = Translation.t("Participate in tournament");
    const isWide = CGlobalSettings.WindowWidth > SHOW_TOURNAMENT_NAME_MIN_WIDTH;
    return this.#tournament && isWide ? `${text}: ${this.#tournament.name}` : text;
  }

  /** The user's place, such as "#5/12". */
  get rank(): string {
    return this.#tournament ? `#${this.#tournament.place}/${this.#tournament.participants}` : "";
  }

  get rankInWords(): string {
    if (!this.#tournament) return "";
    const { place: r, participants: p } = this.#tournament;
    return r === "-"
      ? Translation.t("(p) users have participated in this tournament so far.", { p })
      : Translation.t("Your ranking in the tournament is (r) place by (p) participants.", { r, p });
  }

  get page(): string {
    return this.#isLinked && this.#tournament
      ? tournamentPage(this.#tournament.name, this.#lobby.sel_online)
      : Translation.t("tournaments_online");
  }

  /** Another game has another tournament, or none. */
  forget(): void {
    this.#tournament = undefined;
    this.linkToAll();
  }

  linkToAll(): void {
    this.#isLinked = false;
  }

  /** Sets the switch as the room's mode and the user's level want it. */
  TournamentCheckboxLogic(mode: string): void {
    const { account, sel_online } = this.#lobby;
    const chosen = switches.get(mode);
    if (chosen) this.#set(chosen);
    if (mode === "NONE" && isMoneyGame(sel_online)) account.useMoney(false);
    const isRefused = this.tournament_free ? mode !== "NONE" && isGuest(this.#win) : !isVip(this.#win);
    // He may tap the switch, and learns why.
    if (isRefused) this.#set({ isOn: false, isShown: true, isEnabled: true });
    this.#lobby.Invalidate();
  }

  #set({ isOn, isShown, isEnabled }: { isOn: boolean; isShown: boolean; isEnabled: boolean }): void {
    this.#lobby.m_tournament = isOn;
    this.show_tournament_checkbox = isShown;
    this.enable_tournament_checkbox = isEnabled;
  }

  /** The switch was tapped. */
  async OnStaticTournament(): Promise<void> {
    if (!this.enable_tournament_checkbox) return;
    this.#lobby.m_tournament = !this.#lobby.m_tournament;
    await this.#CheckTournamentLogic();
    this.#lobby.Invalidate();
  }

  async #CheckTournamentLogic(): Promise<void> {
    const lobby = this.#lobby;
    const isFinished = lobby.GetTournamentForSelectedRoom() === "FINISHED";
    const refusal = this.#refusal();
    if (isFinished) void this.RestartTournament();
    else if (refusal) await refuse(this.#win, refusal);
    if (isFinished || refusal) {
      lobby.m_tournament = false;
      return;
    }
    if (!isMoneyGame(lobby.sel_online)) return;
    this.#isLinked = lobby.m_tournament;
    lobby.account.useMoney(lobby.m_tournament);
  }

  #refusal(): string | undefined {
    if (!this.tournament_free && !isVip(this.#win)) return FOR_VIPS;
    return isGuest(this.#win) ? FOR_REGISTERED : undefined;
  }

  ShowUserTournamentResultsPic(): boolean {
    return this.tournament_name !== "" && this.#lobby.GetTournamentForSelectedRoom() !== "NONE";
  }

  showRestartTournamentImage(): boolean {
    return this.ShowUserTournamentResultsPic() && (this.tournament_free || isVip(this.#win));
  }

  openTournamentResults(): void {
    const page = tournamentResultsPage(
      this.#win.m_con.getUsername(),
      this.tournament_name,
      this.#lobby.sel_online,
    );
    this.#lobby.openPage(page, "Results of your participation in the tournament.");
  }

  /** Takes part from the beginning again, for chips. */
  async RestartTournament(): Promise<void> {
    const { account, sel_online } = this.#lobby;
    if (isGuest(this.#win)) {
      await refuse(this.#win, FOR_REGISTERED);
      return;
    }
    const isFinished = this.#lobby.GetTournamentForSelectedRoom() === "FINISHED";
    await account.pay(
      this.restart_price,
      isFinished
        ? "Your participation in this tournament is over."
        : "All recorded results in the current tournament will be deleted.",
      "Do you want to start your participation in the tournament from the beginning?",
      `*|O|${sel_online}|${FloatToString(this.restart_price)}`,
    );
  }
}
