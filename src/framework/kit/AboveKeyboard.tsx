import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { AvoidKeyboard } from "./AvoidKeyboard.tsx";

interface Props {
  readonly children: ReactNode;
  readonly style: StyleProp<ViewStyle>;
}

/** Rises with the keyboard of a phone. */
export const AboveKeyboard = ({ children, style }: Props) => (
  <AvoidKeyboard behavior="position" style={style} contentContainerStyle={{ flex: 1 }}>
    {children}
  </AvoidKeyboard>
);
