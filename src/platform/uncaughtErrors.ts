interface Engine {
  readonly HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      readonly allRejections: boolean;
      readonly onUnhandled: (id: number, error: unknown) => void;
    }): void;
  };
}

/** Logs what no handler has caught; the app goes on. */
export function logUncaughtErrors(): void {
  ErrorUtils.setGlobalHandler((error, fatal) => {
    if (fatal) console.error("Uncaught", error);
    else console.warn("Uncaught", error);
  });
  // In a release only the phones' engine knows which promises fail unheard.
  (globalThis as Engine).HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => console.error("Uncaught", error),
  });
}
