import type { ReactNode } from "react";
import { View } from "react-native";
import { EXTRA_LARGE_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { ButtonRow } from "../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import type { Dlg432Players } from "./Dlg432Players.ts";
import { ChoiceField } from "./lobby/ChoiceField.tsx";

/** The seats of a new table lie as they will at the table, the user's own at the bottom. */
export function SeatChoice({ dialog }: { dialog: Dlg432Players }) {
  useDrawable(dialog);
  const { scale } = CGlobalSettings;
  const { top, sides } = dialog.places;
  return (
    <DialogFrame title={dialog.Title} noTranslate style={{ width: Math.max(750 * scale, 480) }}>
      <View style={{ padding: 16 * scale, gap: 28 * scale }}>
        {top && (
          <Row>
            <Seat dialog={dialog} seat={top} />
          </Row>
        )}
        {sides && (
          <Row>
            {sides.map((seat) => (
              <Seat key={seat} dialog={dialog} seat={seat} />
            ))}
          </Row>
        )}
        <TranslatedText
          noTranslate
          textSize={EXTRA_LARGE_FONT_SIZE}
          style={{ textAlign: "center", fontWeight: "bold" }}
        >
          {dialog.m_pl1}
        </TranslatedText>
      </View>
      <ButtonRow
        buttons={[
          { text: "Exit", onPress: () => dialog.OnCancel() },
          { text: "Ignore Players", onPress: () => dialog.OnIgnorePlayers() },
          { text: "Start", onPress: () => dialog.OnStart() },
        ]}
      />
    </DialogFrame>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: "row", justifyContent: "space-around" }}>{children}</View>
);

const Seat = ({ dialog, seat }: { dialog: Dlg432Players; seat: number }) => (
  <ChoiceField
    name={`Player${seat}`}
    choices={dialog.choices.map((user) => ({ value: user, label: user }))}
    chosen={dialog.Name[seat]}
    onChoose={(user) => dialog.OnSelchangePlayer(seat, user)}
    width={Math.max(190 * CGlobalSettings.scale, 140)}
  />
);
