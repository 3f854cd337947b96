import { CDialog } from "../app/CDialog.ts";
import type { CCardGamesView } from "../app/CCardGamesView.ts";
import type { RoomRow, TableRow, Tournament, UserDetails } from "./rows.ts";

/** The lobby: rooms, tables and players of a game. */
export class DlgOnline extends CDialog {
  /** What the user wants to do: the code of a game to create, or with "C" or "W" in front to join or watch. */
  Game = "";
  m_table_password = "";
  /** Watchers are allowed. */
  m_eye = 1;
  m_tournament = false;
  /** The selected table's fields, its owner first. */
  Select: string[] = [];
  p1_rating = 0;
  /** The length of a Blato match: 15 or 9 deals, or to 21 points. */
  GameType = 15;
  /** Of a table for money. */
  Players = 0;
  sblind = 0;
  money = 0;
  /** The owner of a table to join as soon as it is listed. */
  auto_connect = "";
  /** The own picture's address. */
  user_pic = "";
  /** The lowest levels that may switch watching and set a password in the selected room. */
  user_enable_watch = "";
  user_enable_password = "";

  constructor(win: CCardGamesView) {
    super(win, "DlgOnlineVisible");
  }

  /** Opens the lobby; it does not wait until it is closed. */
  async DoModal(): Promise<void> {
    this.m_pwin.dialogs.show(this.flag);
  }

  AddRow(_row: TableRow): void {}
  UpdateRow(_row: TableRow): void {}
  DeleteRow(_owner: string): void {}
  SetTime(_minutes: string): void {}
  SetInfo(_online: string): void {}
  SetRegistrations(_count: string): void {}
  UpdateNick(_name: string): void {}
  SetTableDescription(_players: string): void {}
  SetRating(_rating: string): void {}
  SetMoney(_chips: string, _account: string): void {}
  AddRoom(_room: RoomRow): void {}
  UpdateRoom(_room: Pick<RoomRow, "room" | "tables" | "players" | "tournament" | "game">): void {}
  SetTournamentParameters(_tournament: Tournament): void {}
  SetPlayerInfo(_user: UserDetails): void {}
}
