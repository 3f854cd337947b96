/** Runs the step before the screen is next drawn. */
export function onNextFrame(step: () => void): void {
  requestAnimationFrame(step);
}
