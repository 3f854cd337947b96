import { useRef } from "react";
import { Pressable, type TextInputInstance, View } from "react-native";
import { CheckBox } from "../framework/kit/CheckBox.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import { MaterialCommunityIcons } from "../platform/icons";
import { Translation } from "../translations/Translation.ts";
import { EntryScreen } from "./entry/EntryScreen.tsx";
import { FormInput, OwnPasswordInput, UsernameInput } from "./entry/fields.tsx";
import { DARK, Heading, Label, MainButton, Row, sized } from "./entry/formPieces.tsx";
import { CornerIcon } from "./entry/PlayNow.tsx";
import { SignInRow } from "./entry/SignInRow.tsx";
import type { OnlineRegistration } from "./OnlineRegistration.ts";

export function RegistrationScreen({ dialog }: { dialog: OnlineRegistration }) {
  useDrawable(dialog);
  const username = useRef<TextInputInstance>(null);
  const password = useRef<TextInputInstance>(null);
  const back = <CornerIcon icon="arrow-left-circle-outline" label="LOG IN" onPress={() => dialog.OnBack()} />;
  return (
    <EntryScreen dialog={dialog} icons={back}>
      <Heading>Create Account</Heading>
      <FormInput
        leftIcon="email"
        placeholder="Email"
        value={dialog.m_email}
        maxLength={64}
        inputMode="email"
        autoComplete="email"
        onChangeText={(m_email) => dialog.change({ m_email })}
        onSubmitEditing={() => username.current?.focus()}
      />
      <UsernameInput
        ref={username}
        value={dialog.m_username}
        onChangeText={(m_username) => dialog.change({ m_username })}
        onSubmitEditing={() => password.current?.focus()}
      />
      <OwnPasswordInput
        ref={password}
        value={dialog.m_password}
        autoComplete="new-password"
        onChangeText={(m_password) => dialog.change({ m_password })}
        onSubmitEditing={() => void dialog.OnOK()}
      />
      <Row>
        <View style={{ flex: 1 }}>
          <CheckBox checked={dialog.agree} size={sized(20, 18)} onPress={() => dialog.toggleAgree()}>
            <Label>I agree to the privacy policy</Label>
          </CheckBox>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={Translation.t("Help")}
          hitSlop={8}
          onPress={() => dialog.OnPrivacyPolicy()}
        >
          <MaterialCommunityIcons name="help-circle-outline" size={sized(20, 18)} color={DARK} />
        </Pressable>
      </Row>
      <MainButton text="Register" onPress={() => dialog.OnOK()} />
      <SignInRow buttons={dialog.signInButtons} />
    </EntryScreen>
  );
}
