import { memo, type ReactNode } from "react";
import { Pressable, View } from "react-native";
import { Gliding } from "../../framework/cards/Gliding";
import { LEAST_BUTTON } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import type { CPoint } from "../../framework/geometry.ts";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { TableSurface } from "../../framework/table/TableSurface.tsx";
import { BorderText } from "../../framework/widgets/BorderText.tsx";
import { DiceView } from "../../framework/widgets/DiceView.tsx";
import { MaterialCommunityIcons } from "../../platform/icons";
import { Translation } from "../../translations/Translation.ts";
import { pipCount } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { DragLayer } from "./DragLayer";
import { OnNewGameButton, ShowNewGameButton } from "./gameEnd.ts";
import { showHelpMessage } from "./help.ts";
import {
  board,
  caption,
  checkerPoint,
  dicePoints,
  helpButton,
  markPoint,
  pipCounts,
  surrenderButton,
  turnArrows,
  upright,
} from "./layout.ts";
import { below, type ShownChecker, shownCheckers } from "./shownCheckers.ts";
import { positionFor, seats, type State } from "./state.ts";

export const Table = ({ game }: { game: CTabla }) => (
  <TableSurface game={game}>
    {() => (
      <>
        <Board game={game} />
        {game.state && <Play game={game} state={game.state} />}
        <DragLayer game={game} />
        <Buttons game={game} />
      </>
    )}
  </TableSurface>
);

/** Questions and results come in message boxes. */
export const Dialogs = () => null;

const Board = ({ game }: { game: CTabla }) => (
  <CPicture
    image={`backgammon/board/${game.designs.board}.gif`}
    m_x={board.left}
    m_y={board.top}
    m_Width={board.Width()}
    m_Height={board.Height()}
  />
);

const Play = ({ game, state }: { game: CTabla; state: State }) => (
  <>
    <Texts state={state} />
    <Dice game={game} state={state} />
    <Checkers game={game} />
    <Arrow game={game} state={state} />
    {game.Marked.map((place) => (
      <Mark key={place} place={place} before={below(state, place)} />
    ))}
  </>
);

const names = ["Backgammon", "Backgammon - Tapa", "Backgammon - Gulbara"];

/** What is played, and what each seat still has to run. */
function Texts({ state }: { state: State }) {
  const name = Translation.t(names[state.variant]);
  const pips = seats.map((seat) => pipCount(state.variant, positionFor(state, seat).own));
  const describe = (count: number | string): string => `${Translation.t("Pipcount")}: ${count}`;
  if (CGlobalSettings.isUpright)
    return (
      <>
        <Line at={upright.caption} text={name} />
        <Line at={upright.pipCounts} text={describe(pips.join(" : "))} />
      </>
    );
  return (
    <>
      <Line at={caption} text={name} />
      {seats.map((seat, i) => (
        <BorderText key={seat} text={describe(pips[i])} x={pipCounts[seat].x} y={pipCounts[seat].y} />
      ))}
    </>
  );
}

const Line = ({ at: { x, y }, text }: { at: CPoint; text: string }) => (
  <TranslatedText
    noTranslate
    numberOfLines={1}
    style={{
      position: "absolute",
      left: x * CGlobalSettings.scale,
      top: y * CGlobalSettings.scale,
      width: CGlobalSettings.WindowWidth / 2,
      // Its right end lies outside the window.
      textAlign: "left",
    }}
  >
    {text}
  </TranslatedText>
);

function Dice({ game: { designs }, state: { mdice, thrown } }: { game: CTabla; state: State }) {
  const { diceHeight, diceWidth } = CGlobalSettings;
  return dicePoints.map(({ x, y }, i) => (
    <DiceView
      key={i}
      dc={designs.dicetabla}
      value={thrown[i]}
      used={!mdice.includes(thrown[i])}
      m_x={x - diceWidth / 2}
      m_y={y - diceHeight / 2}
    />
  ));
}

const SIZE = 30;

interface CheckerProps extends Omit<ShownChecker, "checker" | "seat"> {
  readonly image: string;
  readonly scale: number;
}

/** How much larger the picked checker is. */
const LIFTED = 1.2;

