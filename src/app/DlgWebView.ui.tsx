import { View } from "react-native";
import { useDrawable } from "../framework/useDrawable.ts";
import { useLayer } from "../platform/layers";
import { WebPage } from "../platform/webPage";
import { APP_BACKGROUND, LARGE_FONT_SIZE } from "../framework/AppConstants.ts";
import type { DlgWebView } from "./DlgWebView.ts";
import { AppButton } from "../framework/kit/AppButton.tsx";
import { TranslatedText } from "../framework/kit/TranslatedText.tsx";
import { fill } from "../framework/kit/fill.ts";

/** Covers the window with a page, between its title and the button that closes it. */
export function PageOverlay({ dialog }: { dialog: DlgWebView }) {
  useDrawable(dialog);
  const layer = useLayer();
  if (dialog.url === "" || dialog.title === "") return null;
  return (
    <View ref={layer} style={{ ...fill, backgroundColor: APP_BACKGROUND }}>
      <TranslatedText
        scaleText={false}
        textSize={LARGE_FONT_SIZE}
        style={{ textAlign: "center", fontWeight: "bold", lineHeight: 40 }}
      >
        {dialog.title}
      </TranslatedText>
      <WebPage url={dialog.url} />
      <View style={{ height: 60, justifyContent: "center" }}>
        <AppButton
          text={dialog.closeButtonTitle}
          textStyle={{ fontSize: LARGE_FONT_SIZE }}
          containerStyle={{ height: 44 }}
          onPress={() => dialog.OnExit()}
        />
      </View>
    </View>
  );
}
