import { Pressable, View } from "react-native";
import { DEFAULT_FONT_SIZE, MEDIUM_FONT_SIZE } from "../../framework/AppConstants.ts";
import { Cards } from "../../framework/cards/Cards.tsx";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { AppButton } from "../../framework/kit/AppButton.tsx";
import { DialogFrame } from "../../framework/kit/DialogFrame.tsx";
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

const AUCTION = 300;

/** Lies above the own hand, which stays in the light. */
export function Bidding({ dialog }: { dialog: Bidding_Bridge }) {
  useDrawable(dialog);
  useDrawable(dialog.game);
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  return (
    <>
      <DialogFrame
        title="Bidding"
        style={{
          position: "absolute",
          left: positionLeft + 5 * scale,
          top: positionTop + 8 * scale,
          width: 769 * scale,
        }}
      >
        <View style={{ flexDirection: "row", padding: 5 * scale, gap: 8 * scale }}>
          <View style={{ width: AUCTION * scale, justifyContent: "space-between" }}>
            <Auction game={dialog.game} width={AUCTION} rows={10} />
            <View>
              <Score>{Translation.t("Scoring")}</Score>
              <Score>{scoresOf(dialog.game).join(" : ")}</Score>
            </View>
          </View>
          <View style={{ flex: 1, gap: 4 * scale }}>
            {strains.map((strain) => (
              <View key={strain} style={{ flexDirection: "row", gap: 4 * scale }}>
                {levels.map((level) => (
                  <BidButton key={level} dialog={dialog} call={bid(level, strain)} />
                ))}
              </View>
            ))}
            <View style={{ flexDirection: "row", gap: 6 * scale, marginTop: 4 * scale }}>
              {others.map(({ call, text, image }) => (
                <AppButton
                  key={call}
                  text={text}
                  image={image}
                  imageWidth={24}
                  imageHeight={24}
                  textSize={DEFAULT_FONT_SIZE}
                  disabled={!dialog.allows(call)}
                  onPress={() => dialog.say(call)}
                  containerStyle={{ flex: 1, height: 56 * scale, marginHorizontal: 0 }}
                />
              ))}
            </View>
          </View>
        </View>
      </DialogFrame>
      <View style={{ position: "absolute", left: positionLeft, top: positionTop, pointerEvents: "none" }}>
        <Cards game={dialog.game} cards={handCards(dialog.game, 1)} />
      </View>
    </>
  );
}

const Score = ({ children }: { children: string }) => (
  <TranslatedText noTranslate textSize={MEDIUM_FONT_SIZE} style={{ textAlign: "center" }}>
    {children}
  </TranslatedText>
);

function BidButton({ dialog, call }: { dialog: Bidding_Bridge; call: number }) {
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
        height: 50 * scale,
        justifyContent: "center",
        borderRadius: 8 * scale,
        backgroundColor: "white",
        opacity: pressed ? 0.6 : isAllowed ? 1 : 0.3,
      })}
    >
      <Bid call={call} size={22} />
    </Pressable>
  );
}
