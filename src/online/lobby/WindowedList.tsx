import { type ReactNode, useState } from "react";
import { ScrollView, View } from "react-native";

/** Rows come and go in small groups, so that no frame has to draw many of them. */
const GROUP = 4;
/** So many are drawn above and below what is in view. */
const AROUND = 8;

interface Props<Row> {
  readonly rows: readonly Row[];
  /** Of each row, in screen units. */
  readonly height: number;
  readonly draw: (row: Row) => ReactNode;
}

/** A list of any length that draws only the rows in view and a few around them. */
export function WindowedList<Row>({ rows, height, draw }: Props<Row>) {
  const [inView, setInView] = useState(0);
  const [scrolled, setScrolled] = useState(0);
  // Rows may have gone while the list was scrolled to its end.
  const top = Math.min(scrolled, Math.max(0, rows.length - inView));
  const first = Math.max(0, top - AROUND);
  return (
    <ScrollView
      style={{ flex: 1 }}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setInView(Math.ceil(nativeEvent.layout.height / height))}
      onScroll={({ nativeEvent }) =>
        setScrolled(GROUP * Math.floor(nativeEvent.contentOffset.y / height / GROUP))
      }
    >
      <View style={{ height: rows.length * height, paddingTop: first * height }}>
        {rows.slice(first, top + inView + GROUP + AROUND).map(draw)}
      </View>
    </ScrollView>
  );
}
