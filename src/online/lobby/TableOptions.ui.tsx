import { Pressable, View } from "react-native";
import { SHOW_ROOMS_MIN_HEIGHT } from "../../framework/AppConstants.ts";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { AppButton } from "../../framework/kit/AppButton.tsx";
import { IconTextInput } from "../../framework/kit/IconTextInput.tsx";
import { MaterialCommunityIcons } from "../../platform/icons";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { colors, fit } from "./looks.ts";

/** Creates, joins or watches a table. */
export function TableOptions({ lobby }: { lobby: DlgOnline }) {
  const { actions } = lobby;
  const buttons = [
    { text: "Create", onPress: () => actions.OnGameCreate(), isMain: true },
    { text: "Join", onPress: () => actions.OnConnectToGame(), disabled: !actions.CheckJoinButton() },
    { text: "Watch", onPress: () => actions.OnGameWatch(), disabled: !actions.CheckWatchButton() },
  ];
  return (
    <View style={{ gap: fit(4, 4, 8) }}>
      {buttons.map(({ isMain, ...button }) => (
        <LobbyButton key={button.text} {...button} color={isMain ? colors.accent : undefined} />
      ))}
      <IconTextInput
        leftIcon="lock"
        placeholder="Password"
        value={lobby.m_table_password}
        onChangeText={(text) => void actions.OnChangeTablePassword(text)}
        height={fit(24, 24, 30)}
      />
      {CGlobalSettings.WindowHeight > SHOW_ROOMS_MIN_HEIGHT && (
        <View
          accessibilityRole="radiogroup"
          style={{ flexDirection: "row", justifyContent: "center", gap: 12 }}
        >
          <Eye
            icon="eye-off"
            label="Do not allow watchers to enter your game."
            isChosen={lobby.m_eye === 0}
            onPress={() => void actions.OnCloseEye()}
          />
          <Eye
            icon="eye"
            label="Allow watchers to enter your game."
            isChosen={lobby.m_eye === 1}
            onPress={() => void actions.OnOpenEye()}
          />
        </View>
      )}
    </View>
  );
}

interface ButtonProps {
  readonly text: string;
  readonly onPress: () => unknown;
  readonly disabled?: boolean;
  readonly color?: string;
}

export const LobbyButton = ({ color, ...button }: ButtonProps) => (
  <AppButton
    {...button}
    backgroundColor={color}
    textStyle={{ fontSize: fit(16, 14, 20), color: color && "white" }}
    containerStyle={{ height: fit(38, 32, 46), marginHorizontal: 0, marginVertical: 0 }}
  />
);

interface EyeProps {
  readonly icon: "eye" | "eye-off";
  readonly label: string;
  readonly isChosen: boolean;
  readonly onPress: () => void;
}

const Eye = ({ icon, label, isChosen, onPress }: EyeProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={Translation.t(label)}
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
    style={{
      flex: 1,
      maxWidth: 56,
      alignItems: "center",
      paddingVertical: 2,
      borderRadius: 14,
      backgroundColor: isChosen ? "white" : "rgba(255, 255, 255, 0.2)",
    }}
  >
    <MaterialCommunityIcons name={icon} size={22} color={isChosen ? colors.head : "white"} />
  </Pressable>
);
