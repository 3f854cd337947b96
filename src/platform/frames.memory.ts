export function onNextFrame(step: () => void): void {
  setTimeout(step, 0);
}
