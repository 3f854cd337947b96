import { View } from "react-native";
import { Text } from "../../platform/Text";
import { GAME_WIDTH } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { inOrder } from "../../framework/numbers.ts";
import { Translation } from "../../translations/Translation.ts";
import type { CBlato } from "./CBlato.ts";
import { PosTricks } from "./layout.ts";
import { Phase } from "./phases.ts";
import { seats } from "./table.ts";

const MADE = "#7CE38B";
const MORE = "#FFD65C";

/** What a seat has to make and has made, its score in this deal, and the cards that it may draw or has to give. */
export function SeatScore({ game, seat }: { game: CBlato; seat: number }) {
  const { scale } = CGlobalSettings;
  const { x, y } = PosTricks[seat];
  return (
    <View style={{ position: "absolute", right: (GAME_WIDTH - x) * scale, top: y * scale }}>
      <Score game={game} seat={seat} scale={scale} />
    </View>
  );
}

/** Below the cards and the choice of the trumps. */
const BELOW = 820;

/** A window with much room below the table is narrow, and the table small: there the score can be read. */
export const hasRoomBelow = (): boolean => CGlobalSettings.WindowHeight >= 1350 * CGlobalSettings.scale;

/** Of its longest line, with the room at its left. */
const WIDTH = 328;

/** The score of the match, and once more that of the deal. On the narrowest phones it is smaller. */
export const ScoreBelow = ({ game, total }: { game: CBlato; total: string }) => (
  <View
    style={{
      position: "absolute",
      left: 12,
      top: BELOW * CGlobalSettings.scale,
      transform: [
        { scale: Math.min(1, (CGlobalSettings.WindowWidth - CGlobalSettings.positionLeft) / WIDTH) },
      ],
      transformOrigin: "left top",
      gap: 6,
      pointerEvents: "none",
    }}
  >
    <View style={{ height: 24, marginLeft: 32, justifyContent: "center" }}>
      <Label color="white" scale={1}>
        {total}
      </Label>
    </View>
    {game.Faza !== Phase.dealing && seats.map((seat) => <SeatLine key={seat} game={game} seat={seat} />)}
  </View>
);

const SeatLine = ({ game, seat }: { game: CBlato; seat: number }) => (
  <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
    <View style={{ width: 24, height: 24 }}>
      {seat === game.KoiZapochva && game.Naddavane > 0 && (
        <CPicture
          image={`bid/${game.Naddavane}-n.png`}
          folder="files_2.0"
          m_Width={24}
          m_Height={24}
          noScale
        />
      )}
    </View>
    <View style={{ width: 104 }}>
      <Label color="white" scale={1}>
        {game.Name[seat]}
      </Label>
    </View>
    <Score game={game} seat={seat} scale={1} />
  </View>
);

const Score = ({ game, seat, scale }: { game: CBlato; seat: number; scale: number }) => (
  <View
    style={{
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
    <Tricks quota={game.limithand(seat)} made={game.tricks[seat]} scale={scale} />
    <Label color="white" scale={scale}>
      {`${inOrder(String(game.points(seat)))} ${Translation.t("p.")}`}
    </Label>
    <Debt cards={game.debt(seat)} scale={scale} />
  </View>
);

const Label = ({ color, scale, children }: { color: string; scale: number; children: string }) => (
  <Text numberOfLines={1} style={{ fontSize: 15 * scale, fontWeight: "bold", color }}>
    {children}
  </Text>
);

/** So much room has the row of tricks, however many there are. */
const ROOM = 80;
const GAP = 2;

/** A small card for each trick: those that are missing are empty, those above the quota golden. */
function Tricks({ quota, made, scale }: { quota: number; made: number; scale: number }) {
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
function Debt({ cards, scale }: { cards: number; scale: number }) {
  if (cards === 0) return null;
  const color = cards > 0 ? MADE : "#FF9C8A";
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: 3 * scale }}>
      <View
        style={{ width: 11 * scale, height: 15 * scale, borderRadius: 2 * scale, backgroundColor: color }}
      />
      <Label color={color} scale={scale}>
        {cards > 0 ? `+${cards}` : String(cards)}
      </Label>
    </View>
  );
}
