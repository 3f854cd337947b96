import { StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "../../platform/Text";
import { Translation } from "../../translations/Translation.ts";
import { rowStyles } from "./rowStyles.ts";

/** The place of a column: percent of the list's width, but no less than its words need. */
export const column = (percent: number, minWidth: number): ViewStyle =>
  StyleSheet.create({ column: { width: `${percent}%`, minWidth } }).column;

/** That of the column which has what the others leave. */
export const restColumn: ViewStyle = { flex: 1 };

export interface Column {
  readonly title: string;
  readonly place: ViewStyle;
}

/** The titles above a list. */
export const ColumnTitles = ({ columns }: { columns: readonly Column[] }) => (
  <View style={rowStyles().titles}>
    {columns.map(({ title, place }) => (
      <Text key={title} numberOfLines={1} style={[rowStyles().cell, rowStyles().title, place]}>
        {Translation.t(title)}
      </Text>
    ))}
  </View>
);

interface CellProps {
  readonly children: string;
  readonly place: ViewStyle;
  readonly isBold?: boolean;
}

/** One line of text in its column. */
export const Cell = ({ children, place, isBold }: CellProps) => (
  <Text numberOfLines={1} style={[rowStyles().cell, isBold && rowStyles().bold, place]}>
    {children}
  </Text>
);
