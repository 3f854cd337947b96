import { View } from "react-native";
import { DEFAULT_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { AppButton } from "./AppButton.tsx";

interface RowButton {
  readonly text: string;
  readonly onPress: () => unknown;
  readonly disabled?: boolean;
}

/** The buttons at the foot of a dialog, equally wide. */
export const ButtonRow = ({
  buttons,
  textSize = DEFAULT_FONT_SIZE,
}: {
  buttons: readonly RowButton[];
  textSize?: number;
}) => (
  <View style={{ flexDirection: "row", marginVertical: 6 * CGlobalSettings.scale }}>
    {buttons.map((button) => (
      <AppButton
        key={button.text}
        {...button}
        textSize={textSize}
        containerStyle={{ flex: 1, marginHorizontal: 0.5 * textSize * CGlobalSettings.scale }}
      />
    ))}
  </View>
);
