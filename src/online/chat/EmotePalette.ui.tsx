import { memo, useState } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { emoteCodes } from "../../framework/emotes.ts";
import { keepTyping } from "../../platform/typing";
import type { CChatBar } from "../CChatBar.ts";
import { cell, frame, PALETTE, thinScrollbar } from "./looks.ts";

const WIDTH = PALETTE.columns * cell.width;
/** So many columns are drawn beyond those in view. */
const AHEAD = 6;

const columns = Array.from({ length: PALETTE.columns }, (_, column) =>
  Array.from({ length: PALETTE.rows }, (_, row) => column + PALETTE.columns * row),
);

/** The emotes to pick from. Their pictures are loaded as they come into view. */
export const EmotePalette = memo(({ chat }: { chat: CChatBar }) => {
  const [width, setWidth] = useState(0);
  const [scrolled, setScrolled] = useState(0);
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={50}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) => setScrolled(Math.max(scrolled, nativeEvent.contentOffset.x))}
      style={[frame, thinScrollbar, { flex: 1, maxWidth: WIDTH + 2 }]}
      contentContainerStyle={{ width: WIDTH }}
    >
      {columns.slice(0, Math.ceil((scrolled + width) / cell.width) + AHEAD).map((emotes, column) => (
        <View key={column}>
          {emotes.map((emote) => (
            <Emote key={emote} emote={emote} onPress={() => chat.onEmote(emote)} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
});

const Emote = ({ emote, onPress }: { emote: number; onPress: () => void }) => (
  <Pressable
    ref={keepTyping}
    accessibilityRole="button"
    accessibilityLabel={emoteCodes[emote]}
    onPress={onPress}
    style={({ pressed }) => ({
      width: cell.width,
      height: cell.height,
      alignItems: "center",
      justifyContent: "center",
      opacity: pressed ? 0.5 : 1,
    })}
  >
    <CPicture
      image={`emote/${emote}.png`}
      folder="files_2.0"
      m_Width={cell.picture}
      m_Height={cell.picture}
      noScale
    />
  </Pressable>
);
