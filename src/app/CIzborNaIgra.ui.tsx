import { ScrollView, View } from "react-native";
import { useDrawable } from "../framework/useDrawable.ts";
import type { CIzborNaIgra } from "./CIzborNaIgra.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { AppButton } from "../framework/kit/AppButton.tsx";
import { Overlay } from "../framework/kit/Overlay.tsx";

export function GameChooser({ dialog }: { dialog: CIzborNaIgra }) {
  useDrawable(dialog);
  return (
    <Overlay>
      <ScrollView
        style={{ flexGrow: 0, width: Math.max(760 * CGlobalSettings.scale, 380), maxWidth: "100%" }}
        contentContainerStyle={{ justifyContent: "center" }}
      >
        {dialog.rows.map((row) => (
          <View key={row[0].text} style={{ flexDirection: "row" }}>
            {row.map((button) => (
              <AppButton
                key={button.text}
                text={button.text}
                image={button.picture}
                imageWidth={40}
                imageHeight={40}
                containerStyle={{ flex: 1, minHeight: 64 * CGlobalSettings.scale }}
                onPress={() => dialog.choose(button)}
              />
            ))}
          </View>
        ))}
        <AppButton text="Online Game" onPress={() => dialog.OnlineGame()} />
        <AppButton text="Close" onPress={() => dialog.OnClose()} />
      </ScrollView>
    </Overlay>
  );
}
