import { Cards } from "../../framework/cards/Cards.tsx";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { Open } from "../../framework/kit/Open.tsx";
import { TableSurface } from "../../framework/table/TableSurface.tsx";
import { AnnouncementBubble } from "../../framework/widgets/AnnouncementBubble.tsx";
import { BorderText } from "../../framework/widgets/BorderText.tsx";
import { TurnArrow } from "../../framework/widgets/TurnArrow.tsx";
import { Translation } from "../../translations/Translation.ts";
import type { CSantase } from "./CSantase.ts";
import { SantaseScore } from "./DlgRezultatSantase.ui.tsx";
import { talonMove } from "./rules.ts";
import { shownCards } from "./shownCards.ts";
import { OPEN_TRUMP, Phase } from "./table.ts";

export const Table = ({ game }: { game: CSantase }) => (
  <TableSurface game={game}>
    {() => (
      <>
        <Score game={game} />
        <Cards game={game} cards={shownCards(game)} />
        <Trumps game={game} />
        <TalonMove game={game} />
        {game.melded > 0 && (
          <AnnouncementBubble
            text={Translation.t(String(game.melded))}
            position={game.PosNaddavane[game.KoiPuskaParvi]}
          />
        )}
        <TurnArrow game={game} seat={game.strelka} />
      </>
    )}
  </TableSurface>
);

export const Dialogs = ({ game }: { game: CSantase }) => <Open dialog={game.m_rez} as={SantaseScore} />;

/** What each seat has in this deal, and in the match. */
const Score = ({ game: { points, total } }: { game: CSantase }) =>
  points.map((deal, i) => (
    <BorderText
      key={i}
      text={`${deal} ${Translation.t("p.")} ( ${total[i]} )`}
      x={660}
      y={i === 0 ? 430 : 75}
      fontSize={18}
    />
  ));

const labels = { exchange: "Change", close: "Close" } as const;

/** Over the open trump: what a touch of it does now. */
function TalonMove({ game }: { game: CSantase }) {
  const move = game.isUsersTurn && !game.watch && talonMove(game, 1);
  if (!move) return null;
  const { x, y } = game.CardsPos[OPEN_TRUMP];
  return <BorderText text={Translation.t(labels[move])} x={x} y={y - 30} fontSize={18} />;
}

const MARK = 30;

/** Once the open trump is gone or turned. */
function Trumps({ game: { CardsPos, endgame, Faza, Naddavane } }: { game: CSantase }) {
  const { x, y } = CardsPos[OPEN_TRUMP];
  if (Faza !== Phase.closed || endgame) return null;
  return (
    <CPicture
      image={`bid/${Naddavane}-n.png`}
      folder="files_2.0"
      m_x={x}
      m_y={y + 60}
      m_Width={MARK}
      m_Height={MARK}
    />
  );
}
