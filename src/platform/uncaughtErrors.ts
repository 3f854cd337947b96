/** Logs what no handler has caught; the app goes on. */
export function logUncaughtErrors(): void {
  ErrorUtils.setGlobalHandler((error, fatal) => {
    if (fatal) console.error("Uncaught", error);
    else console.warn("Uncaught", error);
  });
}
