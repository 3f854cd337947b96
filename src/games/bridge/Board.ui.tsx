import { View } from "react-native";
import { Text } from "../../platform/Text";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { textScale } from "../../framework/widgets/SurfaceText.tsx";
import { Translation } from "../../translations/Translation.ts";
import { Bid, DoublingSign, PAPER, zoneColor } from "./Auction.ui.tsx";
import { bid } from "./calls.ts";
import type { CBridge } from "./CBridge.ts";
import { Phase } from "./phases.ts";
import { partScores, totalsOf } from "./rubber.ts";
import { inColumns } from "./scoreMessages.ts";
import { partnerOf, sideOf } from "./table.ts";

const WIDTH = 158;
const LEFT = 92;
const CENTRE = 310;
const RIGHT = 530;
const TOP = 176;

/** Beside the trick, but not where the dummy lies; in the middle when all hands lie open. */
function leftOf({ Faza, Mor }: CBridge): number {
  if (Faza >= Phase.shown) return CENTRE;
  return Mor === 2 && Faza >= Phase.play ? RIGHT : LEFT;
}

/** Contract, tricks, vulnerability and score. */
export function Board({ game }: { game: CBridge }) {
  const { scale } = CGlobalSettings;
  return (
    <View
      style={{
        position: "absolute",
        left: leftOf(game) * scale,
        top: TOP * scale,
        width: WIDTH * scale,
        borderRadius: 8 * scale,
        overflow: "hidden",
        backgroundColor: PAPER,
        pointerEvents: "none",
      }}
    >
      <Contract game={game} />
      <View style={{ flexDirection: "row" }}>
        <Side game={game} side={1} label="S/N" />
        <Side game={game} side={2} label="E/W" />
      </View>
      <Tricks game={game} />
      <Line text={Translation.t("Scoring")} letters={12} />
      <View style={{ flexDirection: "row" }}>
        {scoresOf(game).map((score, i) => (
          <View key={i} style={{ flex: 1 }}>
            <Line text={score} letters={6} />
          </View>
        ))}
      </View>
    </View>
  );
}

/** What each side has in the match; in a rubber also towards the next game. */
export function scoresOf({ imp_result, rubber_result, type }: CBridge): string[] {
  if (type === 2) return inColumns(imp_result.impove).map(String);
  const parts = partScores(rubber_result);
  return totalsOf(rubber_result).map((total, i) => `${total}(${parts[i]})`);
}

/** With more letters than have room beside the trick of an upright window, it is smaller there. */
function Line({ text, letters }: { text: string; letters: number }) {
  const { scale } = CGlobalSettings;
  return (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      style={{
        padding: 3 * scale,
        fontSize: 12 * textScale(12, text, letters),
        fontWeight: "bold",
        textAlign: "center",
        color: "#222222",
      }}
    >
      {text}
    </Text>
  );
}

/** The highest bid, and who will declare it. */
function Contract({ game }: { game: CBridge }) {
  const { Kontra, level, Mor, Naddavane, Name, Rekontra } = game;
  const { scale } = CGlobalSettings;
  if (level === 0) return null;
  return (
    <>
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "center",
          gap: 6 * scale,
          paddingTop: 4 * scale,
        }}
      >
        <Bid call={bid(level, Naddavane)} size={32} />
        {Kontra + Rekontra > 0 && <DoublingSign isRedouble={Rekontra > 0} size={28} />}
      </View>
      <Line text={Name[partnerOf(Mor)]} letters={12} />
    </>
  );
}

/** A side's tricks, in the colour of its vulnerability; the declaring side sees how many it needs. */
function Side({ game, side, label }: { game: CBridge; side: 1 | 2; label: string }) {
  const { scale } = CGlobalSettings;
  const won = game.hand1.filter((winner) => winner === side).length;
  const isDeclaring = game.Faza >= Phase.lead && game.level > 0 && sideOf(game.LastSays[0]) === side;
  return (
    <View style={{ flex: 1, alignItems: "center", backgroundColor: zoneColor(game, side) }}>
      <Text style={{ fontSize: 11 * textScale(11), fontWeight: "bold", color: "white" }}>{label}</Text>
      <Text style={{ fontSize: 24 * scale, lineHeight: 28 * scale, fontWeight: "bold", color: "white" }}>
        {/* An element of its own: a browser that translates the page would keep a bare text as it is. */}
        <Text>{won}</Text>
        {isDeclaring && <Text style={{ fontSize: 14 * textScale(14) }}>{` / ${game.level + 6}`}</Text>}
      </Text>
    </View>
  );
}

/** The back of a won trick; a lost one is turned. */
const TRICK = { short: 11, long: 15 };

/** The tricks in their order, each in the row of the side that has it. */
function Tricks({ game }: { game: CBridge }) {
  const { scale } = CGlobalSettings;
  const { back, grab } = game.design;
  return (
    <View style={{ height: 32 * scale }}>
      {game.hand1.map((side, trick) => (
        <CPicture
          key={trick}
          image={`cards/${back}/${side === 1 ? grab : grab + 8}.gif`}
          folder="files_2.0"
          m_x={3 + 11.5 * trick}
          m_y={side === 1 ? 2 : 19}
          m_Width={side === 1 ? TRICK.short : TRICK.long}
          m_Height={side === 1 ? TRICK.long : TRICK.short}
        />
      ))}
    </View>
  );
}
