import { type ReactNode, useState } from "react";
import { ScrollView, View } from "react-native";

/** Rows are drawn in blocks of this many. */
const BLOCK = 10;

interface Props<Row> {
  readonly rows: readonly Row[];
  /** Of each row, in screen units. */
  readonly height: number;
  readonly draw: (row: Row) => ReactNode;
}

/** A list of any length that draws only the rows in view and a few around them. */
export function WindowedList<Row>({ rows, height, draw }: Props<Row>) {
  const [shown, setShown] = useState(0);
  const [block, setBlock] = useState(0);
  // Rows may have gone while the list was scrolled to its end.
  const last = Math.max(0, Math.floor((rows.length * height - shown) / height / BLOCK));
  const first = Math.max(0, Math.min(block, last) - 1) * BLOCK;
  const end = (Math.min(block, last) + 2) * BLOCK + Math.ceil(shown / height);
  return (
    <ScrollView
      style={{ flex: 1 }}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setShown(nativeEvent.layout.height)}
      onScroll={({ nativeEvent }) => setBlock(Math.floor(nativeEvent.contentOffset.y / height / BLOCK))}
    >
      <View style={{ height: rows.length * height, paddingTop: first * height }}>
        {rows.slice(first, end).map(draw)}
      </View>
    </ScrollView>
  );
}
