import { View } from "react-native";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import type { CCardGame } from "./CCardGame.ts";
import { Cards } from "./Cards.tsx";
import type { ShownCard } from "./ShownCard.ts";

/** The own hand once more, over a dialog that asks about it. */
export function OwnCards({ game, cards }: { game: CCardGame; cards: readonly ShownCard[] }) {
  const { positionLeft, positionTop } = CGlobalSettings;
  return (
    <View style={{ position: "absolute", left: positionLeft, top: positionTop, pointerEvents: "none" }}>
      <Cards game={game} cards={cards.filter(({ isLarge, isOpen }) => isLarge && isOpen)} />
    </View>
  );
}
