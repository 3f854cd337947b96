import type { PointerEvent } from "react-native";
import { Text, View } from "react-native";
import { GAME_HEIGHT, GAME_WIDTH } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { GameName } from "../../framework/bidNames.ts";
import { CPoint } from "../../framework/geometry.ts";
import { useDrawable } from "../../framework/useDrawable.ts";
import { AnnouncementBubble } from "../../framework/widgets/AnnouncementBubble.tsx";
import { BorderText } from "../../framework/widgets/BorderText.tsx";
import { CBidMarker } from "../../framework/widgets/CBidMarker.tsx";
import { ChatBubbles } from "../../framework/widgets/ChatBubbles.tsx";
import { CNamePlates } from "../../framework/widgets/CNamePlates.tsx";
import { Ratings } from "../../framework/widgets/Ratings.tsx";
import { TurnArrow, TurnMarker } from "../../framework/widgets/TurnArrow.tsx";
import { UserCard } from "../../framework/widgets/UserCard.tsx";
import { Translation } from "../../translations/Translation.ts";
import { Open } from "../../framework/kit/Open.tsx";
import { Announcement } from "./CAnnouncement.ui.tsx";
import { Bidding } from "./DlgNaddavane.ui.tsx";
import { MatchScore } from "./DlgORezultat.ui.tsx";
import { DealScoring } from "./DlgRezultat.ui.tsx";
import { declared } from "./announcements.ts";
import { Cards } from "./Cards.ui.tsx";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { PosBelot, PosTerci } from "./layout.ts";
import { Phase } from "./phases.ts";
import { shownCards } from "./shownCards.ts";
import { firstSlot, seats } from "./table.ts";
import { canPause } from "./touches.ts";

/** The table, as its object stands. */
export function Table({ game }: { game: CBelot4Players }) {
  useDrawable(game);
  if (game.loading || game.loadingMain) return null;
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  const onPointerMove = ({ nativeEvent }: PointerEvent): void =>
    game.OnMouseMove(new CPoint(nativeEvent.clientX - positionLeft, nativeEvent.clientY - positionTop));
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
      <CNamePlates name={game.Name.slice(0, 5)} position={game.NamePos} />
      <Clock game={game} />
      <Ratings game={game} />
      <Score game={game} />
      <Cards game={game} cards={shownCards(game)} />
      <Announcements game={game} />
      <TurnArrow game={game} seat={game.strelka} />
      <Contract game={game} />
      <UserCard game={game} />
      <ChatBubbles game={game} />
    </View>
  );
}

export const Dialogs = ({ game }: { game: CBelot4Players }) => (
  <>
    <Open dialog={game.m_n} as={Bidding} />
    <Open dialog={game.m_ann} as={Announcement} />
    <Open dialog={game.m_orez} as={MatchScore} />
    <Open dialog={game.m_rez} as={DealScoring} />
  </>
);

const GOLD = "rgba(255, 214, 92, 0.95)";

/** Light around the name of the seat whose move is awaited. */
function TurnGlow({ game }: { game: CBelot4Players }) {
  const seat = game.awaited;
  if (seat === 0) return null;
  const { scale } = CGlobalSettings;
  const { x, y } = game.NamePos[seat];
  return (
    <View
      style={{
        position: "absolute",
        left: (x - 7) * scale,
        top: (y - 3) * scale,
        height: 24 * scale,
        paddingHorizontal: 7 * scale,
        borderRadius: 6 * scale,
        backgroundColor: GOLD,
        boxShadow: `0 0 ${10 * scale}px ${5 * scale}px ${GOLD}`,
        pointerEvents: "none",
      }}
    >
      <Text numberOfLines={1} style={{ fontSize: 13 * scale, fontWeight: "bold", opacity: 0 }}>
        {game.Name[seat]}
      </Text>
    </View>
  );
}

/** The seconds left for the user's move, the button that stops them, and who has stopped them. */
function Clock({ game }: { game: CBelot4Players }) {
  if (!game.OP || game.watch) return null;
  const isAwaited = game.awaited === 1 && game.hasCompany;
  const { left, top } = game.pause_rect;
  const isPaused = game.Faza === Phase.play && game.pause_player !== "" && game.awaited > 1;
  return (
    <>
      {isAwaited && <BorderText text={String(game.online_timer)} x={700} y={top} />}
      {isPaused && game.online_timer % 2 === 0 && (
        <BorderText text={`Pause: ${game.pause_player}`} x={670} y={top} />
      )}
      {canPause(game) && <CPicture image="pause.gif" m_x={left} m_y={top} m_Width={20} m_Height={20} />}
    </>
  );
}

const Score = ({ game: { m_orez } }: { game: CBelot4Players }) => (
  <BorderText text={`${Translation.t("Scoring")} ${m_orez.m_rez1} : ${m_orez.m_rez2}`} x={590} y={35} />
);

/** Who leads, the last bid, and what the seats have said with their cards. */
function Announcements({ game }: { game: CBelot4Players }) {
  const { obiaviavaneRN: bid, KoiPuskaParvi: leader } = game;
  const isOver = game.Faza === Phase.waiting || game.BrPas === 4 || game.hand === 8;
  const inFirstTrick = game.collected === 0 ? seats.filter((seat) => game.laid(seat) > 0) : [];
  return (
    <>
      {leader > 0 && !isOver && <TurnMarker x={game.NamePos[leader].x} y={game.NamePos[leader].y} />}
      {bid && <AnnouncementBubble text={GameName(bid.bid)} position={game.PosNaddavane[bid.seat]} />}
      {seats.map(
        (seat) =>
          game.showBelot[seat] && (
            <AnnouncementBubble key={seat} text={Translation.t("Belote")} position={PosBelot[seat]} />
          ),
      )}
      {inFirstTrick.map((seat) => (
        <AnnouncementBubble
          key={seat}
          text={declared(game, seat)
            .map(({ label }) => label)
            .join(", ")}
          position={PosTerci[seat]}
        />
      ))}
    </>
  );
}

const MARK = 30;

/** The contract and who bid it, large under the score, and the marks at the hands of those who bid, doubled and redoubled. */
function Contract({ game }: { game: CBelot4Players }) {
  const { Naddavane, Kontra, Rekontra, bidder } = game;
  if (Naddavane === 0) return null;
  const handOf = (seat: number): CPoint => game.CardsPos[firstSlot(seat || 4)];
  const marks = [`${Naddavane}-n`, ...(Kontra > 0 ? ["7-n1"] : []), ...(Rekontra > 0 ? ["8-n2"] : [])];
  return (
    <>
      {marks.map((mark, place) => (
        <CPicture
          key={mark}
          image={`bid/${mark}.png`}
          folder="files_2.0"
          m_x={590 + place * (MARK + 5)}
          m_y={62}
          m_Width={MARK}
          m_Height={MARK}
        />
      ))}
      <BorderText text={game.Name[bidder]} x={590 + marks.length * (MARK + 5)} y={67} />
      <CBidMarker
        game="Belote"
        Naddavane={Naddavane}
        kojKazal={bidder}
        Kontra={Kontra}
        Rekontra={Rekontra}
        positionBid={handOf(bidder)}
        positionKontra={handOf(Kontra)}
        positionRekontra={handOf(Rekontra)}
      />
    </>
  );
}
