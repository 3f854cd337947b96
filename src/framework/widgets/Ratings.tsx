import { View } from "react-native";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { nameScale } from "./CNamePlates.tsx";
import type { CMain } from "../CMain.ts";

/** From here on the bar is full. */
const FULL = 100;

/** A bar under each name at an online table: the longer the green, the better the player. */
export function Ratings({ game }: { game: CMain }) {
  const { scale, show_rating } = CGlobalSettings;
  if (!game.OP || !show_rating) return null;
  const thickness = Math.max(scale, 1);
  return game.rating.map((rating, seat) => {
    if (seat < 1 || seat > game.Players || game.Name[seat] === "" || rating < 0) return null;
    const { x, y } = game.NamePos[seat];
    return (
      <View
        key={seat}
        style={{
          position: "absolute",
          left: (x - 4) * scale,
          top: (y + 5) * scale - 13 * nameScale(game.Name[seat]),
          width: 50 * scale + 2,
          height: thickness + 2,
          backgroundColor: "red",
          borderWidth: 1,
          borderColor: "black",
          pointerEvents: "none",
        }}
      >
        <View
          style={{ width: (Math.min(rating, FULL) / 2) * scale, height: thickness, backgroundColor: "green" }}
        />
      </View>
    );
  });
}