/** Only checkers that have moved are drawn again. */
const Checker = memo(({ image, x, y, height, isGone, isPicked, isHeld, scale }: CheckerProps) => (
  <Gliding
    x={(x - 1 - half(isPicked)) * scale}
    y={(y + 1 - half(isPicked)) * scale}
    scale={isPicked ? LIFTED : 1}
    opacity={isGone ? 0 : 1}
    zIndex={height}
    isHeld={isHeld}
  >
    <CPicture image={image} m_Width={SIZE} m_Height={SIZE} />
  </Gliding>
));

const half = (isPicked: boolean): number => ((isPicked ? LIFTED : 1) * SIZE) / 2;

function Checkers({ game }: { game: CTabla }) {
  const { player_pools_color, scale } = CGlobalSettings;
  const own = player_pools_color === "White" ? "wpool" : "bpool";
  const others = own === "wpool" ? "bpool" : "wpool";
  return (
    <View style={{ position: "absolute", zIndex: 0 }}>
      {shownCheckers(game).map(({ checker, seat, ...shown }) => (
        <Checker
          key={checker}
          {...shown}
          image={`backgammon/pools/${game.designs.poolsnew}/${seat === 1 ? own : others}.png`}
          scale={scale}
        />
      ))}
    </View>
  );
}

const GOLD = "rgb(255, 214, 92)";

/** Where the picked checker can go: a mark at the edge, and a ring where it would lie. */
function Mark({ place, before }: { place: number; before: number }) {
  const { scale } = CGlobalSettings;
  const mark = markPoint(place);
  const { x, y } = checkerPoint(place, before);
  return (
    <>
      <CPicture image="backgammon/arrow/1.gif" m_x={mark.x} m_y={mark.y} m_Width={15} m_Height={12} />
      <View
        style={{
          position: "absolute",
          left: (x - 1 - SIZE / 2) * scale,
          top: (y + 1 - SIZE / 2) * scale,
          width: SIZE * scale,
          height: SIZE * scale,
          borderRadius: SIZE * scale,
          borderWidth: 2.5 * scale,
          borderColor: GOLD,
          backgroundColor: "rgba(255, 214, 92, 0.3)",
          // On a light point gold alone would hardly be seen.
          boxShadow: `0 0 ${3 * scale}px ${2 * scale}px rgba(70, 35, 0, 0.75)`,
          pointerEvents: "none",
        }}
      />
    </>
  );
}

function Arrow({ game, state: { mdice, seat } }: { game: CTabla; state: State }) {
  if (game.wait || game.endgame) return null;
  const { x, y } = turnArrows[seat === 1 && mdice.length === 0 ? "dice" : seat];
  return <CPicture image="arrow/left.png" m_x={x} m_y={y} m_Width={33} m_Height={26} />;
}

/** A finger needs more room than the pictures take. */
const AROUND = 8;

/** In screen units. */
const LEAST = LEAST_BUTTON - 2 * AROUND;

interface ButtonProps {
  readonly name: string;
  readonly at: CPoint;
  readonly size: number;
  readonly onPress: () => void;
  readonly children: (size: number) => ReactNode;
}

const Button = ({ name, at: { x, y }, size, onPress, children }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={Translation.t(name)}
    onPress={onPress}
    style={{
      position: "absolute",
      left: x * CGlobalSettings.scale - AROUND,
      top: y * CGlobalSettings.scale - AROUND,
      padding: AROUND,
    }}
  >
    {children(Math.max(size * CGlobalSettings.scale, LEAST))}
  </Pressable>
);

const Buttons = ({ game }: { game: CTabla }) => (
  <>
    <Button name="Help" at={helpButton} size={38} onPress={() => showHelpMessage(game)}>
      {(size) => <MaterialCommunityIcons name="help-circle" size={size} color="gray" />}
    </Button>
    {ShowNewGameButton(game) && (
      <Button name="I give up" at={surrenderButton} size={27} onPress={() => void OnNewGameButton(game)}>
        {(size) => <CPicture image="backgammon/new_game.gif" m_Width={size} m_Height={size} noScale />}
      </Button>
    )}
  </>
);
