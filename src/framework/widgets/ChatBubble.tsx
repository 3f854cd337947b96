import { View } from "react-native";
import { SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import { formatMessage } from "../emotes.ts";
import type { CPoint } from "../geometry.ts";
import { chatRows } from "./chatRows.ts";
import { EmoteMessage } from "./EmoteMessage.tsx";
import { AroundText, textScale } from "./SurfaceText.tsx";

const LINE = "rgb(44, 35, 29)";
const ROW = 17;

/** A player's last chat line, over his seat. */
export function ChatBubble({ text, position }: { text: string; position: CPoint }) {
  if (text === "" || !(position.x > 0 && position.y > 0)) return null;
  const scale = textScale(SMALL_FONT_SIZE);
  const rows = chatRows(text);
  const height = (5 + ROW * rows.length) * scale;
  const fontSize = SMALL_FONT_SIZE * scale;
  const bottom = (position.y + 12) * CGlobalSettings.scale;
  return (
    <AroundText x={position.x} top={bottom - height - 12 * scale}>
      <View style={{ alignItems: "center" }}>
        <View style={{ flexDirection: "row" }}>
          <CPicture image={`chat/left${rows.length}.png`} m_Width={4 * scale} m_Height={height} noScale />
          <View
            style={{
              minWidth: 24 * scale,
              height,
              justifyContent: "center",
              marginHorizontal: -2 * scale,
              paddingHorizontal: 1 + 2 * scale,
              backgroundColor: "rgb(234, 224, 206)",
              borderTopWidth: 1,
              borderBottomWidth: 1,
              borderColor: LINE,
            }}
          >
            {rows.map((row, i) => (
              <View key={i} style={{ height: ROW * scale, justifyContent: "center" }}>
                <EmoteMessage parts={formatMessage(row)} fontSize={fontSize} scaleEmotes />
              </View>
            ))}
          </View>
          <CPicture image={`chat/right${rows.length}.png`} m_Width={4 * scale} m_Height={height} noScale />
        </View>
        <View style={{ marginTop: -scale }}>
          <CPicture image="chat/bottom.png" m_Width={18 * scale} m_Height={13 * scale} noScale />
        </View>
      </View>
    </AroundText>
  );
}
