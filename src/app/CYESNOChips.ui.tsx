import { Translation } from "../translations/Translation.ts";
import { LARGE_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import type { CYESNOChips } from "./CYESNOChips.ts";
import { ButtonRow } from "../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";

export function ChipsQuestion({ dialog }: { dialog: CYESNOChips }) {
  const price = dialog.chips ? `${dialog.chips} ` : "";
  const cost = `${price}${Translation.t("Chips")} ${Translation.t("will be deducted from your account.")}`;
  return (
    <DialogFrame
      title={dialog.title}
      noTranslate
      style={{ width: Math.max(560 * CGlobalSettings.scale, 340) }}
    >
      {[dialog.info, cost].map((text) => (
        <TranslatedText
          key={text}
          noTranslate
          textSize={LARGE_FONT_SIZE}
          style={{ textAlign: "center", margin: 8 }}
        >
          {text}
        </TranslatedText>
      ))}
      <ButtonRow
        buttons={[
          { text: "Yes", onPress: () => dialog.OnOk() },
          { text: "No", onPress: () => dialog.OnCancel() },
        ]}
      />
    </DialogFrame>
  );
}
