/** What each key presses beside the buttons, which know their keys themselves. */
const pressed = new Map([
  ["Enter", "[role=link]"],
  [" ", "[role=checkbox], [role=menuitem], [role=radio], [role=switch]"],
]);

/** The keyboard presses whatever it can reach. */
export function pressByKeys(): void {
  addEventListener(
    "keydown",
    (event) => {
      const { key, repeat, target } = event;
      const kind = pressed.get(key);
      if (!kind || !(target instanceof HTMLElement) || !target.matches(kind)) return;
      event.preventDefault();
      if (!repeat) target.click();
    },
    { capture: true },
  );
}
