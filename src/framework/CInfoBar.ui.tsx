import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Text } from "../platform/Text";
import { GAME_HEIGHT, SMALL_FONT_SIZE } from "./AppConstants.ts";
import { translateBid } from "./bidNames.ts";
import { CGlobalSettings } from "./CGlobalSettings.ts";
import { Translation } from "../translations/Translation.ts";
import type { CInfoBar } from "./CInfoBar.ts";
import { useDrawable } from "./useDrawable.ts";

/** All sizes of the bar are screen units. */
const WIDTH = 150;
const ROW = 30;
/** Where the own cards lie, in units of the surface. */
const CARDS = { top: 410, bottom: 560 };
/** In a very wide window it stands no farther from the table, in the same units. */
const FARTHEST = 1015;
/** So many rows are drawn at first, and more whenever the user has scrolled down to the oldest of them. */
const PAGE = 60;

function Row({ cells, color }: { cells: readonly string[]; color: string }) {
  return (
    <View style={{ flexDirection: "row" }}>
      {cells.map((text, i) => (
        <View
          key={i}
          style={{
            width: WIDTH / 2,
            height: ROW,
            justifyContent: "center",
            backgroundColor: color,
            borderWidth: 1,
            borderColor: "#333333",
          }}
        >
          <Text numberOfLines={2} style={{ fontSize: SMALL_FONT_SIZE, marginHorizontal: 2, color: "black" }}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The bidding at the right edge of the screen. It covers no more of the table than it has rows, and none of the own
 * cards: in an upright window it stands at the lower end.
 */
export function InfoBar({ bar }: { bar: CInfoBar }) {
  useDrawable(bar);
  const [count, setCount] = useState(PAGE);
  const { isUpright, positionLeft, scale, WindowHeight, WindowWidth } = CGlobalSettings;
  const room = isUpright
    ? Math.min(GAME_HEIGHT * scale, WindowHeight - CARDS.bottom * scale)
    : CARDS.top * scale;
  return (
    <View
      style={{
        position: "absolute",
        left: Math.min(WindowWidth - WIDTH, positionLeft + FARTHEST * scale),
        ...(isUpright ? { top: WindowHeight, transform: [{ translateY: "-100%" }] } : { top: 0 }),
        width: WIDTH,
        backgroundColor: "rgb(240, 240, 240)",
      }}
    >
      <Row cells={[Translation.t("Players"), Translation.t("Bidding")]} color="white" />
      <ScrollView
        scrollEventThrottle={50}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          const hidden = contentSize.height - layoutMeasurement.height - contentOffset.y;
          if (hidden < ROW && count < bar.tableData.length) setCount(count + PAGE);
        }}
        style={{ maxHeight: room - ROW }}
      >
        {bar.tableData.slice(0, count).map(({ player, bid }, i) => (
          <Row
            key={bar.tableData.length - i}
            cells={[player, translateBid(bid)]}
            color={i % 2 ? "#E7E6E1" : "#F7F6E7"}
          />
        ))}
      </ScrollView>
    </View>
  );
}
