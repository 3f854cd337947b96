import { memo } from "react";
import { Text, View } from "react-native";
import { Translation } from "../../translations/Translation.ts";
import { colors, rowHeight, textSize } from "./looks.ts";

export interface Column {
  /** Its text in English, none for a column that explains itself. */
  readonly title: string;
  /** Percent of the list's width. */
  readonly width: number;
}

/** The titles above a list. */
export const ColumnTitles = ({ columns }: { columns: readonly Column[] }) => (
  <View style={{ flexDirection: "row", backgroundColor: colors.head }}>
    {columns.map(({ title, width }) => (
      <Cell key={title} width={width} color="white" isBold>
        {Translation.t(title)}
      </Cell>
    ))}
  </View>
);

interface CellProps {
  readonly children: string;
  readonly width: number;
  readonly color?: string;
  readonly isBold?: boolean;
}

/** One line of text in its column. */
export const Cell = memo(({ children, width, color = colors.text, isBold }: CellProps) => (
  <Text
    numberOfLines={1}
    style={{
      width: `${width}%`,
      paddingHorizontal: 6,
      fontSize: textSize(),
      lineHeight: rowHeight() - 1,
      fontWeight: isBold ? "bold" : "normal",
      color,
    }}
  >
    {children}
  </Text>
));
