import type { ReactNode } from "react";
import { type PointerEvent, View } from "react-native";
import { Text } from "../../platform/Text";
import { GAME_HEIGHT, GAME_WIDTH } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import type { CMain } from "../CMain.ts";
import { CPoint } from "../geometry.ts";
import { CPicture } from "../kit/CPicture.tsx";
import { useDrawable } from "../useDrawable.ts";
import { BorderText } from "../widgets/BorderText.tsx";
import { ChatBubbles } from "../widgets/ChatBubbles.tsx";
import { CNamePlates, nameScale } from "../widgets/CNamePlates.tsx";
import { Ratings } from "../widgets/Ratings.tsx";
import { AroundText, textScale } from "../widgets/SurfaceText.tsx";
import { UserCard } from "../widgets/UserCard.tsx";
import { canPause } from "./touches.ts";

/** What every table shows, around what the game draws: names, clock and ratings below it, cards and bubbles above. */
export function TableSurface({ game, children }: { game: CMain; children: () => ReactNode }) {
  useDrawable(game);
  if (!game.isReady) return null;
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  const onPointerMove = ({ nativeEvent: { pointerType, clientX, clientY } }: PointerEvent): void => {
    // A finger that moves has slipped, or drags: it never rests above something.
    if (pointerType !== "touch") game.OnMouseMove(new CPoint(clientX - positionLeft, clientY - positionTop));
  };
  return (
    <View
      onPointerMove={onPointerMove}
      style={{
        width: GAME_WIDTH * scale,
        height: GAME_HEIGHT * scale,
        // A browser knows more pointers than a phone.
        cursor: game.cursor as "pointer",
      }}
    >
      <TurnGlow game={game} />
      <CNamePlates name={game.plates} position={game.NamePos} />
      <Ratings game={game} />
      {children()}
      <Clock game={game} />
      <UserCard game={game} />
      <ChatBubbles game={game} />
    </View>
  );
}

const GOLD = "rgba(255, 214, 92, 0.95)";

/** Light around the name of the seat whose move is awaited. */
function TurnGlow({ game }: { game: CMain }) {
  const seat = game.awaited;
  if (seat === 0) return null;
  const name = game.plates[seat];
  const scale = nameScale(name);
  const { x, y } = game.NamePos[seat];
  return (
    <AroundText x={x - 7} top={(y + 9) * CGlobalSettings.scale - 12 * scale}>
      <View
        style={{
          height: 24 * scale,
          paddingHorizontal: 7 * scale,
          borderRadius: 6 * scale,
          backgroundColor: GOLD,
          boxShadow: `0 0 ${10 * scale}px ${5 * scale}px ${GOLD}`,
        }}
      >
        <Text numberOfLines={1} style={{ fontSize: 13 * scale, fontWeight: "bold", opacity: 0 }}>
          {name}
        </Text>
      </View>
    </AroundText>
  );
}

/** The seconds left for the user, the button that stops them, and who has stopped them. */
function Clock({ game }: { game: CMain }) {
  if (!game.OP || game.watch) return null;
  const isTimed = game.isTimed && game.hasCompany;
  const { left, top } = game.pause_rect;
  const isPaused = game.pause_player !== "" && game.awaited > 1;
  // As large as the seconds, beside which it ends.
  const size = (20 * textScale(13)) / CGlobalSettings.scale;
  return (
    <>
      {isTimed && <BorderText text={String(game.online_timer)} x={left + 24} y={top} />}
      {isPaused && game.online_timer % 2 === 0 && (
        <BorderText text={`Pause: ${game.pause_player}`} x={left - 6} y={top} />
      )}
      {canPause(game) && (
        <CPicture image="pause.gif" m_x={left + 20 - size} m_y={top} m_Width={size} m_Height={size} />
      )}
    </>
  );
}
