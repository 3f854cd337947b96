import { ScrollView, View } from "react-native";
import { useDrawable } from "../framework/useDrawable.ts";
import { Translation } from "../translations/Translation.ts";
import { inOrder } from "../framework/numbers.ts";
import { GAME_HEIGHT, LARGE_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import type { DlgStatistika } from "./DlgStatistika.ts";
import { AppButton } from "../framework/kit/AppButton.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { TableRow } from "../framework/kit/TableRow.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";

/** At the end of a description. */
const SCORE = /-?\d+(?: - -?\d+)+$/;

const Count = ({ label, count }: { label: string; count: number }) => (
  <TranslatedText noTranslate textSize={LARGE_FONT_SIZE} style={{ flex: 1, textAlign: "center" }}>
    {`${Translation.t(label)} : ${count}`}
  </TranslatedText>
);

export function LocalResults({ dialog }: { dialog: DlgStatistika }) {
  useDrawable(dialog);
  const { scale } = CGlobalSettings;
  return (
    <DialogFrame title="Statistics" style={{ width: 750 * scale }}>
      <TableRow head cells={[Translation.t("Game")]} widths={[1]} />
      <ScrollView style={{ height: 0.62 * GAME_HEIGHT * scale, backgroundColor: "white" }}>
        {dialog.tableData.map((text, i) => (
          <TableRow key={i} cells={[text.replace(SCORE, inOrder)]} widths={[1]} odd={i % 2 === 1} />
        ))}
      </ScrollView>
      <View style={{ flexDirection: "row", alignItems: "center" }}>
        <Count label="Wins" count={dialog.m_pob} />
        <Count label="Losses" count={dialog.m_zag} />
        <AppButton text="Delete" containerStyle={{ flex: 1 }} onPress={() => dialog.Delete()} />
        <AppButton text="OK" containerStyle={{ flex: 1 }} onPress={() => dialog.OnOK()} />
      </View>
    </DialogFrame>
  );
}
