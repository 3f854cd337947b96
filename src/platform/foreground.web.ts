export function watchForeground(report: (active: boolean) => void): void {
  const tell = () => report(!document.hidden);
  tell();
  document.addEventListener("visibilitychange", tell);
}
