import { GameName } from "../../framework/bidNames.ts";
import { Cards } from "../../framework/cards/Cards.tsx";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { Open } from "../../framework/kit/Open.tsx";
import { TableSurface } from "../../framework/table/TableSurface.tsx";
import { AnnouncementBubble } from "../../framework/widgets/AnnouncementBubble.tsx";
import { BorderText } from "../../framework/widgets/BorderText.tsx";
import { TurnArrow, TurnMarker } from "../../framework/widgets/TurnArrow.tsx";
import { Translation } from "../../translations/Translation.ts";
import { declared } from "./announcements.ts";
import { Announcement } from "./CAnnouncement.ui.tsx";
import type { CBelot4Players } from "./CBelot4Players.ts";
import { Bidding } from "./DlgNaddavane.ui.tsx";
import { MatchScore } from "../../framework/table/DlgORezultat.ui.tsx";
import { DealScoring } from "./DlgRezultat.ui.tsx";
import { ownCardX, PosBelot, PosTerci } from "./layout.ts";
import { Phase } from "./phases.ts";
import { shownCards } from "./shownCards.ts";
import { firstSlot, seats } from "./table.ts";
import { inOrder } from "../../framework/numbers.ts";

export const Table = ({ game }: { game: CBelot4Players }) => (
  <TableSurface game={game}>
    {() => (
      <>
        <Score game={game} />
        <Cards game={game} cards={shownCards(game)} />
        <Announcements game={game} />
        <TurnArrow game={game} seat={game.strelka} />
        <Contract game={game} />
      </>
    )}
  </TableSurface>
);

export const Dialogs = ({ game }: { game: CBelot4Players }) => (
  <>
    <Open dialog={game.m_n} as={Bidding} />
    <Open dialog={game.m_ann} as={Announcement} />
    <Open dialog={game.m_orez} as={MatchScore} />
    <Open dialog={game.m_rez} as={DealScoring} />
  </>
);

const Score = ({ game: { m_orez } }: { game: CBelot4Players }) => (
  <BorderText
    text={`${Translation.t("Scoring")} ${inOrder(`${m_orez.m_rez1} : ${m_orez.m_rez2}`)}`}
    x={590}
    // The larger text of an upright window would touch the name below it.
    y={CGlobalSettings.isUpright ? 29 : 35}
  />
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

/** The contract and who bid it, large under the score. */
function Contract({ game }: { game: CBelot4Players }) {
  const { Naddavane, Kontra, Rekontra, bidder } = game;
  if (Naddavane === 0) return null;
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
      <Said game={game} />
    </>
  );
}

const SMALL_MARK = 20;

/** The contract, the double and the redouble, each at the hand of who said it. */
function Said({ game }: { game: CBelot4Players }) {
  const { bidder, CardsPos, Kontra, Naddavane, Rekontra } = game;
  const color = [1, 4, 5].includes(Naddavane) ? "n1" : "n2";
  const marks = [
    { seat: bidder, mark: `${Naddavane}-n` },
    { seat: Kontra, mark: `7-${color}` },
    { seat: Rekontra, mark: `8-${color}` },
  ];
  return marks.map(({ seat, mark }, place) => {
    if (seat === 0) return null;
    const { x, y } = CardsPos[firstSlot(seat)];
    const left = seat === 1 ? ownCardX(1, x) : seat === 3 ? x + 37 : x;
    return (
      <CPicture
        key={mark}
        image={`bid/${mark}.png`}
        folder="files_2.0"
        // Who redoubles his own contract has two marks.
        m_x={place === 2 && seat === bidder ? left + SMALL_MARK : left}
        m_y={seat === 4 ? y : y + 60}
        m_Width={SMALL_MARK}
        m_Height={SMALL_MARK}
        opacity={0.78}
      />
    );
  });
}
