import { useDrawable } from "../framework/useDrawable.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import type { CNewTablePassword } from "./CNewTablePassword.ts";
import { ButtonRow } from "../framework/kit/ButtonRow.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { IconTextInput } from "../framework/kit/IconTextInput.tsx";

export function TablePassword({ dialog }: { dialog: CNewTablePassword }) {
  useDrawable(dialog);
  const { scale } = CGlobalSettings;
  const isHidden = dialog.passwordVisibility;
  return (
    <DialogFrame hasInput title="New Table Password" style={{ width: Math.max(420 * scale, 340) }}>
      <IconTextInput
        autoFocus
        selectTextOnFocus
        leftIcon="lock"
        placeholder="Password"
        value={dialog.m_new_table_password}
        maxLength={12}
        height={Math.max(30 * scale, 34)}
        containerStyle={{ margin: 16 }}
        secureTextEntry={isHidden}
        rightIcon={isHidden ? "eye" : "eye-off"}
        onRightIconPress={() => dialog.setPasswordVisibility(!isHidden)}
        onChangeText={(text) => dialog.ChangeTablePassword(text)}
        onSubmitEditing={() => dialog.OnOK()}
      />
      <ButtonRow
        buttons={[
          { text: "OK", onPress: () => dialog.OnOK() },
          { text: "Cancel", onPress: () => dialog.OnCancel() },
        ]}
      />
    </DialogFrame>
  );
}
