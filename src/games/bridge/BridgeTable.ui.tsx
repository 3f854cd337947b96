import { View } from "react-native";
import { Cards } from "../../framework/cards/Cards.tsx";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { Open } from "../../framework/kit/Open.tsx";
import { TableSurface } from "../../framework/table/TableSurface.tsx";
import { AnnouncementBubble } from "../../framework/widgets/AnnouncementBubble.tsx";
import { TurnArrow } from "../../framework/widgets/TurnArrow.tsx";
import { Auction } from "./Auction.ui.tsx";
import { callName } from "./bidding.ts";
import { Bidding, biddingLayout } from "./Bidding_Bridge.ui.tsx";
import { Board } from "./Board.ui.tsx";
import { callerOf, callOf } from "./calls.ts";
import type { CBridge } from "./CBridge.ts";
import { Phase } from "./phases.ts";
import { ImpSheet, RubberSheet } from "./ScoreSheets.ui.tsx";
import { shownCards } from "./shownCards.ts";

export const Table = ({ game }: { game: CBridge }) => (
  <TableSurface game={game}>
    {() => (
      <>
        <Board game={game} />
        <Cards game={game} cards={shownCards(game)} />
        <Calls game={game} />
        <TurnArrow game={game} seat={arrows[game.strelka]} />
      </>
    )}
  </TableSurface>
);

export const Dialogs = ({ game }: { game: CBridge }) => (
  <>
    <Open dialog={game.bidd} as={Bidding} />
    <Open dialog={game.rubber_result} as={RubberSheet} />
    <Open dialog={game.imp_result} as={ImpSheet} />
  </>
);

/** The arrow's direction for each seat: down, left, up, right. Seat 2 sits on the left here. */
const arrows = [0, 1, 4, 3, 2];

/** In the middle of the table, or below the own hand, where an upright window has more room. */
const middle = { x: 262, y: 176, width: 330 };
const below = { x: 10, y: 565, width: 759 };

/** The auction, and the last call beside the seat that made it. */
function Calls({ game }: { game: CBridge }) {
  const { scale } = CGlobalSettings;
  const { x, y, width } = biddingLayout().isBelow ? below : middle;
  const last = game.Anon.at(-1);
  if (game.Faza !== Phase.auction) return null;
  return (
    <>
      <View
        style={{
          position: "absolute",
          left: x * scale,
          top: y * scale,
          pointerEvents: "none",
        }}
      >
        <Auction game={game} width={width} rows={8} />
      </View>
      {last !== undefined && (callerOf(last) > 1 || game.watch) && (
        <AnnouncementBubble text={callName(callOf(last))} position={game.PosNaddavane[callerOf(last)]} />
      )}
    </>
  );
}
