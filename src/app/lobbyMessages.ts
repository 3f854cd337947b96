import { type Message, recordMessage } from "../framework/messages.ts";
import type { DlgOnline } from "../online/DlgOnline.ts";
import type { TableRow } from "../online/rows.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

const tableWidths: Record<keyof TableRow, number> = {
  owner: 12,
  game: 30,
  players: 5,
  state: 11,
  rating: 30,
  watch: 1,
  password: 2,
  room: 50,
  others: 150,
  type: 50,
};

const roomWidths = {
  room: 30,
  tournament: 30,
  option: 30,
  access: 30,
  description: 512,
  chat: 30,
  emote: 30,
  password: 30,
  watch: 30,
  tooltip: 1024,
  tables: 5,
  players: 5,
  game: 30,
  extra: 30,
};

const roomChangeWidths = { room: 30, tables: 5, players: 5, tournament: 50, game: 30 };

const tournamentWidths = { name: 255, price: 20, free: 1, participants: 10, place: 10 };

const isWhole = (row: TableRow): boolean => !Object.values(row).includes("");

/** Rooms, tables and counters of the lobby. */
export function lobbyMessages(win: CCardGamesView): Record<string, Message> {
  /** While the lobby is hidden nobody looks at them; it asks for all of them when it opens. */
  const shown =
    <Value>(handle: (lobby: DlgOnline, value: Value) => unknown) =>
    (value: Value): unknown =>
      win.m_dbo.shown && handle(win.m_dbo, value);

  return {
    C: recordMessage(
      tableWidths,
      shown((lobby, row) => isWhole(row) && lobby.AddRow(row)),
    ),
    D: recordMessage(
      tableWidths,
      shown((lobby, row) => isWhole(row) && lobby.UpdateRow(row)),
    ),
    E: { fields: [20], handle: shown((lobby, owner: string) => owner !== "" && lobby.DeleteRow(owner)) },
    W: { fields: [200], handle: shown((lobby, players: string) => lobby.SetTableDescription(players)) },
    L: { fields: [11], handle: shown((lobby, minutes: string) => lobby.SetTime(minutes)) },
    N: { fields: [11], handle: (online) => win.m_dbo.SetInfo(online) },
    Y: { fields: [10], handle: (count) => win.m_dbo.SetRegistrations(count) },
    "*|E": recordMessage(
      roomWidths,
      shown((lobby, room) => lobby.AddRoom(room)),
    ),
    "*|G": recordMessage(
      roomChangeWidths,
      shown((lobby, room) => lobby.UpdateRoom(room)),
    ),
    "*|F": recordMessage(
      tournamentWidths,
      shown((lobby, tournament) => lobby.SetTournamentParameters(tournament)),
    ),
  };
}
