import { View } from "react-native";
import { LARGE_FONT_SIZE } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { ButtonRow } from "../../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../../framework/kit/DialogFrame.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { DlgRezultatSantase } from "./DlgRezultatSantase.ts";

const Cell = ({ children }: { children: string }) => (
  <TranslatedText noTranslate textSize={LARGE_FONT_SIZE} style={{ flex: 1, textAlign: "center" }}>
    {children}
  </TranslatedText>
);

const Row = ({ cells }: { cells: readonly (string | number)[] }) => (
  <View style={{ flexDirection: "row" }}>
    {cells.map((text, i) => (
      <Cell key={i}>{String(text)}</Cell>
    ))}
  </View>
);

export function SantaseScore({ dialog }: { dialog: DlgRezultatSantase }) {
  useDrawable(dialog.game);
  const { Name, points, total } = dialog.game;
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  return (
    <DialogFrame
      title="Scoring"
      style={{
        position: "absolute",
        left: positionLeft + 120 * scale,
        top: positionTop + 80 * scale,
        width: 550 * scale,
      }}
    >
      <Row cells={Name.slice(1, 3)} />
      <Row cells={points} />
      <TranslatedText textSize={LARGE_FONT_SIZE} style={{ textAlign: "center" }}>
        Total
      </TranslatedText>
      <Row cells={total} />
      <ButtonRow buttons={[{ text: "OK", onPress: () => dialog.OnOK() }]} />
    </DialogFrame>
  );
}
