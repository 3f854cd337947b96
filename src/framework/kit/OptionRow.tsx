import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { CGlobalSettings } from "../CGlobalSettings.ts";

/** Seen only where the system takes the colours from all pages for a high contrast. */
const edge = { borderWidth: 1, borderColor: "transparent" } as const;

/** An option whose mark and label both take the tap. */
export function OptionRow({
  mark,
  checked,
  onPress,
  children,
}: {
  mark: "radio" | "switch";
  checked: boolean;
  onPress: () => unknown;
  children: ReactNode;
}) {
  const size = Math.max(26 * CGlobalSettings.scale, 22);
  const wide = mark === "switch" ? 1.8 * size : size;
  return (
    <Pressable
      accessibilityRole={mark}
      aria-checked={checked}
      onPress={() => void onPress()}
      style={{
        flexDirection: "row",
        alignItems: "center",
        paddingVertical: 0.3 * size,
        paddingHorizontal: size,
        gap: 0.5 * size,
      }}
    >
      <View
        style={{
          width: wide,
          height: size,
          borderRadius: size / 2,
          ...edge,
          padding: 2,
          alignItems: checked && mark === "switch" ? "flex-end" : "flex-start",
          backgroundColor: mark === "switch" && checked ? "#2E9E5B" : mark === "switch" ? "#7F93A8" : "white",
        }}
      >
        <View
          style={{
            width: size - 6,
            height: size - 6,
            borderRadius: size / 2,
            ...((mark === "switch" || checked) && edge),
            backgroundColor: mark === "switch" ? "white" : checked ? "#205689" : "transparent",
          }}
        />
      </View>
      <View style={{ flexDirection: "row", flexShrink: 1 }}>{children}</View>
    </Pressable>
  );
}
