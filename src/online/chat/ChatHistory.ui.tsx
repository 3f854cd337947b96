import { memo, useEffect, useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { Text } from "../../platform/Text";
import { EXTRA_SMALL_FONT_SIZE } from "../../framework/AppConstants.ts";
import type { ChatLine } from "../CChatBar.ts";
import { EmoteMessage } from "../../framework/widgets/EmoteMessage.tsx";
import { frame, historyWidth, thinScrollbar } from "./looks.ts";

/** So many lines are drawn at first, and more whenever the user has scrolled up to the oldest of them. */
const PAGE = 60;

/** Narrower than this, a long line has no room beside its time and stands below it. */
const NARROW = 200;

/** The time looks different from whatever somebody may write. */
const Line = memo(({ line: { time, parts }, isNarrow }: { line: ChatLine; isNarrow: boolean }) => (
  <View
    style={{
      flexDirection: "row",
      flexWrap: isNarrow ? "wrap" : "nowrap",
      columnGap: 4,
      paddingHorizontal: 4,
      paddingVertical: 1,
    }}
  >
    <Text style={{ fontSize: EXTRA_SMALL_FONT_SIZE, lineHeight: 15, color: "#5B7590" }}>{time}</Text>
    <View style={{ flexShrink: 1 }}>
      <EmoteMessage parts={parts} />
    </View>
  </View>
));

/** The chat so far. It follows the newest line. */
export function ChatHistory({ lines }: { lines: readonly ChatLine[] }) {
  const box = useRef<ScrollViewInstance>(null);
  /** How many of the present lines are drawn. A new line ends the look at the old ones. */
  const [drawn, setDrawn] = useState({ of: lines.length, count: PAGE });
  const count = drawn.of === lines.length ? drawn.count : PAGE;
  const first = Math.max(0, lines.length - count);
  /** How high the lines were before older ones came above them; 0 once these have their place. */
  const oldHeight = useRef(0);
  const height = useRef(0);
  // The oldest line goes for the new one: where the height stays the same, browsers keep the old lines in view.
  useEffect(() => {
    oldHeight.current = 0;
    box.current?.scrollToEnd({ animated: false });
  }, [lines.length]);
  return (
    <ScrollView
      ref={box}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => {
        if (first === 0 || nativeEvent.contentOffset.y > 0 || oldHeight.current > 0) return;
        oldHeight.current = height.current;
        setDrawn({ of: lines.length, count: count + PAGE });
      }}
      onContentSizeChange={(_width, newHeight) => {
        height.current = newHeight;
        if (oldHeight.current > 0)
          box.current?.scrollTo({ y: newHeight - oldHeight.current, animated: false });
        else box.current?.scrollToEnd({ animated: false });
        oldHeight.current = 0;
      }}
      style={[frame, thinScrollbar, { height: 77, flexGrow: 0 }]}
    >
      {lines.slice(first).map((line, i) => (
        <Line key={first + i} line={line} isNarrow={historyWidth() < NARROW} />
      ))}
    </ScrollView>
  );
}
