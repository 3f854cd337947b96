import { AppState } from "react-native";

/** Reports now and after each change whether the app is in the foreground. */
export function watchForeground(report: (active: boolean) => void): void {
  AppState.addEventListener("change", (state) => report(state === "active"));
  report(AppState.currentState === "active");
}
