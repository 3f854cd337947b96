import { type ReactNode, useRef } from "react";
import { Image, Pressable, ScrollView, Text, type TextInputInstance, View } from "react-native";
import { LARGE_FONT_SIZE, MEDIUM_SMALL_FONT_SIZE } from "../app/AppConstants.ts";
import { CGlobalSettings } from "../app/CGlobalSettings.ts";
import { AppButton } from "../app/kit/AppButton.tsx";
import { CheckBox } from "../app/kit/CheckBox.tsx";
import { IconTextInput } from "../app/kit/IconTextInput.tsx";
import { LanguageFlag } from "../app/kit/LanguageFlag.tsx";
import { PasswordInput } from "../app/kit/PasswordInput.tsx";
import { Spinner } from "../app/kit/Spinner.tsx";
import { TranslatedText } from "../app/kit/TranslatedText.tsx";
import { useDrawable } from "../framework/useDrawable.ts";
import { MaterialCommunityIcons } from "../platform/icons";
import { Translation } from "../translations/Translation.ts";
import type { DlgConnect } from "./DlgConnect.ts";

const DARK = "#17324D";
const LINK = "#1F6FB2";

/** Login at the left, guests and local games at the right. */
export function LoginScreen({ dialog }: { dialog: DlgConnect }) {
  useDrawable(dialog);
  return (
    <View style={{ position: "absolute", left: 0, top: 0, right: 0, bottom: 0, flexDirection: "row" }}>
      <View style={{ flex: 1, flexDirection: "row", backgroundColor: "white" }}>
        <Logo />
        <LoginForm dialog={dialog} />
      </View>
      <PlayNow dialog={dialog} />
      {dialog.loading && <Spinner />}
    </View>
  );
}

function Logo() {
  const { scale } = CGlobalSettings;
  return (
    <View style={{ alignItems: "center", paddingTop: 20 * scale, paddingLeft: 12 * scale }}>
      <Image
        source={require("../../assets/Images/favicon.png")}
        style={{ width: 66 * scale, height: 66 * scale }}
      />
      {["KELVARIS", "GAMES"].map((word) => (
        <Text key={word} style={{ fontSize: 12 * scale, fontWeight: "bold", color: DARK }}>
          {word}
        </Text>
      ))}
    </View>
  );
}

/** Sizes here follow the scale, but never below what fingers and eyes need. */
const sized = (size: number, least: number): number => Math.max(size * CGlobalSettings.scale, least);

const Line = ({ children, size = 16, bold = false }: { children: string; size?: number; bold?: boolean }) => (
  <TranslatedText
    scaleText={false}
    textSize={sized(size, 12)}
    color={DARK}
    style={{ textAlign: "center", fontWeight: bold ? "bold" : "normal" }}
  >
    {children}
  </TranslatedText>
);

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="link" onPress={onPress} hitSlop={8}>
    <TranslatedText scaleText={false} textSize={sized(MEDIUM_SMALL_FONT_SIZE, 12)} color={LINK}>
      {text}
    </TranslatedText>
  </Pressable>
);

function LoginForm({ dialog }: { dialog: DlgConnect }) {
  const password = useRef<TextInputInstance>(null);
  const height = sized(34, 30);
  const small = sized(MEDIUM_SMALL_FONT_SIZE, 12);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      style={{ flex: 1 }}
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: "center",
        gap: sized(8, 5),
        paddingVertical: 8,
        paddingHorizontal: sized(24, 12),
      }}
    >
      <Line size={28} bold>
        LOG IN
      </Line>
      <View>
        <Line>Play online</Line>
        <Line>with real Players</Line>
      </View>
      <IconTextInput
        leftIcon="account"
        placeholder="Username"
        value={dialog.m_user}
        maxLength={10}
        height={height}
        submitBehavior="submit"
        returnKeyType="next"
        onChangeText={(text) => dialog.changeUser(text)}
        onSubmitEditing={() => password.current?.focus()}
      />
      <PasswordInput
        ref={password}
        leftIcon="lock"
        placeholder="Password"
        value={dialog.m_password}
        maxLength={12}
        height={height}
        returnKeyType="done"
        onChangeText={(text) => dialog.changePassword(text)}
        onSubmitEditing={() => void dialog.login()}
      />
      <Row>
        <CheckBox checked={dialog.m_save} size={sized(20, 18)} onPress={() => dialog.toggleSave()}>
          <TranslatedText scaleText={false} textSize={small} color={DARK}>
            Remember me
          </TranslatedText>
        </CheckBox>
        <Link text="Forgot password?" onPress={() => dialog.OnFPassword()} />
      </Row>
      <AppButton
        text="LOG IN"
        backgroundColor="#2E9E5B"
        textStyle={{ color: "white" }}
        containerStyle={{ marginHorizontal: 0, height: 1.2 * height }}
        onPress={() => dialog.login()}
      />
      <Row>
        <Rule />
        <TranslatedText scaleText={false} textSize={small} color={DARK}>
          or login with
        </TranslatedText>
        <Rule />
      </Row>
      <Row>
        <TranslatedText scaleText={false} textSize={small} color={DARK}>
          Don't have account?
        </TranslatedText>
        <Link text="Register" onPress={() => dialog.OnRegistration()} />
      </Row>
    </ScrollView>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <View
    style={{
      flexDirection: "row",
      flexWrap: "wrap",
      alignItems: "center",
      justifyContent: "space-between",
      gap: 6,
    }}
  >
    {children}
  </View>
);

const Rule = () => <View style={{ flex: 1, height: 1, backgroundColor: "#C6D0DA" }} />;

function PlayNow({ dialog }: { dialog: DlgConnect }) {
  const { scale } = CGlobalSettings;
  return (
    <View style={{ flex: 1, alignItems: "center", justifyContent: "center", padding: 16 * scale }}>
      <Image
        source={require("../../assets/Images/HomeScreen/home_screen_background.jpg")}
        resizeMode="cover"
        style={{ position: "absolute", left: 0, top: 0, width: "100%", height: "100%" }}
      />
      <TranslatedText textSize={40} style={{ fontWeight: "bold", textAlign: "center" }}>
        PLAY NOW
      </TranslatedText>
      {["Play online as guest", "or against computer"].map((text) => (
        <TranslatedText
          key={text}
          scaleText={false}
          textSize={sized(LARGE_FONT_SIZE, 14)}
          style={{ textAlign: "center" }}
        >
          {text}
        </TranslatedText>
      ))}
      <View style={{ flexDirection: "row", marginTop: 24 * scale, width: "100%" }}>
        <AppButton
          text="Login as guest"
          containerStyle={{ flex: 1, minHeight: 44, marginHorizontal: 6 }}
          onPress={() => dialog.loginAsGuest()}
        />
        <AppButton
          text="Local Game"
          containerStyle={{ flex: 1, minHeight: 44, marginHorizontal: 6 }}
          onPress={() => dialog.OnLocalGame()}
        />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={Translation.t("Close")}
        onPress={() => dialog.OnCancel()}
        hitSlop={8}
        style={{ position: "absolute", right: 12, top: 12 }}
      >
        <MaterialCommunityIcons name="close-circle-outline" size={sized(34, 28)} color="white" />
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={Translation.t("Language")}
        onPress={() => dialog.OnLanguage()}
        style={{ position: "absolute", right: 12, bottom: 12 }}
      >
        <LanguageFlag language={dialog.language} />
      </Pressable>
    </View>
  );
}
