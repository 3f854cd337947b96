import type { CMain } from "../framework/CMain.ts";
import { isPerson } from "../framework/isPerson.ts";
import { COMPUTER } from "../online/Dlg432Players.ts";
import { Translation } from "../translations/Translation.ts";
import { ShowOK } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { type KnownTable, onlineTables } from "../games/games.ts";

/** Units that a card flies each 10 ms at a watched table: a watcher must not fall behind. */
const WATCHED_SPEED = 100;

/** What the user has chosen in the lobby, as the server wants it. */
interface Choice extends KnownTable {
  /** Whose table it is; of no meaning for a new one. */
  readonly owner: string;
  readonly password: string;
  readonly watchers: "0" | "1";
  readonly tournament: "0" | "1";
}

/** The road from the lobby to a table, and the way back. */
export class OnlineTables {
  readonly #win: CCardGamesView;

  constructor(win: CCardGamesView) {
    this.#win = win;
  }

  /** The lobby has made its choice: creates, joins or watches the table. */
  async CloseDlgOnline(): Promise<void> {
    const win = this.#win;
    const lobby = win.m_dbo;
    const [, action, code] = /^([CW]?)(.*)$/.exec(lobby.Game) ?? [];
    const online = onlineTables.find((table) => table.code === code);
    if (!online) return;

    const choice: Choice = {
      ...online,
      variant: online.game === "Blato" ? lobby.GameType : online.variant,
      owner: lobby.Select[0],
      password: lobby.m_table_password || "-",
      watchers: lobby.m_eye === 1 ? "1" : "0",
      tournament: lobby.m_tournament ? "1" : "0",
    };
    lobby.auto_connect = "";
    win.tableSwitches.locked = undefined;
    win.m_main.watch = action === "W";
    win.m_main.enable_watch_game = action === "W" || choice.watchers === "1";
    win.m_chat_bar.nick = win.m_con.getUsername();
    // Somebody may have begun to watch the last table just when the user left it.
    win.m_chat_bar.ClearWatchers();
    win.dialogs.closeAllDialogs();

    if (action === "C") await this.#join(choice);
    else if (action === "W") await this.#watch(choice);
    else await this.#create(choice);
    win.Invalidate();
  }

  /** Begins a table. It is drawn when `InitOP` has set it up. */
  async #open({ game, seats }: Choice): Promise<CMain> {
    const win = this.#win;
    const table = await win.open(game);
    table.loading = table.OP = true;
    table.Players = seats;
    table.KoiENaRed = -1;
    return table;
  }

  #sitDown(table: CMain): void {
    table.Name[1] = this.#win.m_con.getUsername();
    table.rating[1] = this.#win.m_dbo.p1_rating;
  }

  async #create(choice: Choice): Promise<void> {
    const win = this.#win;
    const { game, name, password, seats, tournament, variant, watchers } = choice;
    const table = await this.#open(choice);
    this.#sitDown(table);
    if (seats === 2) table.Name[2] = "Computer2";
    const options = game === "Blato" ? [watchers, variant, tournament] : [watchers, tournament];
    win.wire.SendGame(["B", name, password, ...options, "0"].join("|"));

    win.m_d432.Title = Translation.t("Please wait for another player to join");
    win.m_d432.Players = seats;
    win.m_d432.m_pl1 = table.Name[1];
    if (!(await win.stay(win.m_d432.DoModal()))) {
      this.GoToLobby();
      return;
    }
    this.#begin(table);
    await win.stay(table.InitOP(true, variant));
    table.sendOpening();
  }

  /** The host has pressed "Start": the server learns who sits where. At a table for two it knows. */
  #begin(table: CMain): void {
    const { m_d432, wire } = this.#win;
    wire.SendGame("F");
    for (let seat = 2; seat <= table.Players; seat++) {
      const name = m_d432.Name[seat];
      table.POP[seat] = name !== COMPUTER;
      table.Name[seat] = table.POP[seat] ? name : `${COMPUTER}${seat}`;
      if (!table.POP[seat]) continue;
      table.last_Name[seat] = name;
      if (table.Players > 2) wire.SendGame(`C|${seat}|${name}`);
    }
    table.askRatings();
    if (table.Players > 2) wire.SendGame("G");
  }

  async #join(choice: Choice): Promise<void> {
    const { players, wire } = this.#win;
    const { owner, password, seats, tournament, variant } = choice;
    const table = await this.#open(choice);
    this.#sitDown(table);
    players.GetPlayerRating(1);
    if (seats === 2) {
      table.Name[2] = table.last_Name[2] = owner;
      players.GetPlayerRating(2);
    }
    await this.#win.stay(table.InitOP(false, variant));
    wire.SendGame(`O|${owner}|${password}|${tournament}|0`);
  }

  /** A watcher sees the table from its owner's seat. */
  async #watch(choice: Choice): Promise<void> {
    const { players, wire } = this.#win;
    const { owner, password, variant } = choice;
    const table = await this.#open(choice);
    table.watch = true;
    table.Name[1] = owner;
    table.Speed[1] = WATCHED_SPEED;
    await this.#win.stay(table.InitOP(false, variant));
    players.GetPlayerParametersString(owner);
    wire.SendGame(`P|${owner}|${password}`);
  }

  /** Leaves the table for the lobby. */
  GoToLobby(): void {
    const win = this.#win;
    win.start.leaveTable();
    win.wire.SendGame("*|F");
    if (!win.m_dbo.shown) void win.m_dbo.DoModal();
  }

  /** The user has no seat here any more. Once he has read why, he chooses another table. */
  async sendAway(reason: string): Promise<void> {
    this.#win.game = "";
    await this.#win.stay(ShowOK(this.#win, reason));
    this.GoToLobby();
  }

  /** This client has created the current online table, or has taken it over. */
  IsGameOnlineServer(): boolean {
    const { current, m_d432 } = this.#win;
    // While he waits for players his table is not set up.
    return current !== undefined && current.OP && (current.Server || m_d432.shown);
  }

  /** A watcher could sit down: there is a computer's seat, and nobody who has to be waited for. */
  HaveFreePositionsToTable(): boolean {
    const { current } = this.#win;
    if (!current) return false;
    const isPromised = (seat: number) => !current.sitsAtOnce && current.wait_opplayers[seat];
    return current.Name.slice(0, current.Players + 1).some(
      (name, seat) => seat >= 2 && name !== "" && !isPerson(name) && !isPromised(seat),
    );
  }
}
