import { memo, useState } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import type { TableRow } from "../rows.ts";
import { Cell, type Column, column, ColumnTitles, restColumn } from "./Columns.tsx";
import { BLATO, betText, TranslateGameTypeFromServer } from "./lobbyGames.ts";
import { panel, rowHeight } from "./looks.ts";
import { RowsInView } from "./RowsInView.ts";
import { rowStyles } from "./rowStyles.ts";
import { statusIcon } from "./tables.ts";

const places = {
  status: column(12, 54),
  owner: column(20, 86),
  players: column(12, 47),
  rating: column(13, 51),
  others: restColumn,
  type: column(17, 60),
};

/** Only Blato has matches of several lengths. */
function columnsOf(game: string): readonly Column[] {
  const user = Translation.t("User") === "User" ? "Username" : "User";
  const hasTypes = game === BLATO;
  return [
    { title: "Status", place: places.status },
    { title: user, place: places.owner },
    { title: "Players", place: places.players },
    { title: "Rating", place: places.rating },
    { title: "Other players", place: places.others },
    ...(hasTypes ? [{ title: "Type", place: places.type }] : []),
  ];
}

/** The tables of the selected room. */
export function TablesList({ lobby }: { lobby: DlgOnline }) {
  const [inView] = useState(() => new RowsInView(rowHeight));
  return (
    <View style={[panel, { flex: 1, minHeight: 3 * rowHeight() }]}>
      <ColumnTitles columns={columnsOf(lobby.sel_online)} />
      <ScrollView
        style={{ flex: 1 }}
        scrollEventThrottle={16}
        onLayout={inView.onLayout}
        onScroll={inView.onScroll}
      >
        <Tables lobby={lobby} inView={inView} />
      </ScrollView>
    </View>
  );
}

function Tables({ lobby, inView }: { lobby: DlgOnline; inView: RowsInView }) {
  useDrawable(lobby.m_list);
  useDrawable(inView);
  const { drawn, ...room } = inView.of(lobby.shownTables());
  return (
    <View style={room}>
      {drawn.map((row) => (
        <Table
          key={row.owner}
          lobby={lobby}
          row={row}
          height={rowHeight()}
          isSelected={row.owner === lobby.Select[0]}
        />
      ))}
    </View>
  );
}

interface Props {
  readonly lobby: DlgOnline;
  readonly row: TableRow;
  /** Not read: a row of another size is another row. */
  readonly height: number;
  readonly isSelected: boolean;
}

/** Only the rows that have changed are drawn again. */
const Table = memo(({ lobby, row, isSelected }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => lobby.tapTable(row)}
    style={[rowStyles().row, isSelected && rowStyles().selected]}
  >
    <View style={[rowStyles().icon, places.status]}>
      <CPicture
        image={`online/iconStatus/t${statusIcon(row)}.ico`}
        folder="files_1.0"
        m_Width={48}
        m_Height={14}
        noScale
      />
    </View>
    <Cell place={places.owner} isBold>
      {row.owner}
    </Cell>
    <Cell place={places.players}>{row.players}</Cell>
    <Cell place={places.rating}>{betText(row.game, row.rating)}</Cell>
    <Cell place={places.others}>{row.others}</Cell>
    {row.game === BLATO && <Cell place={places.type}>{TranslateGameTypeFromServer(row.type)}</Cell>}
  </Pressable>
));
