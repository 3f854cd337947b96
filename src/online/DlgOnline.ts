import { SHOW_ROOMS_MIN_HEIGHT } from "../framework/AppConstants.ts";
import { CDialog } from "../framework/CDialog.ts";
import type { LobbyWindow } from "./LobbyWindow.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { games } from "../games/games.ts";
import { getVisibleGames } from "../games/visible.ts";
import { GetProfileString, WriteProfileString } from "../framework/profile.ts";
import { GAME } from "../platform/manifest";
import { findTypes } from "./lobby/lobbyGames.ts";
import { LobbyTournament } from "./lobby/LobbyTournament.ts";
import { OwnAccount } from "./lobby/OwnAccount.ts";
import { isGuest, mayUse } from "./lobby/ownLevel.ts";
import { PlayerCard } from "./lobby/PlayerCard.ts";
import { Rows } from "./lobby/Rows.ts";
import { ServerCounters } from "./lobby/ServerCounters.ts";
import { TableActions } from "./lobby/TableActions.ts";
import { filterTables, NO_TABLE, selectionOf } from "./lobby/tables.ts";
import type { UserDetails } from "../framework/UserDirectory.ts";
import type { RoomRow, TableRow, Tournament } from "./rows.ts";

const GENERAL_ROOM = "General Room";

/** A second tap within this time joins the table. */
const DOUBLE_TAP = 500;

type RoomChange = Pick<RoomRow, "room" | "tables" | "players" | "tournament" | "game">;

/** The lobby: rooms, tables and players of a game. Its parts are objects of their own and redraw alone. */
export class DlgOnline extends CDialog<LobbyWindow> {
  override readonly needsAnswer = true;
  /** What the user wants to do: the code of a game to create, or with "C" or "W" in front to join or watch. */
  Game = "";
  m_table_password = "";
  /** Watchers are allowed. */
  m_eye = 1;
  /** The table counts for the tournament. */
  m_tournament = true;
  /** The selected table's fields, its owner first; all empty for none. */
  Select = NO_TABLE;
  p1_rating = 0;
  /** The length of a Blato match: 15 or 9 deals, or to 21 points. */
  GameType = 15;
  /** Of a table for money. */
  Players = 0;
  /** The owner of a table to join as soon as it is listed, unless the user chooses something else. */
  auto_connect = "";
  /** The own picture's address, empty for none. */
  user_pic = "";
  /** The lowest levels that may switch watching and set a password in the selected room. */
  user_enable_watch = "";
  user_enable_password = "";

  games = getVisibleGames();
  /** The selected game and room, by the names that the server knows. */
  sel_online = "";
  sel_type = "";
  /** What else is chosen for a new table: its seats, or the length of a match. */
  m_game_type = "";
  m_search = "";
  /** Only tables of friends are listed. */
  m_friends = false;
  /** Who sits at the selected table. */
  m_game_description = "";

  readonly m_rooms = new Rows<RoomRow>();
  readonly m_list = new Rows<TableRow>();
  readonly card: PlayerCard;
  readonly account: OwnAccount;
  readonly tournament: LobbyTournament;
  readonly actions: TableActions;
  readonly counters = new ServerCounters();
  #lastTap = { owner: "", time: 0 };

  constructor(win: LobbyWindow) {
    super(win);
    this.card = new PlayerCard(win);
    this.account = new OwnAccount(win, this);
    this.tournament = new LobbyTournament(win, this);
    this.actions = new TableActions(win, this);
  }

  // Opening

  /** Opens the lobby; it does not wait until it is closed. */
  async DoModal(): Promise<void> {
    this.m_rooms.clear();
    this.m_list.clear();
    this.m_pwin.dialogs.show(this);
    await this.#OnInitDialog();
  }

  async #OnInitDialog(): Promise<void> {
    this.games = getVisibleGames();
    this.m_search = "";
    if (this.auto_connect === "") this.m_table_password = "";
    this.Game = "";
    this.m_eye = 1;
    this.account.time_left = undefined;
    this.tournament.linkToAll();
    this.card.HidePlayerInfo();
    this.UpdateNick(this.username);

