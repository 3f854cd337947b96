import type { ReactNode } from "react";
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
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

/** Keeps its content clear of notches and rounded corners. The thin bar at a phone's lower edge may lie over it. */
export const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <SafeAreaView edges={["top", "left", "right"]} style={{ flex: 1, backgroundColor: "#306699" }}>
      {children}
    </SafeAreaView>
  </SafeAreaProvider>
);

/** Where that content lies. */
export function useSafeArea(): Area {
  const { width, height } = useSafeAreaFrame();
  const { left, top, right } = useSafeAreaInsets();
  return { left, top, width: width - left - right, height: height - top };
}
