import { activateKeepAwakeAsync } from "expo-keep-awake";
import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";

const ignored = (what: string) => (error: unknown) => console.warn(what, error);

// Otherwise the splash picture goes as soon as anything is drawn.
preventAutoHideAsync().catch(ignored("The splash picture can't be held:"));

/** The screen neither dims nor locks while the app runs. */
export function keepScreenAwake(): void {
  activateKeepAwakeAsync().catch(ignored("The screen may lock:"));
}

export const hideSplash = (): Promise<void> => hideAsync();
