import { ScrollView, View } from "react-native";
import { useDrawable } from "./useDrawable.ts";
import { LARGE_FONT_SIZE } from "./AppConstants.ts";
import type { CMessageBox } from "./boxes.ts";
import { CGlobalSettings } from "./CGlobalSettings.ts";
import { AppButton } from "./kit/AppButton.tsx";
import { DialogFrame } from "./kit/DialogFrame.tsx";
import { TranslatedText } from "./kit/TranslatedText.tsx";

/** Each later box lies so much higher, that all can be seen. */
const STEP = 80;

export function MessageBox({ box }: { box: CMessageBox }) {
  useDrawable(box);
  const { scale, WindowHeight } = CGlobalSettings;
  return (
    <DialogFrame
      title={box.title}
      noTranslate
      isMessage
      lift={Math.min(STEP * box.slot, 0.3 * WindowHeight)}
      style={{ width: Math.max(750 * scale, 340) }}
    >
      <ScrollView style={{ flexGrow: 0 }}>
        <TranslatedText
          noTranslate
          textSize={LARGE_FONT_SIZE}
          style={{ textAlign: "center", margin: 16 * scale }}
        >
          {box.text}
        </TranslatedText>
      </ScrollView>
      <View style={{ flexDirection: "row", marginBottom: 8 * scale }}>
        {box.asks ? (
          <>
            <AppButton text="Yes" containerStyle={{ flex: 1 }} onPress={() => box.press(true)} />
            <AppButton text="No" containerStyle={{ flex: 1 }} onPress={() => box.press(false)} />
          </>
        ) : (
          <AppButton text="OK" containerStyle={{ flex: 1 }} onPress={() => box.press(false)} />
        )}
      </View>
      {box.runs && (
        <TranslatedText noTranslate style={{ textAlign: "center", marginBottom: 6 * scale }}>
          {String(box.time)}
        </TranslatedText>
      )}
    </DialogFrame>
  );
}
