import { CPicture } from "../kit/CPicture.tsx";
import type { CMain } from "../CMain.ts";

/** Points at the seat that takes the trick. In a game for two the upper seat is the second one. */
export function TurnArrow({ game, seat }: { game: CMain; seat: number }) {
  const place = game.Players === 2 && seat === 2 ? 3 : seat;
  const direction = ["", "down", "right", "up", "left"][place];
  if (!direction) return null;
  const upright = place === 1 || place === 3;
  return (
    <CPicture
      image={`arrow/${direction}.png`}
      m_x={game.StrelkaPos[place].x}
      m_y={game.StrelkaPos[place].y}
      m_Width={upright ? 26 : 33}
      m_Height={upright ? 33 : 26}
    />
  );
}

/** Stands before the name of the seat on turn. */
export const TurnMarker = ({ x, y }: { x: number; y: number }) => (
  <CPicture image="arrow/who.png" m_x={x - 23} m_y={y} m_Width={17} m_Height={13} />
);
