import { activateKeepAwakeAsync } from "expo-keep-awake";

/** The screen neither dims nor locks while the app runs. */
export function keepScreenAwake(): void {
  activateKeepAwakeAsync().catch((error: unknown) => console.warn("The screen may lock:", error));
}
