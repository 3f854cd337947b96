import type { ReactNode } from "react";
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from "react-native";
import { fill } from "./fill.ts";

interface Props {
  readonly children: ReactNode;
  /** By default it covers its parent. */
  readonly style?: StyleProp<ViewStyle>;
}

/** Rises with the keyboard of a phone. */
export const AboveKeyboard = ({ children, style = fill }: Props) => (
  <KeyboardAvoidingView behavior="position" style={style} contentContainerStyle={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
