/** In a browser it is Escape; its own back key leaves the page. */
export function watchBackKey(pressed: () => boolean): () => void {
  const onKey = (event: KeyboardEvent): void => {
    if (event.key === "Escape" && !event.isComposing && pressed()) event.preventDefault();
  };
  addEventListener("keydown", onKey);
  return () => removeEventListener("keydown", onKey);
}
