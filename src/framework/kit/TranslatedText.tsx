import type { TextProps } from "react-native";
import { Text } from "../../platform/Text";
import { Translation } from "../../translations/Translation.ts";
import { LEAST_TEXT, SMALL_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";

interface Props extends TextProps {
  readonly children: string;
  readonly textSize?: number;
  /** The size follows the scale of the surface. */
  readonly scaleText?: boolean;
  readonly noTranslate?: boolean;
  readonly disabled?: boolean;
  readonly color?: string;
}

/** A text in the current language. */
export function TranslatedText({
  children,
  textSize = SMALL_FONT_SIZE,
  scaleText = true,
  noTranslate = false,
  disabled = false,
  color = "#FFFFFF",
  style,
  ...rest
}: Props) {
  const fontSize = scaleText ? Math.max(textSize * CGlobalSettings.scale, LEAST_TEXT) : textSize;
  return (
    <Text {...rest} style={[{ fontSize, color: disabled ? "#888888" : color }, style]}>
      {noTranslate ? children : Translation.t(children)}
    </Text>
  );
}
