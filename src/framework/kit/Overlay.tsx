import type { ReactNode } from "react";
import { View } from "react-native";
import { fill } from "./fill.ts";

/** Darkens the whole window and holds its content in the middle. What lies behind takes no touches. */
export const Overlay = ({ children }: { children: ReactNode }) => (
  <View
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
