import { View } from "react-native";
import { Text } from "../../platform/Text";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { AroundText, textScale } from "./SurfaceText.tsx";

const PLATE = "#e8e6b3";

/** A line of bold text on a light plate with a dark frame. */
export function BorderText({
  text,
  x,
  y,
  fontSize = 13,
}: {
  text: string;
  x: number;
  y: number;
  fontSize?: number;
}) {
  const scale = textScale(fontSize);
  return (
    <AroundText x={x} top={y * CGlobalSettings.scale}>
      <View style={{ borderWidth: scale, borderColor: PLATE, backgroundColor: PLATE }}>
        <Text
          numberOfLines={1}
          style={{
            fontSize: fontSize * scale,
            fontWeight: "bold",
            paddingHorizontal: 3 * scale,
            paddingVertical: 1,
            borderWidth: 1,
            borderColor: "rgb(44, 35, 29)",
          }}
        >
          {text}
        </Text>
      </View>
    </AroundText>
  );
}
