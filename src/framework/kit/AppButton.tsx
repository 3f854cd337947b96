import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Text } from "../../platform/Text";
import { Translation } from "../../translations/Translation.ts";
import { DEFAULT_FONT_SIZE, LEAST_BUTTON, LEAST_TEXT } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "./CPicture.tsx";

interface Props {
  readonly text: string;
  readonly onPress: () => unknown;
  readonly onLongPress?: () => unknown;
  readonly textSize?: number;
  /** Where there is room for it a long text goes on in a second line. */
  readonly lines?: number;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
  readonly backgroundColor?: string;
  readonly disabled?: boolean;
  /** A picture at the left of the label. */
  readonly image?: string;
  readonly imageWidth?: number;
  readonly imageHeight?: number;
}

export function AppButton({
  text,
  onPress,
  onLongPress,
  textSize = DEFAULT_FONT_SIZE,
  lines = 1,
  containerStyle,
  textStyle,
  backgroundColor = "white",
  disabled = false,
  image,
  imageWidth = 0,
  imageHeight = 0,
}: Props) {
  const size = textSize * CGlobalSettings.scale;
  const { fontSize = Math.max(size / 1.12, LEAST_TEXT) } = StyleSheet.flatten(textStyle) ?? {};
  const label = Translation.t(text);
  // On an upright phone. A text that has to break by itself takes the button's width, and the picture stands at its edge.
  const isNarrow = lines > 1 && CGlobalSettings.isUpright && fontSize === LEAST_TEXT;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => void onPress()}
      onLongPress={onLongPress && (() => void onLongPress())}
      style={({ pressed }) => [
        {
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "center",
          height: Math.max(2.2 * size, LEAST_BUTTON),
          borderRadius: Math.max(1.5 * size, LEAST_BUTTON / 2),
          marginHorizontal: size,
          marginVertical: 0.2 * size,
          opacity: pressed || disabled ? 0.5 : 1,
          backgroundColor,
        },
        containerStyle,
      ]}
    >
      {image && (
        <>
          <CPicture image={image} folder="files_2.0" m_Width={imageWidth} m_Height={imageHeight} />
          <Text style={{ width: 5 }} />
        </>
      )}
      <Text
        numberOfLines={lines}
        adjustsFontSizeToFit
        style={[
          {
            fontWeight: "bold",
            color: "#111133",
            fontSize,
            // Arabic letters reach far below the line.
            lineHeight: 1.5 * fontSize,
            flexShrink: 1,
          },
          textStyle,
        ]}
      >
        {isNarrow ? label.replace(" ", "\n") : label}
      </Text>
    </Pressable>
  );
}
