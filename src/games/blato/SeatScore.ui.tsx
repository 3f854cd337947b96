import { Text, View } from "react-native";
import { GAME_WIDTH } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { inOrder } from "../../framework/numbers.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CBlato } from "./CBlato.ts";
import { PosTricks } from "./layout.ts";

const MADE = "#7CE38B";
const MORE = "#FFD65C";

/** What a seat has to make and has made, its score in this deal, and the cards that it may draw or has to give. */
export function SeatScore({ game, seat }: { game: CBlato; seat: number }) {
  const { scale } = CGlobalSettings;
  const { x, y } = PosTricks[seat];
  return (
    <View
      style={{
        position: "absolute",
        right: (GAME_WIDTH - x) * scale,
        top: y * scale,
        height: 24 * scale,
        flexDirection: "row",
        alignItems: "center",
        gap: 6 * scale,
        paddingHorizontal: 6 * scale,
        borderRadius: 6 * scale,
        backgroundColor: "rgba(0, 0, 0, 0.35)",
        pointerEvents: "none",
      }}
    >
      <Tricks quota={game.limithand(seat)} made={game.tricks[seat]} />
      <Label color="white">{`${inOrder(String(game.points(seat)))} ${Translation.t("p.")}`}</Label>
      <Debt cards={game.debt(seat)} />
    </View>
  );
}

const Label = ({ color, children }: { color: string; children: string }) => (
  <Text numberOfLines={1} style={{ fontSize: 15 * CGlobalSettings.scale, fontWeight: "bold", color }}>
    {children}
  </Text>
);

/** So much room has the row of tricks, however many there are. */
const ROOM = 96;
const GAP = 2;

/** A small card for each trick: those that are missing are empty, those above the quota golden. */
function Tricks({ quota, made }: { quota: number; made: number }) {
  const { scale } = CGlobalSettings;
  const count = Math.max(quota, made);
  const width = Math.min(9, ROOM / count - GAP);
  return (
    <View style={{ flexDirection: "row", gap: GAP * scale }}>
      {Array.from({ length: count }, (_, trick) => (
        <View
          key={trick}
          style={{
            width: width * scale,
            height: 15 * scale,
            borderRadius: 2 * scale,
            borderWidth: 1,
            borderColor: trick < quota ? "white" : MORE,
            backgroundColor: trick >= made ? "transparent" : trick < quota ? MADE : MORE,
          }}
        />
      ))}
    </View>
  );
}

/** Cards that the seat draws from others, or that they draw from it. */
function Debt({ cards }: { cards: number }) {
  if (cards === 0) return null;
  const { scale } = CGlobalSettings;
  const color = cards > 0 ? MADE : "#FF9C8A";
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: 3 * scale }}>
      <View
        style={{ width: 11 * scale, height: 15 * scale, borderRadius: 2 * scale, backgroundColor: color }}
      />
      <Label color={color}>{cards > 0 ? `+${cards}` : String(cards)}</Label>
    </View>
  );
}
