import { View } from "react-native";
import { Text } from "../../platform/Text";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { Translation } from "../../translations/Translation.ts";
import { callerOf, callOf, DOUBLE, isUnheard, levelOf, PASS, strainOf } from "./calls.ts";
import type { CBridge } from "./CBridge.ts";
import { isVulnerable } from "./outcome.ts";
import { sideOf } from "./table.ts";

export const PAPER = "rgba(247, 246, 231, 0.94)";
const NEXT = "rgba(255, 214, 92, 0.8)";

/** Red for whoever is vulnerable, green for the others: bridge players know these colours from their boards. */
export const zoneColor = ({ zone }: CBridge, seat: number): string =>
  isVulnerable(zone, sideOf(seat)) ? "#B3261E" : "#1E7A3C";

/** As the signs beside it. */
const RED = "#CF1B2B";
const isRed = (strain: number): boolean => strain === 2 || strain === 3;

/** A bid as its level and the sign of its strain. */
export function Bid({ call, size }: { call: number; size: number }) {
  const { scale } = CGlobalSettings;
  const color = isRed(strainOf(call)) ? RED : "black";
  return (
    <View style={{ flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 2 * scale }}>
      <Text style={{ fontSize: size * scale, lineHeight: 1.15 * size * scale, fontWeight: "bold", color }}>
        {levelOf(call)}
      </Text>
      <CPicture image={`bid/${strainOf(call)}-n.png`} folder="files_2.0" m_Width={size} m_Height={size} />
    </View>
  );
}

/** The sign of a double or redouble. */
export const DoublingSign = ({ isRedouble, size }: { isRedouble: boolean; size: number }) => (
  <CPicture
    image={isRedouble ? "bid/8-n2.png" : "bid/7-n1.png"}
    folder="files_2.0"
    m_Width={size}
    m_Height={size}
  />
);

function Call({ code, size }: { code: number; size: number }) {
  const { scale } = CGlobalSettings;
  const call = callOf(code);
  if (call >= DOUBLE) return <DoublingSign isRedouble={call > DOUBLE} size={size} />;
  if (call !== PASS) return <Bid call={call} size={size} />;
  return (
    <Text numberOfLines={1} style={{ fontSize: 0.8 * size * scale, color: "#555555" }}>
      {Translation.t("Pass")}
    </Text>
  );
}

/** The others first, as they sit; the user's calls stand at the right. */
const columns = [2, 3, 4, 1];

/** The calls from the first column on. Who watches may have missed some: each stands under the name of its caller. */
function inRounds(calls: readonly number[], onTurn: number): (number | undefined)[] {
  const cells: (number | undefined)[] = [];
  const skipTo = (seat: number): void => {
    while (columns[cells.length % 4] !== seat) cells.push(undefined);
  };
  for (const code of calls) {
    if (isUnheard(callOf(code))) continue;
    skipTo(callerOf(code));
    cells.push(code);
  }
  skipTo(onTurn);
  return cells;
}

/** All calls of the deal, a round in each row. The last rows are seen. All sizes follow the width. */
export function Auction({ game, width, rows }: { game: CBridge; width: number; rows: number }) {
  const { scale } = CGlobalSettings;
  const size = 0.058 * width;
  // No seat is on turn while the user thinks.
  const calls = inRounds(game.Anon, game.KoiObiaviava || 1);
  const rounds = Array.from({ length: Math.floor(calls.length / 4) + 1 }, (_, i) => i);
  const cell = {
    width: (width / 4) * scale,
    height: 1.4 * size * scale,
    alignItems: "center",
    justifyContent: "center",
  } as const;
  return (
    <View style={{ borderRadius: 6 * scale, overflow: "hidden", backgroundColor: PAPER }}>
      <View style={{ flexDirection: "row" }}>
        {columns.map((seat) => (
          <View key={seat} style={{ ...cell, backgroundColor: zoneColor(game, seat) }}>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={{ fontSize: 0.7 * size * scale, fontWeight: "bold", color: "white" }}
            >
              {game.Name[seat]}
            </Text>
          </View>
        ))}
      </View>
      {rounds.slice(-rows).map((round) => (
        <View key={round} style={{ flexDirection: "row" }}>
          {columns.map((seat, column) => {
            const place = 4 * round + column;
            const code = calls[place];
            return (
              <View
                key={seat}
                style={{ ...cell, backgroundColor: place === calls.length ? NEXT : undefined }}
              >
                {code !== undefined && <Call code={code} size={size} />}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}
