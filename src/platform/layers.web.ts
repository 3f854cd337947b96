import { type Ref, useEffect, useRef } from "react";
import type { ViewInstance } from "react-native";

const layers = new Set<HTMLElement>();
let covered: HTMLElement[] = [];

/** Where somebody at a computer is writing to others. The keyboard of a phone would hide what has opened. */
function chatLine(): Element | undefined {
  const line = document.activeElement;
  return line?.matches("[enterkeyhint=send]") && !matchMedia("(pointer: coarse)").matches ? line : undefined;
}

/**
 * Only the uppermost layer can be reached, by the keyboard too: all that is drawn before it is inert. But whoever
 * chats goes on writing until he leaves his line.
 */
function coverAll(): void {
  for (const element of covered) element.inert = false;
  covered = [];
  const line = chatLine();
  if (line) return line.addEventListener("blur", coverAll, { once: true });
  const [uppermost] = [...layers].sort((a, b) =>
    a.compareDocumentPosition(b) & Node.DOCUMENT_POSITION_FOLLOWING ? 1 : -1,
  );
  for (let layer: Element | null = uppermost; layer && layer !== document.body; layer = layer.parentElement)
    for (let below = layer.previousElementSibling; below; below = below.previousElementSibling)
      if (below instanceof HTMLElement) covered.push(below);
  for (const element of covered) element.inert = true;
}

/** For a view that covers all that was drawn before it. Its first button may take the keyboard's focus. */
export function useLayer(takesFocus = false): Ref<ViewInstance> {
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    const layer: unknown = view.current;
    if (!(layer instanceof HTMLElement)) return undefined;
    const last = document.activeElement;
    layers.add(layer);
    coverAll();
    const buttons = layer.querySelectorAll<HTMLElement>("[role=button]");
    // The next blank of somebody who is typing would answer a question.
    const isSafe = buttons.length === 1 || !(last instanceof HTMLInputElement);
    if (takesFocus && isSafe && !chatLine()) buttons[0]?.focus({ preventScroll: true });
    return () => {
      layers.delete(layer);
      coverAll();
      if (takesFocus && last instanceof HTMLElement) last.focus({ preventScroll: true });
    };
  }, [takesFocus]);
  return view;
}