    // A table that awaits the user is listed where he has found it.
    if (this.auto_connect === "") {
      this.sel_online = await this.#firstGame();
      this.sel_type = await this.#firstRoom();
    }
    void this.#InitPlayersCombo();
    if (!this.shown) return;
    this.m_pwin.wire.SendGame(`E|${this.sel_online}`);
    this.#SendGameListen();
  }

  async #firstGame(): Promise<string> {
    const only = games.find(({ build }) => build === GAME);
    if (only) return only.online[0].name;
    const isBulgarian = this.m_pwin.m_main.language === "Bulgarian";
    return (await GetProfileString("sel_online", "")) || (isBulgarian ? "Belote 4 Players" : "Bridge Rubber");
  }

  /** Without a list of the rooms nobody could choose another one. */
  async #firstRoom(): Promise<string> {
    const hasRooms = CGlobalSettings.WindowHeight > SHOW_ROOMS_MIN_HEIGHT;
    return hasRooms ? GetProfileString("sel_type", GENERAL_ROOM) : GENERAL_ROOM;
  }

  /** Asks for the tables of the selected game and room. */
  #SendGameListen(): void {
    this.#select(undefined);
    this.m_list.clear();
    this.m_pwin.wire.SendGame(`V|${this.sel_online}|${this.sel_type}`);
  }

  // The game and its types

  OnSelchangeFilterGame(game: string): void {
    if (game === this.sel_online) return;
    this.auto_connect = "";
    this.sel_online = game;
    this.tournament.forget();
    this.m_pwin.wire.SendGame(`E|${game}`);
    void this.#InitPlayersCombo();
    void WriteProfileString("sel_online", game);
    this.m_rooms.clear();
    this.#SendGameListen();
  }

  /** Reads which type of table the user chose last. */
  async #InitPlayersCombo(): Promise<void> {
    const game = this.sel_online;
    const choice = findTypes(game);
    this.m_game_type = choice?.usual ?? "";
    this.Invalidate();
    if (!choice) return;
    const type = await GetProfileString(choice.key, choice.usual);
    if (game !== this.sel_online || !choice.types.includes(type)) return;
    this.m_game_type = type;
    this.Invalidate();
  }

  async OnSelendcancelComboPlayers(type: string): Promise<void> {
    this.m_game_type = type;
    this.Invalidate();
    const choice = findTypes(this.sel_online);
    if (choice) await WriteProfileString(choice.key, type);
  }

  // Rooms

  AddRoom(room: RoomRow): void {
    if (room.game !== this.sel_online) return;
    if (this.m_rooms.get(room.room)) {
      this.UpdateRoom(room);
      return;
    }
    this.m_rooms.set(room.room, room);
    if (room.room !== this.sel_type) return;
    this.#copyRights(room);
    this.tournament.TournamentCheckboxLogic(room.tournament);
  }

  /** Only the numbers and the tournament of a room change. */
  UpdateRoom({ room, tables, players, tournament, game }: RoomChange): void {
    const known = this.m_rooms.get(room);
    if (game !== this.sel_online || !known) return;
    this.m_rooms.set(room, { ...known, tables, players, tournament });
    if (room === this.sel_type && tournament !== known.tournament)
      this.tournament.TournamentCheckboxLogic(tournament);
  }

  #copyRights({ password, watch }: RoomRow): void {
    this.user_enable_password = password;
    this.user_enable_watch = watch;
  }

  OnClickRooms(room: RoomRow): void {
    this.#copyRights(room);
    if (room.room === this.sel_type) return;
    this.auto_connect = "";
    this.sel_type = room.room;
    this.tournament.linkToAll();
    this.tournament.TournamentCheckboxLogic(room.tournament);
    void WriteProfileString("sel_type", room.room);
    this.#SendGameListen();
    if (!mayUse(this.m_pwin, room.password)) this.m_table_password = "";
    if (!mayUse(this.m_pwin, room.watch)) this.m_eye = 1;
  }

  /** None before the rooms have arrived. While a game is played, it is the room from which it was entered. */
  get #room(): RoomRow | undefined {
    return this.m_rooms.get(this.sel_type);
  }

  GetTournamentForSelectedRoom(): string {
    return this.#room?.tournament ?? "NONE";
  }

  GetAccessForSelectedRoom(): string {
    return this.#room?.access ?? "GUEST";
  }

  EnableChatMessagesForSelectedRoom(): string {
    return this.#room?.chat ?? "GUEST";
  }

  GetEnablePasswordForSelectedRoom(): string {
    return this.#room?.password ?? "GUEST";
  }

  GetEnableWatchForSelectedRoom(): string {
    return this.#room?.watch ?? "GUEST";
  }

  // Tables

  #isListed({ owner, game, room }: TableRow): boolean {
    return owner !== "" && game === this.sel_online && room === this.sel_type;
  }

  async AddRow(row: TableRow): Promise<void> {
    if (!this.#isListed(row) || this.m_list.get(row.owner)) return;
    if (row.owner === this.auto_connect) {
      this.auto_connect = "";
      this.Select = selectionOf(row);
      // The next row would take the selection away.
      await this.actions.OnConnectToGame();
      return;
    }
    this.m_list.set(row.owner, row);
    // The one that could not be joined at once is in no list.
    if (this.Select[0] !== "" && !this.m_list.get(this.Select[0])) this.#select(undefined);
  }

  UpdateRow(row: TableRow): void {
    if (!this.#isListed(row)) return;
    if (this.m_list.get(row.owner)) this.m_list.set(row.owner, row);
    if (row.owner !== this.Select[0]) return;
    this.Select = selectionOf(row);
    this.m_pwin.wire.SendGame(`U|${row.owner}`);
    this.Invalidate();
  }

  DeleteRow(owner: string): void {
    this.m_list.delete(owner);
    if (owner === this.Select[0]) this.#select(undefined);
  }

  /** The tables that the user wants to see. */
  shownTables(): readonly TableRow[] {
    const friends = this.m_friends && this.showsFriendsSwitch() ? this.m_pwin.m_main.friends_list : undefined;
    return filterTables(this.m_list.all(), { search: this.m_search, friends });
  }

  /** A tap selects the table, a second one joins it. */
  tapTable(row: TableRow): void {
    const now = Date.now();
    const isSecond = row.owner === this.#lastTap.owner && now - this.#lastTap.time < DOUBLE_TAP;
    this.#lastTap = isSecond ? { owner: "", time: 0 } : { owner: row.owner, time: now };
    if (!isSecond) this.OnClickList1(row);
    else if (this.actions.CheckJoinButton()) void this.actions.OnConnectToGame();
  }

  OnClickList1(row: TableRow): void {
    if (row.owner === this.Select[0]) return;
    this.auto_connect = "";
    this.#select(row);
    this.card.begin();
    this.m_pwin.wire.SendGame(`U|${row.owner}`);
  }

  #select(row: TableRow | undefined): void {
    this.Select = row ? selectionOf(row) : NO_TABLE;
    this.m_game_description = "";
    if (!row) this.card.setPlayers("");
    this.Invalidate();
  }

  SetTableDescription(players: string): void {
    // It may be about a table of the last room.
    if (this.Select[0] === "") return;
    this.m_game_description = players;
    this.card.setPlayers(players);
    this.Invalidate();
  }

  // What the user sees of himself, of others and of the server

  get username(): string {
    return this.m_pwin.m_con.getUsername();
  }

  get isGuest(): boolean {
    return isGuest(this.m_pwin);
  }

  UpdateNick(name: string): void {
    const picture = this.m_pwin.m_main.users.GetCustomImage(name);
    this.user_pic = picture === "-" ? "" : picture;
    this.Invalidate();
  }

  SetRating(rating: string): void {
    this.account.SetRating(rating);
  }

  SetMoney(chips: string, account: string): void {
    this.account.SetMoney(chips, account);
  }

  SetTime(minutes: string): void {
    this.account.SetTime(minutes);
  }

  SetInfo(online: string): void {
    this.counters.SetInfo(online);
  }

  SetRegistrations(count: string): void {
    this.counters.SetRegistrations(count);
  }

  SetTournamentParameters(tournament: Tournament): void {
    this.tournament.SetTournamentParameters(tournament);
  }

  SetPlayerInfo(user: UserDetails): void {
    this.card.SetPlayerInfo(user);
  }

  // Friends, search and pages

  changeSearch(text: string): void {
    this.m_search = text;
    this.Invalidate();
  }

  /** The switch is offered to users who have friends. */
  showsFriendsSwitch(): boolean {
    return !this.isGuest && this.m_pwin.m_main.friends_list.length > 0;
  }

  async OnOnlinegameFriendslist(): Promise<void> {
    await this.m_pwin.lists.OnOnlinegameFriendslist();
    if (this.m_pwin.m_main.friends_list.length === 0) this.m_friends = false;
    this.Invalidate();
  }

  OnFriends(): void {
    this.m_friends = !this.m_friends;
    this.Invalidate();
  }

  openPage(address: string, title: string): void {
    this.m_pwin.webPages.openPage(address, title || undefined);
  }

  /** "Exit" */
  OnExit(): void {
    this.m_pwin.connection.CancelDlgOnline();
  }

  /** Without its screen there is no way on but the login. */
  override cannotBeShown(): void {
    this.OnExit();
    super.cannotBeShown();
  }
}
