import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";

/** The screen neither dims nor locks while the app runs. Android tells only its first window, unless it is asked anew. */
export function keepScreenAwake(): void {
  deactivateKeepAwake()
    .then(() => activateKeepAwakeAsync())
    .catch((error: unknown) => console.warn("The screen may lock:", error));
}
