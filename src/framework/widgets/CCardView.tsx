import { CARD_HEIGHT, CARD_WIDTH, PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../AppConstants.ts";
import { CPicture } from "../kit/CPicture.tsx";

/** `big` cards are those of the own hand and of tricks; `middle` lies halfway to the small ones. */
export type CardSize = "small" | "middle" | "big" | "lying";

const sizes: Readonly<Record<CardSize, readonly [width: number, height: number]>> = {
  small: [CARD_WIDTH, CARD_HEIGHT],
  middle: [(CARD_WIDTH + PLAYER_CARD_WIDTH) / 2, (CARD_HEIGHT + PLAYER_CARD_HEIGHT) / 2],
  big: [PLAYER_CARD_WIDTH, PLAYER_CARD_HEIGHT],
  lying: [CARD_HEIGHT, CARD_WIDTH],
};

interface Props {
  readonly image: string;
  readonly m_x: number;
  readonly m_y: number;
  readonly size?: CardSize;
}

export function CCardView({ image, m_x, m_y, size = "small" }: Props) {
  const [width, height] = sizes[size];
  const large = size === "big" || size === "middle";
  return (
    <CPicture
      image={image}
      folder={large ? "files_2.0" : undefined}
      m_x={m_x}
      m_y={m_y}
      m_Width={width}
      m_Height={height}
    />
  );
}
