import { View } from "react-native";
import { Text } from "../../platform/Text";
import { MEDIUM_SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";

interface Props {
  readonly cells: readonly string[];
  /** The columns' shares of the width. */
  readonly widths: readonly number[];
  readonly head?: boolean;
  /** Rows alternate between two shades. */
  readonly odd?: boolean;
  readonly height?: number;
}

/** A row of a table, in screen units; on a large surface its text grows with it. */
export const TableRow = ({ cells, widths, head = false, odd = false, height = head ? 35 : 40 }: Props) => (
  <View
    style={{
      flexDirection: "row",
      minHeight: height,
      backgroundColor: head ? "#205689" : odd ? "#E7E6E1" : "#F7F6E7",
    }}
  >
    {cells.map((text, i) => (
      <View
        key={i}
        style={{
          flex: widths[i],
          justifyContent: "center",
          paddingHorizontal: 8,
          // A line between two columns.
          borderLeftWidth: i > 0 ? 1 : 0,
          borderColor: "#C9C7BA",
        }}
      >
        <Text
          // Of a finished match the score comes last.
          numberOfLines={head ? 2 : undefined}
          style={{
            fontSize: MEDIUM_SMALL_FONT_SIZE * Math.max(CGlobalSettings.scale, 1),
            // Arabic words stay above and below the numbers of their column.
            textAlign: "left",
            fontWeight: head ? "bold" : "normal",
            color: head ? "white" : "#222222",
          }}
        >
          {text}
        </Text>
      </View>
    ))}
  </View>
);
