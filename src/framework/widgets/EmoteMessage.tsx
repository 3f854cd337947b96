import { View } from "react-native";
import { SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CPicture } from "../kit/CPicture.tsx";
import { TranslatedText } from "../kit/TranslatedText.tsx";
import type { ChatPart } from "../emotes.ts";

interface Props {
  readonly parts: readonly ChatPart[];
  /** In screen units. */
  readonly fontSize?: number;
  /** The emotes follow the scale of the surface. */
  readonly scaleEmotes?: boolean;
}

/** A chat line with its emotes drawn. */
export const EmoteMessage = ({ parts, fontSize = SMALL_FONT_SIZE, scaleEmotes = false }: Props) => (
  <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center" }}>
    {parts.map((part, i) =>
      typeof part === "string" ? (
        <TranslatedText
          key={i}
          scaleText={false}
          textSize={fontSize}
          color="black"
          style={{ fontWeight: "bold", maxWidth: "100%" }}
        >
          {part}
        </TranslatedText>
      ) : (
        <View key={i} style={{ marginHorizontal: 1 }}>
          <CPicture
            image={`emote/${part}.png`}
            folder="files_2.0"
            m_Width={14}
            m_Height={14}
            noScale={!scaleEmotes}
          />
        </View>
      ),
    )}
  </View>
);
