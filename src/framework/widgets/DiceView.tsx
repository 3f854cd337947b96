import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";

interface Props {
  /** The design's number. */
  readonly dc: number;
  readonly value: number;
  /** Its value has been moved: the die is dimmed. */
  readonly used: boolean;
  readonly m_x?: number;
  readonly m_y?: number;
}

export const DiceView = ({ dc, value, used, m_x, m_y }: Props) => (
  <CPicture
    image={`backgammon/dice/${dc}/${used ? "_" : ""}${value}.png`}
    folder="files_2.0"
    m_x={m_x}
    m_y={m_y}
    m_Width={CGlobalSettings.diceWidth}
    m_Height={CGlobalSettings.diceHeight}
  />
);
