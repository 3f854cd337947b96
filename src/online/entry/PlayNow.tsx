import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { LARGE_FONT_SIZE } from "../../framework/AppConstants.ts";
import { AppButton } from "../../framework/kit/AppButton.tsx";
import { LanguageFlag } from "../../framework/kit/LanguageFlag.tsx";
import { OwnPicture } from "../../framework/kit/OwnPicture.tsx";
import { TranslatedText } from "../../framework/kit/TranslatedText.tsx";
import { MaterialCommunityIcons } from "../../platform/icons";
import { Translation } from "../../translations/Translation.ts";
import type { EntryDialog } from "./EntryDialog.ts";
import { DARK, sized } from "./formPieces.tsx";

interface CornerProps {
  readonly icon: "close-circle-outline" | "arrow-left-circle-outline";
  readonly label: string;
  readonly onPress: () => void;
}

export const CornerIcon = ({ icon, label, onPress }: CornerProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={Translation.t(label)}
    onPress={onPress}
    hitSlop={6}
  >
    <MaterialCommunityIcons name={icon} size={sized(34, 28)} color="white" />
  </Pressable>
);

const Choice = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <AppButton
    text={text}
    lines={2}
    textStyle={{ fontSize: sized(15, 13), textAlign: "center" }}
    containerStyle={{
      flexGrow: 1,
      flexBasis: 0,
      minWidth: 140,
      height: sized(48, 44),
      borderRadius: 30,
      marginHorizontal: 6,
      paddingHorizontal: 8,
    }}
    onPress={onPress}
  />
);

/** For those who want neither to log in nor to register. Further icons stand beside the one that closes. */
export function PlayNow({ dialog, icons }: { dialog: EntryDialog; icons: ReactNode }) {
  return (
    <View style={{ flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: DARK }}>
      <OwnPicture
        source={require("../../../assets/Images/HomeScreen/home_screen_background.jpg")}
        resizeMode="cover"
        style={{ position: "absolute", left: 0, top: 0, width: "100%", height: "100%" }}
      />
      <TranslatedText
        scaleText={false}
        textSize={sized(40, 24)}
        style={{ fontWeight: "bold", textAlign: "center" }}
      >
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
      <View
        style={{
          flexDirection: "row",
          flexWrap: "wrap",
          rowGap: 4,
          width: "100%",
          maxWidth: 560,
          marginTop: sized(24, 12),
          padding: 6,
        }}
      >
        <Choice text="Login as guest" onPress={() => dialog.loginAsGuest()} />
        <Choice text="Local Game" onPress={() => dialog.OnLocalGame()} />
      </View>
      <View style={{ position: "absolute", right: 12, top: 12, flexDirection: "row", gap: 12 }}>
        {icons}
        <CornerIcon icon="close-circle-outline" label="Close" onPress={() => dialog.OnCancel()} />
      </View>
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
