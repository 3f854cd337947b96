import { View } from "react-native";
import { useDrawable } from "../framework/useDrawable.ts";
import { Translation } from "../translations/Translation.ts";
import { DEFAULT_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import type { GameModeChoiceDialog } from "./choiceDialogs.ts";
import { AppButton } from "../framework/kit/AppButton.tsx";
import { OptionRow } from "../framework/kit/OptionRow.tsx";
import { Overlay } from "../framework/kit/Overlay.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";

export function GameModeChoice({ dialog }: { dialog: GameModeChoiceDialog }) {
  useDrawable(dialog);
  return (
    <Overlay>
      <View style={{ width: 480 * CGlobalSettings.scale, maxWidth: "100%" }}>
        {dialog.options.map((option) => (
          <OptionRow
            key={option.label.join("")}
            mark="radio"
            checked={option === dialog.selected}
            onPress={() => dialog.select(option)}
          >
            <TranslatedText noTranslate textSize={DEFAULT_FONT_SIZE}>
              {option.label.map((text) => Translation.t(text)).join("")}
            </TranslatedText>
          </OptionRow>
        ))}
        <AppButton text="Local Game" onPress={() => dialog.OnSp()} />
        <AppButton text="Online Game" onPress={() => dialog.OnOp()} />
        <AppButton text="Close" onPress={() => dialog.OnIzhod()} />
      </View>
    </Overlay>
  );
}
