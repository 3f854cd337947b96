import { Text, View } from "react-native";
import { SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import type { CPoint } from "../geometry.ts";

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
  const { scale } = CGlobalSettings;
  return (
    <View
      style={{
        position: "absolute",
        left: position.x * scale,
        top: position.y * scale,
        flexDirection: "row",
        pointerEvents: "none",
      }}
    >
      <CPicture image="announcement/left.png" m_Width={22 * size} m_Height={20 * size} />
      <View
        style={{
          height: 20 * size * scale,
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
            fontSize: SMALL_FONT_SIZE * size * scale,
            fontWeight: "bold",
            paddingHorizontal: 1,
            color: "black",
          }}
        >
          {text}
        </Text>
      </View>
      <CPicture image="announcement/right.png" m_Width={12 * size} m_Height={20 * size} />
    </View>
  );
}
