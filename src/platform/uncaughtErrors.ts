/** The engine of phones; only it knows which promises fail unheard in a release. */
declare const HermesInternal:
  | {
      enablePromiseRejectionTracker?(options: {
        readonly allRejections: boolean;
        readonly onUnhandled: (id: number, error: unknown) => void;
      }): void;
    }
  | undefined;

/** Logs what no handler has caught; the app goes on. */
export function logUncaughtErrors(): void {
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => console.error("Uncaught", error),
  });
  ErrorUtils.setGlobalHandler((error, fatal) => {
    if (fatal) console.error("Uncaught", error);
    else console.warn("Uncaught", error);
  });
}
