import { View } from "react-native";
import { Text } from "../../platform/Text";
import { SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import type { CPoint } from "../geometry.ts";
import { AroundText, textScale } from "./SurfaceText.tsx";

/** What a seat has just bid or announced. */
export function AnnouncementBubble({
  text,
  position,
  size = 1,
}: {
  text: string;
  position: CPoint;
  size?: number;
}) {
  if (text === "" || !(position.x > 0 && position.y > 0)) return null;
  const scale = size * textScale(size * SMALL_FONT_SIZE);
  const height = 20 * scale;
  const fontSize = SMALL_FONT_SIZE * scale;
  const bottom = (position.y + 20 * size) * CGlobalSettings.scale;
  return (
    <AroundText x={position.x} top={bottom - height}>
      <CPicture image="announcement/left.png" m_Width={22 * scale} m_Height={height} noScale />
      <View
        style={{
          height,
          marginHorizontal: -1,
          justifyContent: "center",
          backgroundColor: "rgb(255, 255, 255)",
          borderTopWidth: 1,
          borderBottomWidth: 1,
          borderTopColor: "rgb(97, 97, 97)",
          borderBottomColor: "rgb(37, 37, 37)",
        }}
      >
        <Text
          numberOfLines={1}
          style={{
            fontSize,
            fontWeight: "bold",
            paddingHorizontal: 1,
            color: "black",
          }}
        >
          {text}
        </Text>
      </View>
      <CPicture image="announcement/right.png" m_Width={12 * scale} m_Height={height} noScale />
    </AroundText>
  );
}
