import type { ReactNode } from "react";

/** A browser keeps its pages clear of the screen's edges itself. */
export const SafeArea = ({ children }: { children: ReactNode }) => children;
