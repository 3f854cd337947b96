import { memo } from "react";
import { Pressable, View } from "react-native";
import { CPicture } from "../../app/kit/CPicture.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import type { TableRow } from "../rows.ts";
import { Cell, type Column, ColumnTitles } from "./Columns.tsx";
import { BLATO, betText, TranslateGameTypeFromServer } from "./lobbyGames.ts";
import { colors, panel, rowHeight } from "./looks.ts";
import { statusIcon } from "./tables.ts";
import { WindowedList } from "./WindowedList.tsx";

const STATUS = 12;
const OWNER = 20;
const SHORT = 12;
const OTHERS = 29;
const TYPE = 15;

/** Only Blato has matches of several lengths. */
function columnsOf(game: string): readonly Column[] {
  const user = Translation.t("User") === "User" ? "Username" : "User";
  const hasTypes = game === BLATO;
  return [
    { title: "Status", width: STATUS },
    { title: user, width: OWNER },
    { title: "Players", width: SHORT },
    { title: "Rating", width: SHORT },
    { title: "Other players", width: hasTypes ? OTHERS : OTHERS + TYPE },
    ...(hasTypes ? [{ title: "Type", width: TYPE }] : []),
  ];
}

/** The tables of the selected room. */
export const TablesList = ({ lobby }: { lobby: DlgOnline }) => (
  <View style={[panel, { flex: 1, minHeight: 3 * rowHeight() }]}>
    <ColumnTitles columns={columnsOf(lobby.sel_online)} />
    <Tables lobby={lobby} />
  </View>
);

function Tables({ lobby }: { lobby: DlgOnline }) {
  useDrawable(lobby.m_list);
  const height = rowHeight();
  return (
    <WindowedList
      rows={lobby.shownTables()}
      height={height}
      draw={(row) => (
        <Table
          key={row.owner}
          lobby={lobby}
          row={row}
          height={height}
          isSelected={row.owner === lobby.Select[0]}
        />
      )}
    />
  );
}

interface Props {
  readonly lobby: DlgOnline;
  readonly row: TableRow;
  readonly height: number;
  readonly isSelected: boolean;
}

/** Only the rows that have changed are drawn again. */
const Table = memo(({ lobby, row, height, isSelected }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => lobby.tapTable(row)}
    style={{
      flexDirection: "row",
      alignItems: "center",
      height,
      borderBottomWidth: 1,
      borderColor: colors.line,
      backgroundColor: isSelected ? colors.selected : undefined,
    }}
  >
    <View style={{ width: `${STATUS}%`, paddingLeft: 6 }}>
      <CPicture
        image={`online/iconStatus/t${statusIcon(row)}.ico`}
        folder="files_1.0"
        m_Width={48}
        m_Height={14}
        noScale
      />
    </View>
    <Cell width={OWNER} isBold>
      {row.owner}
    </Cell>
    <Cell width={SHORT}>{row.players}</Cell>
    <Cell width={SHORT}>{betText(row.game, row.rating)}</Cell>
    <Cell width={row.game === BLATO ? OTHERS : OTHERS + TYPE}>{row.others}</Cell>
    {row.game === BLATO && <Cell width={TYPE}>{TranslateGameTypeFromServer(row.type)}</Cell>}
  </Pressable>
));
