import { View } from "react-native";
import { LARGE_FONT_SIZE } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { ButtonRow } from "../../framework/kit/ButtonRow.tsx";
import { TableDialog } from "../../framework/table/TableDialog.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { DlgRezultatSantase } from "./DlgRezultatSantase.ts";

const PADDING = 6;

/** A value for each player. */
const Row = ({ values, isBold = false }: { values: readonly (string | number)[]; isBold?: boolean }) => (
  <View style={{ flexDirection: "row", paddingVertical: PADDING * CGlobalSettings.scale }}>
    {values.map((value, i) => (
      <TranslatedText
        key={i}
        noTranslate
        textSize={LARGE_FONT_SIZE}
        style={{ flex: 1, textAlign: "center", fontWeight: isBold ? "bold" : "normal" }}
      >
        {String(value)}
      </TranslatedText>
    ))}
  </View>
);

export function SantaseScore({ dialog }: { dialog: DlgRezultatSantase }) {
  useDrawable(dialog.game);
  const { Name, points, total } = dialog.game;
  const { scale } = CGlobalSettings;
  return (
    <TableDialog title="Scoring" x={120} y={80} width={550}>
      <Row values={Name.slice(1, 3)} isBold />
      <Row values={points} />
      <View
        style={{ borderTopWidth: 1, borderColor: "rgba(255, 255, 255, 0.35)", paddingTop: PADDING * scale }}
      >
        <TranslatedText textSize={LARGE_FONT_SIZE} style={{ textAlign: "center" }}>
          Total
        </TranslatedText>
      </View>
      <Row values={total} isBold />
      <ButtonRow buttons={[{ text: "OK", onPress: () => dialog.OnOK() }]} />
    </TableDialog>
  );
}
