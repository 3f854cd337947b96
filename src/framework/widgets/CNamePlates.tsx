import { Text } from "../../platform/Text";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import type { CPoint } from "../geometry.ts";
import { AroundText, textScale } from "./SurfaceText.tsx";

const LINE = "rgb(44, 35, 29)";

/** The names at their seats. */
export function CNamePlates({ name, position }: { name: readonly string[]; position: readonly CPoint[] }) {
  return name.map(
    (text, seat) =>
      seat > 0 &&
      text !== "" &&
      text !== "*" &&
      position[seat].x > 7 &&
      position[seat].y > 4 && (
        <CNamePlate key={seat} text={text} x={position[seat].x - 7} y={position[seat].y + 9} />
      ),
  );
}

/** A longer name would lie under the cards or the board. */
const LETTERS = 8;
export const nameScale = (name: string): number => textScale(13, name, LETTERS);

function CNamePlate({ text, x, y }: { text: string; x: number; y: number }) {
  const scale = nameScale(text);
  const end = { m_Width: 7 * scale, m_Height: 26 * scale, noScale: true };
  return (
    <AroundText x={x} top={y * CGlobalSettings.scale - 13 * scale}>
      <CPicture image="names/left.png" {...end} />
      <Text
        numberOfLines={1}
        style={{
          fontSize: 13 * scale,
          lineHeight: 20 * scale,
          fontWeight: "bold",
          color: "black",
          backgroundColor: "rgb(232, 230, 179)",
          borderColor: LINE,
          // As thick as the line of the ends.
          borderTopWidth: scale,
          borderBottomWidth: scale,
          marginHorizontal: -2 * scale,
          paddingHorizontal: 2 * scale,
        }}
      >
        {text}
      </Text>
      <CPicture image="names/right.png" {...end} />
    </AroundText>
  );
}
