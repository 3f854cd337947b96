import { isLoopback } from "./loopback.ts";

export function watchReachability(report: (reachable: boolean | null) => void): void {
  // This machine's own server needs no network.
  const tell = () => report(navigator.onLine || isLoopback(location.hostname));
  tell();
  addEventListener("online", tell);
  addEventListener("offline", tell);
}
