import { memo, useEffect, useState } from "react";
import { Animated, Easing } from "react-native";
import { PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH, CARD_WIDTH } from "../../app/AppConstants.ts";
import { CPicture } from "../../app/kit/CPicture.tsx";
import { platformName } from "../../platform/device";

/** How long a card glides, in milliseconds, however far. */
const GLIDE = 220;
const SMALL = CARD_WIDTH / PLAYER_CARD_WIDTH;

interface Props {
  readonly image: string;
  /** Its upper left corner, in screen units. */
  readonly x: number;
  readonly y: number;
  readonly isLarge: boolean;
  readonly height: number;
}

/** A card that glides to each new place. Only cards with another place or picture are drawn again. */
export const Card = memo(function Card({ image, x, y, isLarge, height }: Props) {
  const size = isLarge ? 1 : SMALL;
  const place = useState(() => new Animated.ValueXY({ x, y }))[0];
  const growth = useState(() => new Animated.Value(size))[0];
  useEffect(() => {
    const glide = {
      duration: GLIDE,
      easing: Easing.bezier(0.2, 0.7, 0.3, 1),
      useNativeDriver: platformName !== "web",
    };
    Animated.timing(place, { ...glide, toValue: { x, y } }).start();
    Animated.timing(growth, { ...glide, toValue: size }).start();
  }, [place, growth, x, y, size]);
  return (
    <Animated.View
      style={{
        position: "absolute",
        zIndex: height,
        transformOrigin: "left top",
        transform: [{ translateX: place.x }, { translateY: place.y }, { scale: growth }],
      }}
    >
      <CPicture image={image} folder="files_2.0" m_Width={PLAYER_CARD_WIDTH} m_Height={PLAYER_CARD_HEIGHT} />
    </Animated.View>
  );
});
