import { View } from "react-native";
import { Cards } from "../../framework/cards/Cards.tsx";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import type { CBlato } from "./CBlato.ts";
import { shownCards } from "./shownCards.ts";

/** The own hand once more, over a dialog that asks about it. */
export function OwnCards({ game }: { game: CBlato }) {
  const { positionLeft, positionTop } = CGlobalSettings;
  return (
    <View style={{ position: "absolute", left: positionLeft, top: positionTop, pointerEvents: "none" }}>
      <Cards game={game} cards={shownCards(game).filter(({ isLarge, isOpen }) => isLarge && isOpen)} />
    </View>
  );
}
