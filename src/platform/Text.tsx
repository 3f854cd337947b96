import { Text as SystemText, type TextProps } from "react-native";

/** So much larger than usual the system's user may have all texts. There is no room for more: buttons would leave the window. */
export const LARGEST_TEXT = 1.3;

export const Text = (props: TextProps) => <SystemText maxFontSizeMultiplier={LARGEST_TEXT} {...props} />;
