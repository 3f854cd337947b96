import { useState } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { LARGE_FONT_SIZE, PLAYER_CARD_HEIGHT } from "../../framework/AppConstants.ts";
import { OwnCards } from "../../framework/cards/OwnCards.tsx";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { ButtonRow } from "../../framework/kit/ButtonRow.tsx";
import { CPicture } from "../../framework/kit/CPicture.tsx";
import { DialogFrame } from "../../framework/kit/DialogFrame.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import { type CBlatoGetCards, type Draw, givers } from "./CBlatoGetCards.ts";
import { shownCards } from "./shownCards.ts";
import { suits } from "./table.ts";

const SUIT = { width: "12.5%", height: "100%", alignItems: "center", justifyContent: "center" } as const;
const GIVER = { ...SUIT, width: "25%" } as const;

/** So much room is above the user's cards. */
const HEIGHT = 412;

/** An upright phone has a small table, but its fingers are no smaller. */
const LEAST_SCALE = 0.7;
const rowScale = (): number => Math.max(CGlobalSettings.scale, LEAST_SCALE);

/** Low enough to be in view together, and high enough for a finger. */
const LEAST_ROW = 42;

/** All rows share the room. If it is too small, the last one in view is cut, or nobody would look for more. */
function rowHeight(rows: number, room: number): number {
  const least = LEAST_ROW * rowScale();
  if (rows * least > room) return room / (Math.floor(room / least - 0.5) + 0.5);
  return Math.min(room / rows, 50 * rowScale());
}

/** Above the user's cards; an upright phone has more room below them. */
function panelPlace(rows: number): { top: number; height: number } {
  const { scale, positionTop, WindowHeight } = CGlobalSettings;
  const above = { top: positionTop, height: HEIGHT * scale };
  const below = positionTop + (HEIGHT + PLAYER_CARD_HEIGHT + 14) * scale;
  const room = WindowHeight - below;
  const height = (HEIGHT + LEAST_ROW * Math.max(0, rows - 5)) * rowScale();
  return room > above.height ? { top: below, height: Math.min(room, height) } : above;
}

/** A row for each card that the user draws: its suit and its giver. His own cards stay in the light. */
export function CardExchange({ dialog }: { dialog: CBlatoGetCards }) {
  useDrawable(dialog);
  const { scale, positionLeft } = CGlobalSettings;
  const [room, setRoom] = useState(0);
  const rows = dialog.draws.length;
  return (
    <>
      <DialogFrame
        title="Drawing of a cards"
        style={{
          position: "absolute",
          left: positionLeft + 20 * scale,
          width: 750 * scale,
          ...panelPlace(rows),
        }}
      >
        <Heads dialog={dialog} />
        <ScrollView style={{ flex: 1 }} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
          {room > 0 &&
            dialog.draws.map((draw, row) => (
              <Row key={row} dialog={dialog} draw={draw} row={row} height={rowHeight(rows, room)} />
            ))}
        </ScrollView>
        <ButtonRow buttons={[{ text: "OK", onPress: () => dialog.OnOk() }]} />
      </DialogFrame>
      <OwnCards game={dialog.game} cards={shownCards(dialog.game)} />
    </>
  );
}

const Text = ({ children }: { children: string }) => (
  <TranslatedText noTranslate numberOfLines={1} textSize={LARGE_FONT_SIZE} style={{ fontWeight: "bold" }}>
    {children}
  </TranslatedText>
);

const Heads = ({ dialog }: { dialog: CBlatoGetCards }) => (
  <View style={{ flexDirection: "row", alignItems: "center", height: 56 * rowScale() }}>
    {suits.map((suit) => (
      <View key={suit} style={SUIT}>
        <CPicture
          image={`bid/${suit}-n.png`}
          folder="files_2.0"
          m_Width={40 * rowScale()}
          m_Height={40 * rowScale()}
          noScale
        />
      </View>
    ))}
    {givers.map((giver) => (
      <View key={giver} style={GIVER}>
        <Text>{dialog.game.Name[giver]}</Text>
        <Text>{String(-dialog.owes(giver))}</Text>
      </View>
    ))}
  </View>
);

interface RowProps {
  readonly dialog: CBlatoGetCards;
  readonly draw: Draw;
  readonly row: number;
  readonly height: number;
}

const Row = ({ dialog, draw, row, height }: RowProps) => (
  <View style={{ flexDirection: "row", height }}>
    {suits.map((suit) => (
      <Option
        key={suit}
        cell={SUIT}
        checked={draw.suit === suit}
        disabled={!dialog.mayDraw(row, suit)}
        onPress={() => dialog.choose(row, { suit })}
      />
    ))}
    {givers.map((giver) => (
      <Option
        key={giver}
        cell={GIVER}
        checked={draw.giver === giver}
        disabled={!dialog.mayAsk(row, giver)}
        onPress={() => dialog.choose(row, { giver })}
      />
    ))}
  </View>
);

/** A finger may touch the whole cell. */
function Option({
  cell,
  checked,
  disabled,
  onPress,
}: {
  cell: typeof SUIT | typeof GIVER;
  checked: boolean;
  disabled: boolean;
  onPress: () => void;
}) {
  const size = 35 * rowScale();
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={checked}
      disabled={disabled}
      onPress={onPress}
      style={cell}
    >
      <View
        style={{
          width: size,
          height: size,
          borderRadius: size / 2,
          borderWidth: 3,
          borderColor: disabled ? "grey" : "#4CD964",
          backgroundColor: checked ? "white" : "transparent",
          opacity: disabled ? 0.4 : 1,
        }}
      />
    </Pressable>
  );
}
