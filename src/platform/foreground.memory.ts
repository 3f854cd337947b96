import { Watched } from "./watched.ts";

const active = new Watched(true);

/** Brings the app to the foreground or sends it to the background. */
export const setForeground = (value: boolean): void => active.set(value);

export const watchForeground = (report: (active: boolean) => void): (() => void) => active.watch(report);
