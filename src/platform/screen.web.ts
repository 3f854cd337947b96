/** A browser lets the screen sleep again whenever the page was hidden. */
export function keepScreenAwake(): void {
  const ask = () => {
    if (document.hidden) return;
    navigator.wakeLock?.request("screen").catch((error) => console.warn("The screen may lock:", error));
  };
  ask();
  document.addEventListener("visibilitychange", ask);
}
