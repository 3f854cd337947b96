import type { ReactNode } from "react";
import { View } from "react-native";

/** Darkens the whole window and holds its content in the middle. What lies behind takes no touches. */
export const Overlay = ({ children }: { children: ReactNode }) => (
  <View
    style={{
      position: "absolute",
      left: 0,
      top: 0,
      right: 0,
      bottom: 0,
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: "rgba(0, 0, 0, 0.35)",
    }}
  >
    {children}
  </View>
);
