import { MEDIUM_FONT_SIZE } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { ButtonRow } from "../../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../../framework/kit/DialogFrame.tsx";
import { OptionRow } from "../../framework/kit/OptionRow.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { CAnnouncement } from "./CAnnouncement.ts";

export function Announcement({ dialog }: { dialog: CAnnouncement }) {
  useDrawable(dialog);
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  return (
    <DialogFrame
      title="Announcement"
      style={{
        position: "absolute",
        left: positionLeft + 220 * scale,
        top: positionTop + 180 * scale,
        width: 350 * scale,
      }}
    >
      {dialog.rows.map(
        ({ text, announced }, row) =>
          text !== "" && (
            <OptionRow key={row} mark="switch" checked={announced} onPress={() => dialog.toggle(row)}>
              <TranslatedText noTranslate textSize={MEDIUM_FONT_SIZE}>
                {text}
              </TranslatedText>
            </OptionRow>
          ),
      )}
      <ButtonRow buttons={[{ text: "OK", onPress: () => dialog.Exit() }]} textSize={MEDIUM_FONT_SIZE} />
    </DialogFrame>
  );
}
