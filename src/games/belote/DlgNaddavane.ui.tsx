import { View } from "react-native";
import { LEAST_BUTTON, MEDIUM_FONT_SIZE } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { AppButton } from "../../framework/kit/AppButton.tsx";
import { TableDialog } from "../../framework/table/TableDialog.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { bidName, GameName } from "../../framework/bidNames.ts";
import { useDrawable } from "../../framework/useDrawable.ts";
import { OwnCards } from "../../framework/cards/OwnCards.tsx";
import type { DlgNaddavane } from "./DlgNaddavane.ts";
import { shownCards } from "./shownCards.ts";
import { DOUBLE, PASS, REDOUBLE } from "./table.ts";

const rows = [[1, 2, 3, 4], [5, 6, DOUBLE, REDOUBLE], [PASS]] as const;

function pictureOf(bid: number): string | undefined {
  if (bid === PASS) return undefined;
  if (bid === DOUBLE) return "bid/7-n1.png";
  return bid === REDOUBLE ? "bid/8-n2.png" : `bid/${bid}-n.png`;
}

/** Lies over the bids of the others and above the own hand, which stays in the light. */
export function Bidding({ dialog }: { dialog: DlgNaddavane }) {
  useDrawable(dialog);
  const { scale } = CGlobalSettings;
  return (
    <>
      <TableDialog title="Bidding" x={20} y={80} width={750}>
        <Said dialog={dialog} />
        {rows.map((bids) => (
          <View key={bids[0]} style={{ flexDirection: "row" }}>
            {bids.map((bid) => (
              <AppButton
                key={bid}
                text={bidName(bid)}
                image={pictureOf(bid)}
                imageWidth={30}
                imageHeight={30}
                lines={2}
                disabled={!dialog.allows(bid)}
                onPress={() => dialog.say(bid)}
                containerStyle={{
                  flex: 1,
                  height: Math.max(72 * scale, LEAST_BUTTON),
                  marginHorizontal: 4 * scale,
                }}
              />
            ))}
          </View>
        ))}
      </TableDialog>
      <OwnCards game={dialog.game} cards={shownCards(dialog.game)} />
    </>
  );
}

const Said = ({ dialog }: { dialog: DlgNaddavane }) => (
  <View style={{ flexDirection: "row", justifyContent: "space-evenly" }}>
    {dialog.choices.said.map(({ name, bid }, i) => (
      <TranslatedText key={i} noTranslate textSize={MEDIUM_FONT_SIZE} style={{ fontWeight: "bold" }}>
        {`${name}: ${GameName(bid)}`}
      </TranslatedText>
    ))}
  </View>
);
