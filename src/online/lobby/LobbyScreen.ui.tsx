import { Text, View } from "react-native";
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

/** Rooms and tables at the left, the user's choices and the players' cards at the right. */
export function LobbyScreen({ dialog }: { dialog: DlgOnline }) {
  useDrawable(dialog);
  const layer = useLayer();
  const title = ["Online Game", "Select one game from a list or create new"].map((text) =>
    Translation.t(text),
  );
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
      <View style={{ flex: 1, flexDirection: "row", gap: 2 * GAP, padding: GAP }}>
        <View style={{ flex: 3, gap: GAP }}>
          <TopBar lobby={dialog} />
          {CGlobalSettings.WindowHeight > SHOW_ROOMS_MIN_HEIGHT && <RoomsList lobby={dialog} />}
          <Filters lobby={dialog} />
          <TablesList lobby={dialog} />
          <Text numberOfLines={1} style={{ fontSize: textSize(), color: colors.panel }}>
            {dialog.m_game_description || " "}
          </Text>
        </View>
        <View style={{ flex: 1, gap: GAP }}>
          <TableOptions lobby={dialog} />
          <Cards lobby={dialog} />
          <LobbyButton text="Exit" onPress={() => dialog.OnExit()} />
        </View>
      </View>
    </View>
  );
}
