import { Pressable, ScrollView, View } from "react-native";
import { Text } from "../../platform/Text";
import { OFF_COLOR, ON_COLOR, SMALL_FONT_SIZE } from "../../framework/AppConstants.ts";
import { useDrawable } from "../../framework/useDrawable.ts";
import { MaterialCommunityIcons } from "../../platform/icons";
import { Translation } from "../../translations/Translation.ts";
import type { CChatBar } from "../CChatBar.ts";
import { frame, thinScrollbar, watchersWidth } from "./looks.ts";

const ICON = 23;

/** Who watches the table, and what can be done with the selected one. */
export function Watchers({ chat }: { chat: CChatBar }) {
  const panel = chat.m_watch;
  useDrawable(panel);
  return (
    <View style={{ width: watchersWidth(), flexDirection: "row", gap: 4 }}>
      <View style={{ flex: 1 }}>
        <Text style={{ fontSize: SMALL_FONT_SIZE, fontWeight: "bold", color: "#222222", lineHeight: 18 }}>
          {Translation.t("Watchers")}
        </Text>
        <ScrollView style={[frame, thinScrollbar, { flex: 1 }]}>
          {chat.watchers.map((user, i) => (
            <Watcher
              key={i}
              user={user}
              isSelected={user === panel.selectedUser}
              onPress={() => panel.selectUsername(user)}
            />
          ))}
        </ScrollView>
      </View>
      <View style={{ justifyContent: "space-between" }}>
        {panel.buttons.map(({ label, icon, isEnabled, press }) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            accessibilityLabel={Translation.t(label)}
            disabled={!isEnabled}
            onPress={() => void press()}
            style={({ pressed }) => ({ opacity: pressed ? 0.5 : isEnabled ? 1 : 0.4 })}
          >
            <MaterialCommunityIcons name={icon} size={ICON} color={isEnabled ? ON_COLOR : OFF_COLOR} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

interface WatcherProps {
  readonly user: string;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

const Watcher = ({ user, isSelected, onPress }: WatcherProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={{ paddingHorizontal: 4, backgroundColor: isSelected ? "#205689" : undefined }}
  >
    <Text
      numberOfLines={1}
      style={{ fontWeight: "bold", lineHeight: 22, color: isSelected ? "white" : "#222222" }}
    >
      {user}
    </Text>
  </Pressable>
);
