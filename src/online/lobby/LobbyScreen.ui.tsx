import { View } from "react-native";
import { Text } from "../../platform/Text";
import { APP_BACKGROUND, SHOW_ROOMS_MIN_HEIGHT, TITLE_BACKGROUND } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { fill } from "../../framework/kit/fill.ts";
import { useDrawable } from "../../framework/useDrawable.ts";
import { useLayer } from "../../platform/layers";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { Cards } from "./Cards.ui.tsx";
import { Filters } from "./Filters.ui.tsx";
import { colors, textSize } from "./looks.ts";
import { RoomsList } from "./RoomsList.ui.tsx";
import { LobbyButton, TableOptions } from "./TableOptions.ui.tsx";
import { TablesList } from "./TablesList.ui.tsx";
import { TopBar } from "./TopBar.ui.tsx";

const GAP = 6;

/** Narrower upright windows have no room beside the lists. */
const NARROW = { width: 600, optionsHeight: 206 };

/** Rooms and tables at the left, the user's choices and the players' cards at the right; in a narrow window below. */
export function LobbyScreen({ dialog }: { dialog: DlgOnline }) {
  useDrawable(dialog);
  const layer = useLayer();
  const title = ["Online Game", "Select one game from a list or create new"].map((text) =>
    Translation.t(text),
  );
  const { isUpright, WindowWidth, WindowHeight } = CGlobalSettings;
  const isNarrow = isUpright && WindowWidth < NARROW.width;
  const options = <TableOptions lobby={dialog} />;
  const exit = <LobbyButton text="Exit" onPress={() => dialog.OnExit()} />;
  return (
    <View ref={layer} style={[fill, { backgroundColor: APP_BACKGROUND }]}>
      <Text
        numberOfLines={1}
        style={{
          lineHeight: 1.6 * 16,
          textAlign: "center",
          fontSize: textSize(),
          fontWeight: "bold",
          color: "white",
          backgroundColor: TITLE_BACKGROUND,
        }}
      >
        {`${title.join("   ->  ")}!`}
      </Text>
      <View style={{ flex: 1, flexDirection: isNarrow ? "column" : "row", gap: 2 * GAP, padding: GAP }}>
        <View style={{ flex: 3, gap: GAP }}>
          <TopBar lobby={dialog} />
          {WindowHeight > SHOW_ROOMS_MIN_HEIGHT && <RoomsList lobby={dialog} />}
          <Filters lobby={dialog} />
          <TablesList lobby={dialog} />
          <Text numberOfLines={1} style={{ fontSize: textSize(), color: colors.panel }}>
            {dialog.m_game_description || " "}
          </Text>
        </View>
        {isNarrow ? (
          <View style={{ flexDirection: "row", height: NARROW.optionsHeight, gap: 2 * GAP }}>
            <View style={{ flex: 1, justifyContent: "space-between" }}>
              {options}
              {exit}
            </View>
            <Cards lobby={dialog} />
          </View>
        ) : (
          <View style={{ flex: 1, gap: GAP }}>
            {options}
            <Cards lobby={dialog} />
            {exit}
          </View>
        )}
      </View>
    </View>
  );
}
