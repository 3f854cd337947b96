import { View } from "react-native";
import { LARGE_FONT_SIZE } from "../framework/AppConstants.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { AppButton } from "../framework/kit/AppButton.tsx";
import { DialogFrame } from "../framework/kit/DialogFrame.tsx";
import { PasswordInput } from "../framework/kit/PasswordInput.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";
import type { DeleteProfileScreen } from "./DeleteProfileScreen.ts";

export function ProfileDeletion({ dialog }: { dialog: DeleteProfileScreen }) {
  const { scale } = CGlobalSettings;
  return (
    <DialogFrame hasInput title="Delete Profile" style={{ width: Math.max(600 * scale, 380) }}>
      <View
        style={{
          gap: 12 * scale,
          margin: 16 * scale,
          padding: 16 * scale,
          borderWidth: 1,
          borderRadius: 10,
          borderColor: "#9FB4C8",
        }}
      >
        <TranslatedText textSize={LARGE_FONT_SIZE} style={{ textAlign: "center" }}>
          Your account will be deleted and cannot be recovered!
        </TranslatedText>
        <PasswordInput
          leftIcon="lock"
          placeholder="Password"
          required
          maxLength={20}
          height={Math.max(34 * scale, 30)}
          returnKeyType="done"
          onChangeText={(text) => dialog.changePassword(text)}
        />
        <AppButton
          text="Confirm"
          textSize={LARGE_FONT_SIZE}
          containerStyle={{ marginHorizontal: 0 }}
          onPress={() => dialog.deleteProfile()}
        />
      </View>
      <AppButton
        text="Close"
        textSize={LARGE_FONT_SIZE}
        containerStyle={{ width: "50%", alignSelf: "center", marginBottom: 12 * scale }}
        onPress={() => dialog.OnOk()}
      />
    </DialogFrame>
  );
}
