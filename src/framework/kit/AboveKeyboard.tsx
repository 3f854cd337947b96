import type { ReactNode } from "react";
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from "react-native";

interface Props {
  readonly children: ReactNode;
  readonly style: StyleProp<ViewStyle>;
}

/** Rises with the keyboard of a phone. */
export const AboveKeyboard = ({ children, style }: Props) => (
  <KeyboardAvoidingView behavior="position" style={style} contentContainerStyle={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
