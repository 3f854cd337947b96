import { useRef } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { GAME_HEIGHT, LARGE_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { AppButton } from "../kit/AppButton.tsx";
import { DialogFrame } from "../kit/DialogFrame.tsx";
import { TableRow } from "../kit/TableRow.tsx";
import { TranslatedText } from "../kit/TranslatedText.tsx";
import { useDrawable } from "../useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgORezultat } from "./DlgORezultat.ts";
import { inOrder } from "../numbers.ts";

/** Two figures fit into it, also beside three names on a small phone. */
const NUMBER = 60;
const SIDE = 215;
const ROW = 30;

/** The match so far, deal by deal, and the matches of this table: beside it or, in an upright window, below. */
export function MatchScore({ dialog }: { dialog: DlgORezultat }) {
  useDrawable(dialog);
  const list = useRef<ScrollViewInstance>(null);
  const { isUpright, scale } = CGlobalSettings;
  const { orez, m_rez1, m_rez2, m_rez3, sides } = dialog;
  const totals = sides.length === 3 ? [m_rez1, m_rez2, m_rez3] : [m_rez1, m_rez2];
  const widths = [NUMBER, ...sides.map(() => SIDE)];
  return (
    <DialogFrame title="Scoring" style={{ width: (isUpright ? 835 : 750) * scale }}>
      <View style={{ flexDirection: isUpright ? "column" : "row" }}>
        <View style={{ width: isUpright ? "100%" : 470 * scale }}>
          <TableRow
            head
            cells={["", ...sides.map((names) => names.join(` ${Translation.t("and")} `))]}
            widths={widths}
          />
          <ScrollView
            ref={list}
            onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
            style={{ height: 0.62 * GAME_HEIGHT * scale, backgroundColor: "white" }}
          >
            {orez.map((points, deal) => (
              <TableRow
                key={deal}
                cells={[deal + 1, ...points].map(String)}
                widths={widths}
                odd={deal % 2 === 1}
                height={ROW}
              />
            ))}
          </ScrollView>
        </View>
        <View
          style={{
            flexGrow: 1,
            flexShrink: 1,
            justifyContent: "center",
            gap: 12 * scale,
            paddingVertical: 12 * scale,
          }}
        >
          <Count label="Won Games" count={dialog.m_pobedi} />
          <Count label="Lost Games" count={dialog.m_zagubi} />
        </View>
      </View>
      <View style={{ flexDirection: "row", alignItems: "center" }}>
        <TranslatedText
          noTranslate
          textSize={LARGE_FONT_SIZE}
          style={{ flex: 1, textAlign: "center", fontWeight: "bold" }}
        >
          {`${Translation.t("Scoring")}: ${inOrder(totals.join(" - "))}`}
        </TranslatedText>
        <AppButton text="OK" containerStyle={{ flex: 1 }} onPress={() => dialog.OnOK()} />
      </View>
    </DialogFrame>
  );
}

const Count = ({ label, count }: { label: string; count: number }) => (
  <TranslatedText noTranslate textSize={LARGE_FONT_SIZE} style={{ textAlign: "center" }}>
    {`${Translation.t(label)} : ${count}`}
  </TranslatedText>
);
