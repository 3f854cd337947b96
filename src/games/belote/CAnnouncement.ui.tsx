import { MEDIUM_FONT_SIZE } from "../../framework/AppConstants.ts";
import { ButtonRow } from "../../framework/kit/ButtonRow.tsx";
import { TableDialog } from "../../framework/table/TableDialog.tsx";
import { OptionRow } from "../../framework/kit/OptionRow.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { CAnnouncement } from "./CAnnouncement.ts";

export function Announcement({ dialog }: { dialog: CAnnouncement }) {
  useDrawable(dialog);
  return (
    <TableDialog title="Announcement" x={220} y={180} width={350}>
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
    </TableDialog>
  );
}
