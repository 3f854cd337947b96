import { View } from "react-native";
import { LEAST_BUTTON } from "../../framework/AppConstants.ts";
import { bidName } from "../../framework/bidNames.ts";
import { OwnCards } from "../../framework/cards/OwnCards.tsx";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { AppButton } from "../../framework/kit/AppButton.tsx";
import { TableDialog } from "../../framework/table/TableDialog.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { DlgObiaviavaneBla } from "./DlgObiaviavaneBla.ts";
import { shownCards } from "./shownCards.ts";
import { PASS } from "./table.ts";

const rows = [
  [1, 2, 3],
  [4, 5, PASS],
] as const;

/** Lies above the own hand, which stays in the light. */
export function GameChoice({ dialog }: { dialog: DlgObiaviavaneBla }) {
  useDrawable(dialog);
  const { scale } = CGlobalSettings;
  return (
    <>
      <TableDialog title="Announcement" x={20} y={80} width={750}>
        {rows.map((choices) => (
          <View key={choices[0]} style={{ flexDirection: "row" }}>
            {choices.map((choice) => (
              <AppButton
                key={choice}
                text={bidName(choice)}
                image={choice === PASS ? undefined : `bid/${choice}-n.png`}
                imageWidth={30}
                imageHeight={30}
                disabled={!dialog.allows(choice)}
                onPress={() => dialog.choose(choice)}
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
