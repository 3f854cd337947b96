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
import { marriageLabels, talonLabel } from "./layout.ts";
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
        <Marriage game={game} />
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

/** Bubbles can be read on a phone. */
const SIZE = 1.5;

/** What the leader has melded with his card. */
const Marriage = ({ game: { endgame, KoiPuskaParvi, melded } }: { game: CSantase }) =>
  melded > 0 &&
  !endgame && (
    <AnnouncementBubble
      text={Translation.t(String(melded))}
      position={marriageLabels[KoiPuskaParvi]}
      size={SIZE}
    />
  );

const labels = { exchange: "Change", close: "Close" } as const;

/** What a touch of the open trump does now. */
function TalonMove({ game }: { game: CSantase }) {
  const move = game.isUsersTurn && !game.watch && talonMove(game, 1);
  return move && <AnnouncementBubble text={Translation.t(labels[move])} position={talonLabel} size={SIZE} />;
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
