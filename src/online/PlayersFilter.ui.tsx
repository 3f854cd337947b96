import { Pressable, ScrollView } from "react-native";
import { Text } from "../platform/Text";
import { MEDIUM_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { ButtonRow } from "../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { IconTextInput } from "../framework/kit/IconTextInput.tsx";
import { TableRow } from "../framework/kit/TableRow.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import { Translation } from "../translations/Translation.ts";
import { fit } from "./lobby/looks.ts";
import type { PlayersFilter } from "./PlayersFilter.ts";

export function UserList({ dialog }: { dialog: PlayersFilter }) {
  useDrawable(dialog);
  const { scale, WindowHeight } = CGlobalSettings;
  const height = fit(28, 30, 40);
  return (
    <DialogFrame
      hasInput
      title={dialog.list_type === "friends" ? "Friends list" : "Ignore Players"}
      style={{ width: Math.max(470 * scale, 320) }}
    >
      <TableRow head height={height} cells={[Translation.t("Username")]} widths={[1]} />
      <ScrollView style={{ height: 0.38 * WindowHeight, backgroundColor: "#F7F6E7" }}>
        {dialog.tableData.map((user, i) => (
          <User
            key={i}
            user={user}
            height={height}
            isSelected={user === dialog.sel_username}
            onPress={() => dialog.OnSelchangeList1(user)}
          />
        ))}
      </ScrollView>
      <IconTextInput
        leftIcon="account"
        placeholder="Username"
        value={dialog.m_newusername}
        maxLength={10}
        height={height}
        containerStyle={{ margin: 8 }}
        returnKeyType="done"
        onChangeText={(text) => dialog.ChangeUsernameInput(text)}
        onSubmitEditing={() => void dialog.OnAdd()}
      />
      <ButtonRow
        buttons={[
          { text: "Add", onPress: () => dialog.OnAdd(), disabled: dialog.m_newusername === "" },
          { text: "Delete", onPress: () => dialog.OnDelete(), disabled: dialog.sel_username === "" },
          { text: "Close", onPress: () => dialog.OnOK() },
        ]}
      />
    </DialogFrame>
  );
}

interface UserProps {
  readonly user: string;
  readonly height: number;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

const User = ({ user, height, isSelected, onPress }: UserProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={{
      height,
      justifyContent: "center",
      paddingHorizontal: 8,
      borderBottomWidth: 1,
      borderColor: "#C9C7BA",
      backgroundColor: isSelected ? "#3D7EBB" : "#E7E6E1",
    }}
  >
    <Text style={{ fontSize: MEDIUM_FONT_SIZE, color: isSelected ? "white" : "#222222" }}>{user}</Text>
  </Pressable>
);
