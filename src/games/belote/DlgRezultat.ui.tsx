import { View } from "react-native";
import { LARGE_FONT_SIZE, MEDIUM_FONT_SIZE } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { ButtonRow } from "../../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../../framework/kit/DialogFrame.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgRezultat } from "./DlgRezultat.ts";
import { inOrder } from "../../framework/numbers.ts";

/** Partners stand together; the first shows the word, the second the points of both. */
const order = [1, 3, 2, 4];

function Cell({ text, faint = false }: { text: string; faint?: boolean }) {
  const { scale } = CGlobalSettings;
  return (
    <View
      style={{
        flex: 1,
        justifyContent: "center",
        minHeight: 40 * scale,
        padding: 6 * scale,
        borderWidth: 0.5,
        borderColor: "rgba(255, 255, 255, 0.35)",
      }}
    >
      <TranslatedText
        noTranslate
        textSize={MEDIUM_FONT_SIZE}
        color={faint ? "#888888" : "white"}
        style={{ textAlign: "left" }}
      >
        {text}
      </TranslatedText>
    </View>
  );
}

/** How the deal was scored: what each seat had, and what both sides get. */
export function DealScoring({ dialog }: { dialog: DlgRezultat }) {
  useDrawable(dialog);
  const { scale } = CGlobalSettings;
  const { lines, points, gamePoints, m_info } = dialog;
  return (
    <DialogFrame title="Scoring" style={{ width: 790 * scale }}>
      {order.map((seat) => {
        const line = lines[seat - 1];
        if (!line) return null;
        const total = seat < 3 ? Translation.t("Total") : String(points[seat === 3 ? 0 : 1]);
        return (
          <View key={seat} style={{ flexDirection: "row" }}>
            <Cell text={line.name} />
            <Cell text={line.belotes} />
            {line.declarations.map(({ text, counts }, place) => (
              <Cell key={place} text={text} faint={!counts} />
            ))}
            <Cell text={total} />
          </View>
        );
      })}
      <TranslatedText
        noTranslate
        textSize={LARGE_FONT_SIZE}
        style={{ textAlign: "center", fontWeight: "bold", marginTop: 10 * scale }}
      >
        {`${Translation.t("Scoring")} ${inOrder(gamePoints.join(" - "))} ${m_info}`}
      </TranslatedText>
      <ButtonRow buttons={[{ text: "OK", onPress: () => dialog.OnOK() }]} />
    </DialogFrame>
  );
}
