import { Text } from "react-native";
import { MEDIUM_FONT_SIZE } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { CPicture } from "../kit/CPicture.tsx";
import { type Bid, type BidMark, bidMarks, levelColor } from "./bidMarks.ts";

const OPACITY = 0.78;

function Mark({ mark, width = 20 }: { mark: BidMark | undefined; width?: number }) {
  return (
    mark && (
      <CPicture
        image={mark.image}
        folder="files_2.0"
        m_x={mark.x}
        m_y={mark.y}
        m_Width={width}
        m_Height={20}
        opacity={OPACITY}
      />
    )
  );
}

/** Contract, double and redouble beside the hands. */
export function CBidMarker(bid: Bid) {
  const { contract, double, redouble } = bidMarks(bid);
  const { scale } = CGlobalSettings;
  return (
    <>
      <Mark mark={contract} width={bid.game === "Bridge" ? 32 : 20} />
      {contract && bid.level && (
        <Text
          style={{
            position: "absolute",
            left: contract.x * scale,
            top: contract.y * scale,
            width: 12 * scale,
            lineHeight: 20 * scale,
            fontSize: MEDIUM_FONT_SIZE * scale,
            fontWeight: "bold",
            textAlign: "center",
            color: levelColor(bid.Naddavane),
          }}
        >
          {bid.level}
        </Text>
      )}
      <Mark mark={double} />
      <Mark mark={redouble} />
    </>
  );
}
