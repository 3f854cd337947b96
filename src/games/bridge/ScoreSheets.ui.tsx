import { useRef } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { LARGE_FONT_SIZE } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { ButtonRow } from "../../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../../framework/kit/DialogFrame.tsx";
import { TableRow } from "../../framework/kit/TableRow.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { CImpResult } from "./CImpResult.ts";
import type { CRubberResult } from "./CRubberResult.ts";
import { finalResult, impRows, rubberRows } from "./sheetRows.ts";
import { t } from "./words.ts";

/** All sizes are shares of the dialog's width. */
const rubberWidths = [105, 105, 390];
const impWidths = [75, 60, 60, 320];

const ROW = 26;
const FEWEST_ROWS = 4;

/** A table whose newest row is in sight. */
function Sheet({
  head,
  rows,
  widths,
  height,
  filled = 1,
}: {
  head: readonly string[];
  rows: readonly (readonly string[])[];
  widths: readonly number[];
  /** The share of the window that its rows take at most. */
  height: number;
  /** The share of its rows that has a score. */
  filled?: number;
}) {
  const list = useRef<ScrollViewInstance>(null);
  const room = height * CGlobalSettings.WindowHeight;
  return (
    <>
      <TableRow head cells={head} widths={widths} height={ROW} />
      <ScrollView
        ref={list}
        onContentSizeChange={(_, length) =>
          list.current?.scrollTo({ y: Math.max(0, filled * length - room), animated: false })
        }
        style={{ minHeight: Math.min(room, FEWEST_ROWS * ROW), maxHeight: room, backgroundColor: "white" }}
      >
        {rows.map((cells, i) => (
          <TableRow key={i} cells={cells} widths={widths} odd={i % 2 === 1} height={ROW} />
        ))}
      </ScrollView>
    </>
  );
}

/** A rubber: premiums above the line, contracts below it. */
export function RubberSheet({ dialog }: { dialog: CRubberResult }) {
  useDrawable(dialog);
  const { scale } = CGlobalSettings;
  const { up, under } = rubberRows(dialog);
  return (
    <DialogFrame title="Scoring" style={{ width: 700 * scale }}>
      <Sheet head={["S/N", "E/W", ""]} rows={up} widths={rubberWidths} height={0.27} />
      <View style={{ height: 4 * scale }} />
      <Sheet head={["S/N", "E/W", ""]} rows={under} widths={rubberWidths} height={0.27} />
      {dialog.isOver && (
        <TranslatedText
          noTranslate
          textSize={LARGE_FONT_SIZE}
          style={{ textAlign: "center", fontWeight: "bold" }}
        >
          {finalResult(dialog)}
        </TranslatedText>
      )}
      <ButtonRow buttons={[{ text: "OK", onPress: () => dialog.OnOK() }]} />
    </DialogFrame>
  );
}

/** An IMP match, deal by deal. */
export function ImpSheet({ dialog }: { dialog: CImpResult }) {
  useDrawable(dialog);
  const rows = impRows(dialog.game);
  return (
    <DialogFrame title="Scoring" style={{ width: 750 * CGlobalSettings.scale }}>
      <Sheet
        head={[t("Zone"), "S/N", "E/W", t("Current Result")]}
        rows={rows}
        widths={impWidths}
        height={0.6}
        filled={dialog.result1.length / rows.length}
      />
      <ButtonRow buttons={[{ text: "OK", onPress: () => dialog.OnOK() }]} />
    </DialogFrame>
  );
}
