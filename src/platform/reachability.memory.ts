import { Watched } from "./watched.ts";

const reachable = new Watched<boolean | null>(true);

export const setReachable = (value: boolean | null): void => reachable.set(value);

export const watchReachability = (report: (reachable: boolean | null) => void): (() => void) =>
  reachable.watch(report);
