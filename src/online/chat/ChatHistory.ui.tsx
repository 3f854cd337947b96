import { memo, useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import type { ChatPart } from "../../framework/emotes.ts";
import { EmoteMessage } from "../../framework/widgets/EmoteMessage.tsx";
import { frame, thinScrollbar } from "./looks.ts";

/** So many lines are drawn at first, and more whenever the user has scrolled up to the oldest of them. */
const PAGE = 60;

const Line = memo(({ parts }: { parts: readonly ChatPart[] }) => (
  <View style={{ paddingHorizontal: 4, paddingVertical: 1 }}>
    <EmoteMessage parts={parts} />
  </View>
));

/** The chat so far. It follows the newest line. */
export function ChatHistory({ lines }: { lines: readonly (readonly ChatPart[])[] }) {
  const box = useRef<ScrollViewInstance>(null);
  const [first, setFirst] = useState(Math.max(0, lines.length - PAGE));
  /** How high the lines were before older ones came above them. */
  const oldHeight = useRef(0);
  const height = useRef(0);
  return (
    <ScrollView
      ref={box}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => {
        if (first === 0 || nativeEvent.contentOffset.y > 0) return;
        oldHeight.current = height.current;
        setFirst(Math.max(0, first - PAGE));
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
      {lines.slice(first).map((parts, i) => (
        <Line key={first + i} parts={parts} />
      ))}
    </ScrollView>
  );
}
