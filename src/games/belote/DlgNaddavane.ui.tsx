import { View } from "react-native";
import { EXTRA_LARGE_FONT_SIZE } from "../../app/AppConstants.ts";
import { CGlobalSettings } from "../../app/CGlobalSettings.ts";
import { AppButton } from "../../app/kit/AppButton.tsx";
import { DialogFrame } from "../../app/kit/DialogFrame.tsx";
import { bidName } from "../../framework/bidNames.ts";
import { useDrawable } from "../../framework/useDrawable.ts";
import { type DlgNaddavane, DOUBLE, PASS, REDOUBLE } from "./DlgNaddavane.ts";

const rows = [[1, 2, 3, 4], [5, 6, DOUBLE, REDOUBLE], [PASS]] as const;

function pictureOf(bid: number): string | undefined {
  if (bid === PASS) return undefined;
  if (bid === DOUBLE) return "bid/7-n1.png";
  return bid === REDOUBLE ? "bid/8-n2.png" : `bid/${bid}-n.png`;
}

/** Lies above the own hand, which the user looks at while he thinks. */
export function Bidding({ dialog }: { dialog: DlgNaddavane }) {
  useDrawable(dialog);
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  return (
    <DialogFrame
      title="Bidding"
      style={{
        position: "absolute",
        left: positionLeft + 20 * scale,
        top: positionTop + 80 * scale,
        width: 750 * scale,
      }}
    >
      {rows.map((bids) => (
        <View key={bids[0]} style={{ flexDirection: "row" }}>
          {bids.map((bid) => (
            <AppButton
              key={bid}
              text={bidName(bid)}
              image={pictureOf(bid)}
              imageWidth={30}
              imageHeight={30}
              textSize={EXTRA_LARGE_FONT_SIZE}
              disabled={!dialog.allows(bid)}
              onPress={() => dialog.say(bid)}
              containerStyle={{ flex: 1, height: 72 * scale, marginHorizontal: 6 * scale }}
            />
          ))}
        </View>
      ))}
    </DialogFrame>
  );
}
