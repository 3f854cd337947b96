import type { ReactNode } from "react";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";

/** Keeps its content clear of notches and rounded corners. */
export const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider>
    <SafeAreaView style={{ flex: 1, backgroundColor: "#306699" }}>{children}</SafeAreaView>
  </SafeAreaProvider>
);
