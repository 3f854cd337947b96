import { memo } from "react";
import { View } from "react-native";
import { CARD_WIDTH, PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import type { CCardGame } from "./CCardGame.ts";
import { Gliding } from "./Gliding";
import type { ShownCard } from "./ShownCard.ts";

const SMALL = CARD_WIDTH / PLAYER_CARD_WIDTH;

interface Props {
  readonly image: string;
  /** Its upper left corner, in screen units. */
  readonly x: number;
  readonly y: number;
  readonly isLarge: boolean;
  readonly isGone: boolean;
  readonly height: number;
}

/** Only cards with another place or picture are drawn again. */
const Card = memo(({ image, x, y, isLarge, isGone, height }: Props) => (
  <Gliding x={x} y={y} scale={isLarge ? 1 : SMALL} opacity={isGone ? 0 : 1} zIndex={height}>
    <CPicture image={image} folder="files_2.0" m_Width={PLAYER_CARD_WIDTH} m_Height={PLAYER_CARD_HEIGHT} />
  </Gliding>
));

export function Cards({ game, cards }: { game: CCardGame; cards: readonly ShownCard[] }) {
  const { scale } = CGlobalSettings;
  const { face, back, grab } = game.design;
  // In an order that never changes: a browser takes what is moved within a list out of its flight.
  const inOrder = [...cards].sort((a, b) => a.face - b.face);
  return (
    <View style={{ position: "absolute", zIndex: 0 }}>
      {inOrder.map((card) => (
        <Card
          key={card.face}
          image={card.isOpen ? `cards/${face}/${card.face}.gif` : `cards/${back}/${grab}.gif`}
          x={card.x * scale}
          y={card.y * scale}
          isLarge={card.isLarge}
          isGone={card.isGone}
          height={card.height}
        />
      ))}
    </View>
  );
}
