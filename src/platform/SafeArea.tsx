import type { ReactNode } from "react";
import { View } from "react-native";
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from "react-native-safe-area-context";

/** A part of the screen, in screen units. */
export interface Area {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

/** At the lower edge a phone's thin bar may lie over the content, a tablet's buttons may not. */
const THICKEST_BAR = 36;

/** Keeps its content clear of notches, rounded corners and the system's buttons. */
export const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics} style={{ backgroundColor: "#306699" }}>
    <Inside>{children}</Inside>
  </SafeAreaProvider>
);

const Inside = ({ children }: { children: ReactNode }) => (
  <View style={{ position: "absolute", ...useSafeArea() }}>{children}</View>
);

/** Where that content lies. */
export function useSafeArea(): Area {
  const { width, height } = useSafeAreaFrame();
  const { left, top, right, bottom } = useSafeAreaInsets();
  const buttons = bottom > THICKEST_BAR ? bottom : 0;
  return { left, top, width: width - left - right, height: height - top - buttons };
}
