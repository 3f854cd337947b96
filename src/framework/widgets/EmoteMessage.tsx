import { View } from "react-native";
import { Text } from "../../platform/Text";
import { Translation } from "../../translations/Translation.ts";
import { SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CPicture } from "../kit/CPicture.tsx";
import type { ChatPart } from "../emotes.ts";

interface Props {
  readonly parts: readonly ChatPart[];
  /** In screen units. */
  readonly fontSize?: number;
  /** The emotes follow the scale of the surface. */
  readonly scaleEmotes?: boolean;
}

/** A chat line with its emotes drawn. It is one text: a part on a line of its own could feign another player's. */
export const EmoteMessage = ({ parts, fontSize = SMALL_FONT_SIZE, scaleEmotes = false }: Props) => (
  <Text style={{ fontSize, fontWeight: "bold", color: "black" }}>
    {parts.map((part, i) =>
      typeof part === "string" ? (
        Translation.t(part)
      ) : (
        <View key={i} style={{ paddingHorizontal: 1, transform: [{ translateY: "15%" }] }}>
          <CPicture
            image={`emote/${part}.png`}
            folder="files_2.0"
            m_Width={scaleEmotes ? 1.17 * fontSize : 14}
            m_Height={scaleEmotes ? 1.17 * fontSize : 14}
            noScale
          />
        </View>
      ),
    )}
  </Text>
);
