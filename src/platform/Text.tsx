import { PixelRatio, StyleSheet, Text as SystemText, type TextProps } from "react-native";
import { platformName } from "./device";

/** So much larger than usual the system's user may have all texts. There is no room for more: buttons would leave the window. */
export const LARGEST_TEXT = 1.3;

/** Android applies that limit to the letters alone: lines would grow on, and a button has room for tiny letters only. */
const lineScale = (): number =>
  platformName === "android" ? Math.min(LARGEST_TEXT / PixelRatio.getFontScale(), 1) : 1;

export function Text({ style, ...props }: TextProps) {
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  return (
    <SystemText
      maxFontSizeMultiplier={LARGEST_TEXT}
      {...props}
      style={lineHeight === undefined ? style : [style, { lineHeight: lineHeight * lineScale() }]}
    />
  );
}
