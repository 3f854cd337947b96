import { memo } from "react";
import { View } from "react-native";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPoint } from "../../framework/geometry.ts";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { TableSurface } from "../../framework/table/TableSurface.tsx";
import { DiceView } from "../../framework/widgets/DiceView.tsx";
import { baseCentres, colourOf, hopsOf, middleOf, ppoint } from "./board.ts";
import type { CNSSC } from "./CNSSC.ts";
import { Motion } from "./Motion";
import { isInBase, pawns, seats } from "./places.ts";
import { playablePawns } from "./rules.ts";

export const Table = ({ game }: { game: CNSSC }) => (
  <TableSurface game={game}>
    {() => (
      <>
        <CPicture
          image={`nssc/board${game.color_index}.gif`}
          m_x={150}
          m_y={16}
          m_Width={488}
          m_Height={488}
        />
        {game.awaited > 0 && <Light centre={baseCentres[game.awaited]} radius={48} />}
        {game.KoiENaRed > 0 && <Die game={game} />}
        {game.KoiENaRed > 0 && <Pawns game={game} />}
      </>
    )}
  </TableSurface>
);

export const Dialogs = (): null => null;

const GOLD = "#ffab00";

/** A ring of light around what the game waits for. */
function Light({ centre: { x, y }, radius }: { centre: CPoint; radius: number }) {
  const { scale } = CGlobalSettings;
  return (
    <View
      style={{
        position: "absolute",
        left: (x - radius) * scale,
        top: (y - radius) * scale,
        width: 2 * radius * scale,
        height: 2 * radius * scale,
        borderRadius: radius * scale,
        borderWidth: 2.5 * scale,
        borderColor: "white",
        // On a bright board white alone would not be seen.
        boxShadow: `0 0 0 ${2 * scale}px ${GOLD}, 0 0 ${8 * scale}px ${5 * scale}px ${GOLD}`,
        pointerEvents: "none",
      }}
    />
  );
}

/** How something swings that the user can touch. */
const SWING = 450;
const TUMBLE = 400;

const rest = { x: 0, y: 0 };
const swing = [rest, { ...rest, scale: 1.15 }];
const tumble = [
  { ...rest, scale: 0.5, turn: -300 },
  { ...rest, scale: 1.4, turn: -100 },
  { ...rest, scale: 1.1, turn: 10 },
  rest,
];

/** It lies at the seat on turn, tumbles when it is thrown and fades once it is used. */
function Die({ game }: { game: CNSSC }) {
  const { dice1, dice_point, diceColor, isUsersTurn, KoiENaRed, mdice1, throws } = game;
  const { diceHeight, diceWidth, scale } = CGlobalSettings;
  const { x, y } = dice_point[KoiENaRed];
  const waits = isUsersTurn && mdice1 === 0;
  return (
    <>
      {waits && <Light centre={new CPoint(x + diceWidth / 2, y + diceHeight / 2)} radius={36} />}
      <View style={{ position: "absolute", left: x * scale, top: y * scale }}>
        <Motion
          frames={waits ? swing : tumble}
          duration={waits ? SWING : TUMBLE}
          swings={waits}
          cause={`${throws.length} ${waits}`}
        >
          <DiceView dc={diceColor} value={dice1} used={mdice1 === 0} />
        </Motion>
      </View>
    </>
  );
}

/** Milliseconds for each hop, and for the long way into a base or out of it. */
const HOP = 90;
const JUMP = 300;

interface PawnProps {
  readonly seat: number;
  readonly pawn: number;
  readonly colour: number;
  readonly from: number;
  readonly place: number;
  /** Its point, which is a little lower if others stand there, too. */
  readonly x: number;
  readonly y: number;
  readonly die: number;
  readonly isPlayable: boolean;
  readonly scale: number;
}

/** Only pawns that have changed are drawn again. */
const Pawn = memo(({ seat, pawn, colour, from, place, x, y, die, isPlayable, scale }: PawnProps) => {
  const { pionkaHeight, pionkaMoveLeft, pionkaMoveTop, pionkaWidth } = CGlobalSettings;
  const onScreen = (point: { x: number; y: number }) => ({
    x: (point.x + pionkaMoveLeft) * scale,
    y: (point.y + pionkaMoveTop) * scale,
  });
  const hops = hopsOf(seat, pawn, from, place, die);
  const rest = onScreen({ x, y });
  const isSentBack = isInBase(place);
  const way = isSentBack || isInBase(from) ? JUMP : (HOP * (hops.length - 1)) / 2;
  return (
    <Motion
      frames={
        isPlayable
          ? [rest, { ...onScreen({ x, y: y - 5 }), scale: 1.12 }]
          : [...hops.slice(0, -1).map(onScreen), rest]
      }
      duration={isPlayable ? SWING : way}
      // Whoever sends it back has to be there first.
      delay={isSentBack && !isPlayable ? die * HOP : 0}
      swings={isPlayable}
      // It swings on in a window of another size.
      cause={`${place} ${isPlayable && scale}`}
      zIndex={Math.round(y)}
    >
      <CPicture
        image={`nssc/pn${colour}.png`}
        folder="files_2.0"
        m_Width={pionkaWidth}
        m_Height={pionkaHeight}
      />
    </Motion>
  );
});

function Pawns({ game }: { game: CNSSC }) {
  const { color_index, dice1, isUsersTurn, lastPPos, PPos } = game;
  const playable = isUsersTurn ? playablePawns(game, 1) : [];
  return (
    <View style={{ position: "absolute", zIndex: 0 }}>
      {playable.map((pawn) => (
        <Light key={pawn} centre={middleOf(ppoint(PPos, 1, pawn))} radius={17} />
      ))}
      {seats.flatMap((seat) =>
        pawns.map((pawn) => {
          const { x, y } = ppoint(PPos, seat, pawn);
          return (
            <Pawn
              key={`${seat} ${pawn}`}
              seat={seat}
              pawn={pawn}
              colour={colourOf(color_index, seat)}
              from={lastPPos[seat][pawn]}
              place={PPos[seat][pawn]}
              x={x}
              y={y}
              die={dice1}
              isPlayable={seat === 1 && playable.includes(pawn)}
              scale={CGlobalSettings.scale}
            />
          );
        }),
      )}
    </View>
  );
}
