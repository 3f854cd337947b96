import { GameName } from "../../framework/bidNames.ts";
import { Cards } from "../../framework/cards/Cards.tsx";
import { CPicture } from "../../framework/kit/CPicture.tsx";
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
import { START_BUTTON } from "./layout.ts";
import { Phase } from "./phases.ts";
import { totalsOf } from "./scoring.ts";
import { shownCards } from "./shownCards.ts";
import { seats } from "./table.ts";

export const Table = ({ game }: { game: CBlato }) => (
  <TableSurface game={game}>
    {() => (
      <>
        <Score game={game} />
        <Cards game={game} cards={shownCards(game)} />
        <StartButton game={game} />
        {game.obiaviavaneRN && (
          <AnnouncementBubble
            text={GameName(game.Naddavane)}
            position={game.PosNaddavane[game.KoiZapochva]}
          />
        )}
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

const PosPoints = [
  { x: 0, y: 0 },
  { x: 263, y: 385 },
  { x: 640, y: 210 },
  { x: 267, y: 138 },
];

const Score = ({ game }: { game: CBlato }) => (
  <>
    <BorderText
      text={`${Translation.t("Scoring")} ${totalsOf(game.m_orez.orez).join(" : ")}`}
      x={620}
      y={30}
    />
    {game.Faza !== Phase.dealing &&
      seats.map((seat) => (
        <BorderText key={seat} text={`${game.points(seat)} ${Translation.t("p.")}`} {...PosPoints[seat]} />
      ))}
  </>
);

const StartButton = ({ game }: { game: CBlato }) =>
  game.Faza === Phase.ownSwap && (
    <CPicture
      image="blato/UP.png"
      m_x={START_BUTTON.x}
      m_y={START_BUTTON.y}
      m_Width={START_BUTTON.width}
      m_Height={START_BUTTON.height}
    />
  );
