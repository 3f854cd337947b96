/** A browser lets the screen sleep again whenever the page was hidden, and Safari keeps it awake only after a touch. */
export function keepScreenAwake(): void {
  let lock: WakeLockSentinel | undefined;
  const ask = () => {
    if (document.hidden || lock?.released === false) return;
    navigator.wakeLock
      ?.request("screen")
      .then((granted) => (lock = granted))
      .catch((error) => console.debug("The screen may lock:", error));
  };
  ask();
  document.addEventListener("visibilitychange", ask);
  addEventListener("click", ask, { capture: true });
}
