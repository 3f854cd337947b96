export function playSound(address: string, longestMs: number): void {
  const player = new Audio(address);
  player.addEventListener("playing", () => setTimeout(() => player.pause(), longestMs), {
    once: true,
  });
  // Browsers stay silent until the page is first touched, and say so by a failure.
  player.play().catch((error) => console.debug(`Can't play ${address}:`, error));
}
