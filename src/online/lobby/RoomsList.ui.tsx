import { memo } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { useDrawable } from "../../framework/useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import type { RoomRow } from "../rows.ts";
import { Cell, column, ColumnTitles, restColumn } from "./Columns.tsx";
import { panel, rowHeight } from "./looks.ts";
import { rowStyles } from "./rowStyles.ts";

/** Below this height the tables need the room more. */
const LOW_WINDOW = 500;

const columns = [
  { title: "Room", place: column(25, 102) },
  { title: "Tables", place: column(14, 50) },
  { title: "Players", place: column(14, 50) },
  { title: "Tournament", place: column(17, 78) },
  { title: "Description", place: restColumn },
];

/** Whether a room's tables count for a tournament, by its mode. */
const tournamentWords = new Map([
  ["OPTION", ["Yes", "No"]],
  ["REQUIRED", ["Yes"]],
  ["FINISHED", ["Played"]],
]);

const tournamentText = (mode: string): string =>
  (tournamentWords.get(mode) ?? ["No"]).map((word) => Translation.t(word)).join("/");

/** The rooms of the selected game. */
export const RoomsList = ({ lobby }: { lobby: DlgOnline }) => (
  <View style={[panel, { maxHeight: CGlobalSettings.WindowHeight < LOW_WINDOW ? "26%" : "33%" }]}>
    <ColumnTitles columns={columns} />
    <ScrollView>
      <Rooms lobby={lobby} />
    </ScrollView>
  </View>
);

function Rooms({ lobby }: { lobby: DlgOnline }) {
  useDrawable(lobby.m_rooms);
  const height = rowHeight();
  return [...lobby.m_rooms.all()].map((room) => (
    <Room
      key={room.room}
      lobby={lobby}
      room={room}
      height={height}
      isSelected={room.room === lobby.sel_type}
    />
  ));
}

interface Props {
  readonly lobby: DlgOnline;
  readonly room: RoomRow;
  /** Not read: a row of another size is another row. */
  readonly height: number;
  readonly isSelected: boolean;
}

/** Only the rooms that have changed are drawn again. */
const Room = memo(({ lobby, room, isSelected }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => lobby.OnClickRooms(room)}
    style={[rowStyles().row, isSelected && rowStyles().selected]}
  >
    {[
      Translation.t(room.room),
      room.tables,
      room.players,
      tournamentText(room.tournament),
      room.description === "-" ? "" : Translation.t(room.description),
    ].map((text, i) => (
      <Cell key={columns[i].title} place={columns[i].place} isBold={i === 0}>
        {text}
      </Cell>
    ))}
  </Pressable>
));
