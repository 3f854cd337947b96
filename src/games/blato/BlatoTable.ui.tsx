import { View } from "react-native";
import { PLAYER_CARD_HEIGHT, PLAYER_CARD_WIDTH } from "../../framework/AppConstants.ts";
import { GameName } from "../../framework/bidNames.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { Cards } from "../../framework/cards/Cards.tsx";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { inOrder } from "../../framework/numbers.ts";
import { Open } from "../../framework/kit/Open.tsx";
import { MatchScore } from "../../framework/table/DlgORezultat.ui.tsx";
import { TableSurface } from "../../framework/table/TableSurface.tsx";
import { AnnouncementBubble } from "../../framework/widgets/AnnouncementBubble.tsx";
import { BorderText } from "../../framework/widgets/BorderText.tsx";
import { TurnArrow } from "../../framework/widgets/TurnArrow.tsx";
import { Translation } from "../../translations/Translation.ts";
import type { CBlato } from "./CBlato.ts";
import { CardExchange } from "./CBlatoGetCards.ui.tsx";
import { GameChoice } from "./DlgObiaviavaneBla.ui.tsx";
import { openTalonPlace, ownCardX, START_BUTTON } from "./layout.ts";
import { Phase } from "./phases.ts";
import { totalsOf } from "./scoring.ts";
import { shownCards } from "./shownCards.ts";
import { hasRoomBelow, ScoreBelow, SeatScore } from "./SeatScore.ui.tsx";
import { HAND, LAST_SLOT, seats, TALON } from "./table.ts";

export const Table = ({ game }: { game: CBlato }) => (
  <TableSurface game={game}>
    {() => (
      <>
        <Score game={game} />
        <SwapHint game={game} />
        <Cards game={game} cards={shownCards(game)} />
        <StartButton game={game} />
        <ChosenGame game={game} />
        <Quotas game={game} />
        <TurnArrow game={game} seat={game.strelka} />
      </>
    )}
  </TableSurface>
);

export const Dialogs = ({ game }: { game: CBlato }) => (
  <>
    <Open dialog={game.m_obbla} as={GameChoice} />
    <Open dialog={game.get_cardsdlg} as={CardExchange} />
    <Open dialog={game.m_orez} as={MatchScore} />
  </>
);

function Score({ game }: { game: CBlato }) {
  const total = `${Translation.t("Scoring")} ${inOrder(totalsOf(game.m_orez.orez).join(" : "))}`;
  return (
    <>
      {hasRoomBelow() ? <ScoreBelow game={game} total={total} /> : <BorderText text={total} x={620} y={25} />}
      {game.Faza !== Phase.dealing && seats.map((seat) => <SeatScore key={seat} game={game} seat={seat} />)}
    </>
  );
}

/** Before anybody chooses, each seat hears what it has to make. */
const Quotas = ({ game }: { game: CBlato }) =>
  game.Faza === Phase.dealt &&
  seats.map((seat) => (
    <AnnouncementBubble
      key={seat}
      text={`${game.limithand(seat)} ${Translation.t("Hands")}`}
      position={game.PosNaddavane[seat]}
    />
  ));

const MARK = 28;
const LARGE_MARK = 44;

/** The trumps, large under the score and beside the name of the seat that has chosen them. */
function ChosenGame({ game }: { game: CBlato }) {
  const { KoiZapochva, Naddavane, NamePos, PosNaddavane } = game;
  const { x, y } = NamePos[KoiZapochva];
  const picture = { image: `bid/${Naddavane}-n.png`, folder: "files_2.0" } as const;
  return (
    <>
      {Naddavane > 0 && (
        <>
          <CPicture {...picture} m_x={622} m_y={56} m_Width={LARGE_MARK} m_Height={LARGE_MARK} />
          <CPicture {...picture} m_x={x - MARK - 12} m_y={y - 5} m_Width={MARK} m_Height={MARK} />
        </>
      )}
      {game.obiaviavaneRN && (
        <AnnouncementBubble text={GameName(Naddavane)} position={PosNaddavane[KoiZapochva]} />
      )}
    </>
  );
}

/** Light around what the user can touch next: the open talon, then the cards of his hand. */
function SwapHint({ game }: { game: CBlato }) {
  if (game.Faza !== Phase.ownSwap) return null;
  const { scale } = CGlobalSettings;
  const first = game.SelectT > 0 ? { x: ownCardX(1, HAND), y: game.CardsPos[1].y } : openTalonPlace(TALON);
  const last = game.SelectT > 0 ? ownCardX(HAND, HAND) : openTalonPlace(LAST_SLOT).x;
  return (
    <View
      style={{
        position: "absolute",
        left: first.x * scale,
        top: first.y * scale,
        width: (last - first.x + PLAYER_CARD_WIDTH) * scale,
        height: PLAYER_CARD_HEIGHT * scale,
        borderRadius: 8 * scale,
        boxShadow: `0 0 ${12 * scale}px ${7 * scale}px rgba(255, 214, 92, 0.95)`,
        pointerEvents: "none",
      }}
    />
  );
}

const StartButton = ({ game }: { game: CBlato }) =>
  game.Faza === Phase.ownSwap && (
    <CPicture
      image="blato/UP.png"
      folder="files_2.0"
      m_x={START_BUTTON.x}
      m_y={START_BUTTON.y}
      m_Width={START_BUTTON.width}
      m_Height={START_BUTTON.height}
    />
  );
