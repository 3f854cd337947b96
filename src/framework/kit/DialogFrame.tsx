import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { APP_BACKGROUND, SUPER_EXTRA_LARGE_FONT_SIZE, TITLE_BACKGROUND } from "../AppConstants.ts";
import { CGlobalSettings } from "../CGlobalSettings.ts";
import { AvoidKeyboard } from "./AvoidKeyboard.tsx";
import { Overlay } from "./Overlay.tsx";
import { TranslatedText } from "./TranslatedText.tsx";

interface Props {
  readonly title: string;
  readonly noTranslate?: boolean;
  readonly children: ReactNode;
  /** Size and place of the panel; by default it is as large as its content. */
  readonly style?: StyleProp<ViewStyle>;
  readonly isMessage?: boolean;
  /** How far it stands above the middle, as far as there is room. */
  readonly lift?: number;
  /** It has an input: the panel rises with a phone's keyboard. */
  readonly hasInput?: boolean;
}

/** A panel with a title, in the middle of the window. */
export const DialogFrame = ({ isMessage, lift = 0, hasInput = false, ...panel }: Props) => (
  <Overlay isMessage={isMessage}>
    {hasInput ? (
      <AvoidKeyboard behavior="position" style={{ maxWidth: "100%", maxHeight: "100%" }}>
        <Panel {...panel} />
      </AvoidKeyboard>
    ) : (
      <Panel {...panel} />
    )}
    {lift > 0 && <View style={{ flexShrink: 1, height: 2 * lift }} />}
  </Overlay>
);

const Panel = ({ title, noTranslate, children, style }: Props) => (
  <View
    style={[
      {
        maxWidth: "100%",
        maxHeight: "100%",
        borderRadius: 10,
        overflow: "hidden",
        backgroundColor: APP_BACKGROUND,
        boxShadow: "0 4px 16px rgba(0, 0, 0, 0.4)",
      },
      style,
    ]}
  >
    <View
      style={{
        backgroundColor: TITLE_BACKGROUND,
        marginBottom: 2,
        paddingVertical: 4 * CGlobalSettings.scale,
      }}
    >
      <TranslatedText
        noTranslate={noTranslate}
        numberOfLines={2}
        textSize={SUPER_EXTRA_LARGE_FONT_SIZE}
        style={{ textAlign: "center", fontWeight: "bold" }}
      >
        {title}
      </TranslatedText>
    </View>
    {children}
  </View>
);
