import { Pressable, ScrollView, View } from "react-native";
import { languageNames } from "../translations/languages.ts";
import { EXTRA_LARGE_FONT_SIZE, SUPER_EXTRA_LARGE_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { AppButton } from "../framework/kit/AppButton.tsx";
import { Coming } from "../framework/kit/Coming.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { LanguageFlag } from "../framework/kit/LanguageFlag.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import type { LanguagePickerDlg } from "./LanguagePickerDlg.ts";

export function LanguagePicker({ dialog }: { dialog: LanguagePickerDlg }) {
  useDrawable(dialog);
  return (
    <DialogFrame
      title="Select Language"
      noTranslate
      style={{ width: Math.max(400, 270 * CGlobalSettings.scale), height: "96%" }}
    >
      <ScrollView style={{ flex: 1 }}>
        {languageNames.map((name) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            onPress={() => void dialog.changeLanguage(name)}
            style={({ pressed }) => ({
              flexDirection: "row",
              alignItems: "center",
              justifyContent: "space-between",
              height: 56,
              paddingHorizontal: 24,
              opacity: pressed ? 0.5 : 1,
            })}
          >
            <TranslatedText noTranslate scaleText={false} textSize={SUPER_EXTRA_LARGE_FONT_SIZE}>
              {name}
            </TranslatedText>
            <LanguageFlag language={name} large />
          </Pressable>
        ))}
      </ScrollView>
      <View style={{ marginVertical: 6 }}>
        <AppButton text="Close" textSize={EXTRA_LARGE_FONT_SIZE} onPress={() => dialog.OnOK()} />
      </View>
      {dialog.isComing && <Coming />}
    </DialogFrame>
  );
}
