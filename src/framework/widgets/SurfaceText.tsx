import type { ReactNode } from "react";
import { View } from "react-native";
import { CGlobalSettings } from "../CGlobalSettings.ts";

/** In screen units: on the small table of an upright window nobody could read less. */
const LEAST = 9;

/** The scale of a text on the table's surface, and of what is drawn around it. One with more letters stays smaller. */
export const textScale = (fontSize: number, text = "", letters = Infinity): number =>
  Math.max(CGlobalSettings.scale, (LEAST / fontSize) * Math.min(1, letters / text.length));

interface Props {
  readonly x: number;
  /** In screen units, as the size of the text. */
  readonly top: number;
  readonly children: ReactNode;
}

/** What is drawn around a text. Where it would reach out of the window, it ends there. */
export function AroundText({ x, top, children }: Props) {
  const { positionLeft, scale, WindowWidth } = CGlobalSettings;
  const place = { left: 0, top: Math.max(0, top), width: WindowWidth - positionLeft };
  return (
    <View style={{ position: "absolute", ...place, flexDirection: "row", pointerEvents: "none" }}>
      <View style={{ width: x * scale, flexShrink: 1 }} />
      <View style={{ flexDirection: "row", alignItems: "center" }}>{children}</View>
    </View>
  );
}
