import type { ReactNode } from "react";
import { View } from "react-native";
import { useLayer } from "../../platform/layers";
import { fill } from "./fill.ts";

interface Props {
  readonly children: ReactNode;
  readonly isMessage?: boolean;
}

/** Darkens the whole window and holds its content in the middle. What lies behind takes no touches. */
export const Overlay = ({ children, isMessage }: Props) => (
  <View
    ref={useLayer(isMessage)}
    style={{
      ...fill,
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: "rgba(0, 0, 0, 0.35)",
    }}
  >
    {children}
  </View>
);
