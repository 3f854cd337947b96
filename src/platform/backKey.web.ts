/** In a browser it is Escape; its own back key leaves the page. */
export function watchBackKey(pressed: () => boolean): void {
  addEventListener(
    "keydown",
    (event) => {
      if (event.key === "Escape" && !event.isComposing && pressed()) event.preventDefault();
    },
    // Text fields keep their keys for themselves.
    { capture: true },
  );
}
