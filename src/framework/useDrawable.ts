import { useSyncExternalStore } from "react";
import type { Drawable } from "./Drawable.ts";

/** Draws the calling component again whenever the object has changed. */
export function useDrawable(object: Drawable): void {
  useSyncExternalStore(object.follow, object.version, object.version);
}
