/** Logs promises that nobody waits for; the browser itself logs the other errors that no handler has caught. */
export function logUncaughtErrors(): void {
  addEventListener("unhandledrejection", (event) => {
    event.preventDefault();
    console.error("Uncaught", event.reason);
  });
}
