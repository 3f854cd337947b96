import { useRef } from "react";
import { Pressable, type TextInputInstance } from "react-native";
import { CheckBox } from "../framework/kit/CheckBox.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import { Translation } from "../translations/Translation.ts";
import type { DlgConnect } from "./DlgConnect.ts";
import { EntryScreen } from "./entry/EntryScreen.tsx";
import { OwnPasswordInput, UsernameInput } from "./entry/fields.tsx";
import { Heading, Label, Link, LINK, MainButton, Row, sized } from "./entry/formPieces.tsx";
import { SignInRow } from "./entry/SignInRow.tsx";

export function LoginScreen({ dialog }: { dialog: DlgConnect }) {
  useDrawable(dialog);
  const password = useRef<TextInputInstance>(null);
  return (
    <EntryScreen dialog={dialog}>
      <Heading>LOG IN</Heading>
      <UsernameInput
        value={dialog.m_user}
        onChangeText={(text) => dialog.changeUser(text)}
        onSubmitEditing={() => password.current?.focus()}
      />
      <OwnPasswordInput
        ref={password}
        value={dialog.m_password}
        onChangeText={(text) => dialog.changePassword(text)}
        onSubmitEditing={() => void dialog.login()}
      />
      <Row>
        <CheckBox checked={dialog.m_save} size={sized(20, 18)} onPress={() => dialog.toggleSave()}>
          <Label>Remember me</Label>
        </CheckBox>
        <Link text="Forgot password?" onPress={() => dialog.OnFPassword()} />
      </Row>
      <MainButton text="LOG IN" onPress={() => dialog.login()} />
      <SignInRow buttons={dialog.signInButtons} />
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={Translation.t("Register")}
        onPress={() => dialog.OnRegistration()}
        hitSlop={8}
      >
        <Row>
          <Label>Don't have account?</Label>
          <Label color={LINK}>Register</Label>
        </Row>
      </Pressable>
    </EntryScreen>
  );
}
