import { AskYesNo } from "../../framework/boxes.ts";
import type { LobbyWindow } from "../LobbyWindow.ts";
import { Drawable } from "../../framework/Drawable.ts";
import { _ttof, _ttoi } from "../../framework/numbers.ts";
import { WriteProfileInt } from "../../framework/profile.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { isMoneyGame } from "./lobbyGames.ts";
import { profilePage } from "../../framework/sitePages.ts";

const DAY = 1440;
/** Who has more VIP time than this can't buy more. */
const MOST_DAYS = 365;

/** "Time Left: 1 day and 1 h." */
export function vipTimeText(minutes: number): string {
  const days = Math.floor(minutes / DAY);
  const hours = `${Math.floor((minutes % DAY) / 60)} ${Translation.t("h.")}`;
  const and = ` ${Translation.t("and")} `;
  const rest = days > 0 ? hours : `${minutes % 60} ${Translation.t("min.")}`;
  const first = days > 0 ? `${days} ${Translation.t(days === 1 ? "day" : "days")}` : hours;
  return `${Translation.t("Time Left")}: ${first}${days < 100 ? and + rest : ""}`;
}

/** The user's rating, chips and VIP time, and what he can do with them. */
export class OwnAccount extends Drawable {
  readonly #win: LobbyWindow;
  readonly #lobby: DlgOnline;
  /** As they are shown; empty until the server has sent them. */
  rating = "";
  chips = "";
  /** Chips from which prices are paid, those of the tournament, and the limit for a table's stakes. */
  db_money = Number.NaN;
  tournament_money = Number.NaN;
  money = Number.NaN;
  /** Minutes of VIP time; unknown after each opening of the lobby. */
  time_left: number | undefined;

  constructor(win: LobbyWindow, lobby: DlgOnline) {
    super();
    this.#win = win;
    this.#lobby = lobby;
  }

  SetRating(rating: string): void {
    this.rating = rating;
    this.#lobby.p1_rating = _ttoi(rating) || 0;
    this.Invalidate();
  }

  SetMoney(chips: string, account: string): void {
    this.chips = chips;
    this.money = this.tournament_money = _ttof(chips);
    this.db_money = _ttof(account);
    if (isMoneyGame(this.#lobby.sel_online)) this.rating = account;
    this.Invalidate();
  }

  /** At tables for money the user plays with the chips of the tournament, or with his own. */
  useMoney(ofTournament: boolean): void {
    this.money = ofTournament ? this.tournament_money : this.db_money;
    this.chips = String(this.money);
    this.rating = String(this.db_money);
    this.Invalidate();
  }

  SetTime(text: string): void {
    const minutes = Math.max(_ttoi(text) || 0, 0);
    this.time_left = minutes;
    void WriteProfileInt("time_left", minutes && Date.now() + 60_000 * minutes);
    this.Invalidate();
  }

  /** More VIP time can be bought. */
  ShowAddPic(): boolean {
    return this.time_left !== undefined && this.time_left < MOST_DAYS * DAY;
  }

  /** Sends the command if the user agrees to its price and has the chips; an unknown price can't be paid. */
  async pay(price: number | undefined, title: string, question: string, command: string): Promise<void> {
    const { m_sndSound, m_yesnochips, wire } = this.#win;
    if (!(await m_yesnochips.DoModal(Translation.t(title), Translation.t(question), price))) return;
    if (price === undefined || !(this.db_money >= price)) return;
    wire.SendGame(command);
    m_sndSound.PlayFile("win_money");
  }

  DeleteUserResultsForGame(): Promise<void> {
    return this.pay(
      this.#win.m_main.delete_statistic_price,
      "Delete results.",
      "Are you sure you want to delete all results from this game?",
      `*|Q|${this.#lobby.sel_online}`,
    );
  }

  Add30DaysVip(): Promise<void> {
    return this.pay(
      this.#win.m_main.vip_price,
      "Become a VIP.",
      "Add 30 days VIP to your account.",
      `*|R|${this.#win.m_con.getUsername()}`,
    );
  }

  openProfile(): void {
    const { m_con, m_main, webPages } = this.#win;
    webPages.openPage(profilePage(m_con.getUsername(), m_main.language), "Profile");
  }

  async deleteProfile(): Promise<void> {
    const username = this.#win.m_con.getUsername();
    const question = Translation.t("Do you want to delete your profile: (username)?", { username });
    if (await AskYesNo(this.#win, question)) await this.#win.m_delete_profile.DoModal();
  }
}
