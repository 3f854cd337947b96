import { Pressable, View } from "react-native";
import { MEDIUM_FONT_SIZE } from "../../framework/AppConstants.ts";
import { OwnCards } from "../../framework/cards/OwnCards.tsx";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { AppButton } from "../../framework/kit/AppButton.tsx";
import { TableDialog } from "../../framework/table/TableDialog.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import { Auction, Bid } from "./Auction.ui.tsx";
import { callName } from "./bidding.ts";
import type { Bidding_Bridge } from "./Bidding_Bridge.ts";
import { scoresOf } from "./Board.ui.tsx";
import { bid, DOUBLE, PASS, REDOUBLE } from "./calls.ts";
import { handCards } from "./shownCards.ts";

/** A row for each strain, the highest on top, and a column for each level. */
const strains = [5, 4, 3, 2, 1];
const levels = [1, 2, 3, 4, 5, 6, 7];

const others = [
  { call: PASS, text: "Pass" },
  { call: DOUBLE, text: "Double", image: "bid/7-n1.png" },
  { call: REDOUBLE, text: "Redouble", image: "bid/8-n2.png" },
];

const above = { isBelow: false, auction: 300, rows: 10, size: 22 };

/**
 * The own hand stays in the light: auction and bids lie above it, or below where an upright window has the room. There
 * the signs are as large, and the rounds as many, as the window allows.
 */
export function biddingLayout(): typeof above {
  const { scale, WindowHeight } = CGlobalSettings;
  const round = 62;
  /** The height of all buttons, for each unit of the signs on them. */
  const buttons = 13.75;
  const room = WindowHeight / scale - 830;
  const rows = Math.min(6, Math.max(2, Math.floor((room - 40 * buttons) / round)));
  const size = Math.min(40, (room - rows * round) / buttons);
  return size > above.size ? { isBelow: true, auction: 759, rows, size } : above;
}

export function Bidding({ dialog }: { dialog: Bidding_Bridge }) {
  useDrawable(dialog);
  useDrawable(dialog.game);
  const { hasCompany, online_timer, OP } = dialog.game;
  const { scale } = CGlobalSettings;
  const { isBelow, auction, rows, size } = biddingLayout();
  return (
    <>
      <TableDialog title="Bidding" x={5} y={8} width={769}>
        <View style={{ flexDirection: isBelow ? "column" : "row", padding: 5 * scale, gap: 8 * scale }}>
          <View style={{ width: auction * scale, justifyContent: "space-between" }}>
            <Auction game={dialog.game} width={auction} rows={rows} />
            <View>
              <Score>{Translation.t("Scoring")}</Score>
              <Score>{scoresOf(dialog.game).join(" : ")}</Score>
              {OP && hasCompany && <Score>{String(online_timer)}</Score>}
            </View>
          </View>
          <BiddingBox dialog={dialog} size={size} />
        </View>
      </TableDialog>
      <OwnCards game={dialog.game} cards={handCards(dialog.game, 1)} />
    </>
  );
}

/** All that can be said. The buttons follow the size of the signs on them. */
function BiddingBox({ dialog, size }: { dialog: Bidding_Bridge; size: number }) {
  const { scale } = CGlobalSettings;
  return (
    <View style={{ flexGrow: 1, flexShrink: 1, gap: 4 * scale }}>
      {strains.map((strain) => (
        <View key={strain} style={{ flexDirection: "row", gap: 4 * scale }}>
          {levels.map((level) => (
            <BidButton key={level} dialog={dialog} call={bid(level, strain)} size={size} />
          ))}
        </View>
      ))}
      <View style={{ flexDirection: "row", gap: 6 * scale, marginTop: 4 * scale }}>
        {others.map(({ call, text, image }) => (
          <AppButton
            key={call}
            text={text}
            image={image}
            imageWidth={size}
            imageHeight={size}
            textSize={size}
            disabled={!dialog.allows(call)}
            onPress={() => dialog.say(call)}
            containerStyle={{ flex: 1, height: 2.5 * size * scale, marginHorizontal: 0 }}
          />
        ))}
      </View>
    </View>
  );
}

const Score = ({ children }: { children: string }) => (
  <TranslatedText noTranslate textSize={MEDIUM_FONT_SIZE} style={{ textAlign: "center" }}>
    {children}
  </TranslatedText>
);

function BidButton({ dialog, call, size }: { dialog: Bidding_Bridge; call: number; size: number }) {
  const { scale } = CGlobalSettings;
  const isAllowed = dialog.allows(call);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={callName(call)}
      disabled={!isAllowed}
      onPress={() => dialog.say(call)}
      style={({ pressed }) => ({
        flex: 1,
        height: 2.25 * size * scale,
        justifyContent: "center",
        borderRadius: 8 * scale,
        backgroundColor: "white",
        opacity: pressed ? 0.6 : isAllowed ? 1 : 0.3,
      })}
    >
      <Bid call={call} size={size} />
    </Pressable>
  );
}
