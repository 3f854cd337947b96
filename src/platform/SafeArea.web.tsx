import { type ReactNode, useSyncExternalStore } from "react";
import type { Area } from "./SafeArea";

export type { Area };

/** A browser keeps its pages clear of the screen's edges itself. */
export const SafeArea = ({ children }: { children: ReactNode }) => children;

function followWindow(changed: () => void): () => void {
  addEventListener("resize", changed);
  return () => removeEventListener("resize", changed);
}

/** The whole page. A phone's keyboard only covers a part of it, so nothing shrinks while somebody types. */
export function useSafeArea(): Area {
  const width = useSyncExternalStore(followWindow, () => document.documentElement.clientWidth);
  const height = useSyncExternalStore(followWindow, () => document.documentElement.clientHeight);
  return { left: 0, top: 0, width, height };
}
