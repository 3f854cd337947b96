import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { Text } from "../../platform/Text";
import { platformName } from "../../platform/device";
import { useLayer } from "../../platform/layers";
import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { AvoidKeyboard } from "../../framework/kit/AvoidKeyboard.tsx";
import { OwnPicture } from "../../framework/kit/OwnPicture.tsx";
import { fill } from "../../framework/kit/fill.ts";
import { Spinner } from "../../framework/kit/Spinner.tsx";
import { useDrawable } from "../../framework/useDrawable.ts";
import type { EntryDialog } from "./EntryDialog.ts";
import { DARK, sized } from "./formPieces.tsx";
import { PlayNow } from "./PlayNow.tsx";

interface Props {
  readonly dialog: EntryDialog;
  /** Further icons at the top right. */
  readonly icons?: ReactNode;
  /** The form. */
  readonly children: ReactNode;
}

/** A form beside the ways into a game that need none; on a phone held upright, above them. */
export function EntryScreen({ dialog, icons, children }: Props) {
  useDrawable(dialog);
  const layer = useLayer();
  const { isUpright, WindowHeight } = CGlobalSettings;
  return (
    <View ref={layer} style={{ ...fill, flexDirection: isUpright ? "column" : "row" }}>
      <AvoidKeyboard
        behavior="padding"
        // An iPhone's form scrolls by itself.
        enabled={platformName === "android"}
        // Its text and fields need more room than a few buttons.
        style={{ flex: isUpright ? 1.5 : 1, flexDirection: "row", backgroundColor: "white" }}
      >
        <Logo />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          style={{ flex: 1 }}
          contentContainerStyle={{
            flexGrow: 1,
            width: "100%",
            maxWidth: 480,
            alignSelf: "center",
            justifyContent: "center",
            gap: 0.013 * WindowHeight,
            paddingVertical: 8,
            paddingHorizontal: sized(24, 12),
          }}
        >
          {children}
        </ScrollView>
      </AvoidKeyboard>
      <PlayNow dialog={dialog} icons={icons} />
      {dialog.loading && <Spinner />}
    </View>
  );
}

function Logo() {
  const scale = Math.max(CGlobalSettings.scale, 0.75);
  return (
    <View style={{ alignItems: "center", paddingTop: 20 * scale, paddingLeft: 12 * scale }}>
      <OwnPicture
        source={require("../../../assets/Images/favicon.png")}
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
