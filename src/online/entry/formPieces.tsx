import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { MEDIUM_SMALL_FONT_SIZE } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { AppButton } from "../../framework/kit/AppButton.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";

export const DARK = "#17324D";
export const LINK = "#1F6FB2";

/** Forms need not grow as far as tables. */
const LARGEST_SCALE = 1.3;

/** Sizes here follow the scale, but never below what fingers and eyes need. */
export const sized = (size: number, least: number): number =>
  Math.max(size * Math.min(CGlobalSettings.scale, LARGEST_SCALE), least);

/** Of an input. */
export const inputHeight = (): number => sized(34, 30);

const Line = ({ children, size = 16, bold = false }: { children: string; size?: number; bold?: boolean }) => (
  <TranslatedText
    scaleText={false}
    textSize={sized(size, 0.75 * size)}
    color={DARK}
    style={{ textAlign: "center", fontWeight: bold ? "bold" : "normal" }}
  >
    {children}
  </TranslatedText>
);

export const Heading = ({ children }: { children: string }) => (
  <>
    <Line size={28} bold>
      {children}
    </Line>
    <View>
      <Line>Play online</Line>
      <Line>with real Players</Line>
    </View>
  </>
);

export const Label = ({ children, color = DARK }: { children: string; color?: string }) => (
  <TranslatedText
    scaleText={false}
    textSize={sized(MEDIUM_SMALL_FONT_SIZE, 12)}
    color={color}
    style={{ flexShrink: 1 }}
  >
    {children}
  </TranslatedText>
);

export const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="link" onPress={onPress} hitSlop={8}>
    <Label color={LINK}>{text}</Label>
  </Pressable>
);

/** The button that the form leads to. */
export const MainButton = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <AppButton
    text={text}
    backgroundColor="#23824A"
    textStyle={{ color: "white", fontSize: sized(18, 14) }}
    containerStyle={{ height: 1.2 * inputHeight(), borderRadius: inputHeight(), marginHorizontal: 0 }}
    onPress={onPress}
  />
);

export const Row = ({ children }: { children: ReactNode }) => (
  <View
    style={{
      flexDirection: "row",
      flexWrap: "wrap",
      alignItems: "center",
      justifyContent: "space-between",
      gap: 6,
    }}
  >
    {children}
  </View>
);
