import { Pressable, View } from "react-native";
import { Text } from "../../platform/Text";
import { SHOW_ADD_FRIENDS_TEXT_MIN_WIDTH } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { CheckBox } from "../../framework/kit/CheckBox.tsx";
import { IconTextInput } from "../../framework/kit/IconTextInput.tsx";
import { FontAwesome5 } from "../../platform/icons";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { textSize } from "./looks.ts";

/** The tournament's switch, friends, and the search for a user. */
export function Filters({ lobby }: { lobby: DlgOnline }) {
  const { tournament } = lobby;
  const text = { fontSize: textSize(), color: "white" };
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 14, rowGap: 4 }}>
      {tournament.show_tournament_checkbox && (
        <View
          style={{
            opacity: tournament.enable_tournament_checkbox ? 1 : 0.6,
            pointerEvents: tournament.enable_tournament_checkbox ? "auto" : "none",
          }}
        >
          <CheckBox checked={lobby.m_tournament} onPress={() => void tournament.OnStaticTournament()}>
            <Text style={text}>{tournament.text}</Text>
          </CheckBox>
        </View>
      )}
      <View style={{ flex: 1 }} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={Translation.t("Add friends")}
        hitSlop={8}
        onPress={() => void lobby.OnOnlinegameFriendslist()}
        style={{ flexDirection: "row", alignItems: "center", gap: 6 }}
      >
        <FontAwesome5 name="user-friends" size={18} color="white" />
        {CGlobalSettings.WindowHeight > SHOW_ADD_FRIENDS_TEXT_MIN_WIDTH && (
          <Text style={text}>{Translation.t("Add friends")}</Text>
        )}
      </Pressable>
      {lobby.showsFriendsSwitch() && (
        <CheckBox checked={lobby.m_friends} onPress={() => lobby.OnFriends()}>
          <Text style={text}>{Translation.t("Show friends")}</Text>
        </CheckBox>
      )}
      <IconTextInput
        leftIcon="human"
        rightIcon="close"
        onRightIconPress={() => lobby.changeSearch("")}
        placeholder="Find user"
        value={lobby.m_search}
        onChangeText={(text) => lobby.changeSearch(text)}
        height={22}
        containerStyle={{ width: 200 }}
      />
    </View>
  );
}
