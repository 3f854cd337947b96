import { useRef } from "react";
import { ScrollView, type TextInputInstance, View } from "react-native";
import { useDrawable } from "../framework/useDrawable.ts";
import { Translation } from "../translations/Translation.ts";
import { DEFAULT_FONT_SIZE, LARGE_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { AppButton } from "../framework/kit/AppButton.tsx";
import { ButtonRow } from "../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { OptionRow } from "../framework/kit/OptionRow.tsx";
import { PasswordInput } from "../framework/kit/PasswordInput.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";
import type { SettingsScreen } from "./SettingsScreen.ts";

export function Settings({ dialog }: { dialog: SettingsScreen }) {
  useDrawable(dialog);
  const { scale, WindowHeight, player_pools_color } = CGlobalSettings;
  return (
    <DialogFrame
      hasInput
      title="Options"
      style={{ width: Math.max((dialog.offersPassword ? 680 : 560) * scale, 340) }}
    >
      <ScrollView style={{ maxHeight: 0.7 * WindowHeight }}>
        {dialog.switches.map(({ option, label }) => (
          <OptionRow
            key={option}
            mark="switch"
            checked={CGlobalSettings[option]}
            onPress={() => dialog.flip(option)}
          >
            <TranslatedText textSize={LARGE_FONT_SIZE}>{label}</TranslatedText>
          </OptionRow>
        ))}
        {dialog.offersCheckerColor && (
          <OptionRow
            mark="switch"
            checked={player_pools_color === "Black"}
            onPress={() => dialog.changePoolsColor()}
          >
            <TranslatedText noTranslate textSize={LARGE_FONT_SIZE}>
              {`${Translation.t("Backgammon Pools")}: ${Translation.t(player_pools_color ?? "White")}`}
            </TranslatedText>
          </OptionRow>
        )}
        {dialog.offersPassword && <PasswordForm dialog={dialog} />}
      </ScrollView>
      <ButtonRow buttons={[{ text: "Close", onPress: () => dialog.OnOk() }]} />
    </DialogFrame>
  );
}

/** Wide enough for the hints in all languages; in a small window the second one lies below the first. */
const field = { flexGrow: 1, flexBasis: 242 } as const;

function PasswordForm({ dialog }: { dialog: SettingsScreen }) {
  const second = useRef<TextInputInstance>(null);
  return (
    <View style={{ padding: 12, gap: 8 }}>
      <TranslatedText textSize={DEFAULT_FONT_SIZE} style={{ textAlign: "center", fontWeight: "bold" }}>
        Change Password
      </TranslatedText>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 8 }}>
        <PasswordInput
          required
          placeholder="Password"
          maxLength={12}
          height={32}
          containerStyle={field}
          onChangeText={(text) => dialog.changePassword(text)}
          onSubmitEditing={() => second.current?.focus()}
        />
        <PasswordInput
          ref={second}
          required
          placeholder="Retype password"
          maxLength={12}
          height={32}
          containerStyle={field}
          onChangeText={(text) => dialog.changePassword2(text)}
          onSubmitEditing={() => void dialog.updatePassword()}
        />
      </View>
      <AppButton text="Save" textSize={LARGE_FONT_SIZE} onPress={() => dialog.updatePassword()} />
    </View>
  );
}
