export function watchReachability(report: (reachable: boolean | null) => void): () => void {
  const tell = () => report(navigator.onLine);
  tell();
  addEventListener("online", tell);
  addEventListener("offline", tell);
  return () => {
    removeEventListener("online", tell);
    removeEventListener("offline", tell);
  };
}
