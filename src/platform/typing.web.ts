import type { ViewInstance } from "react-native";

/** For a button beside a text field: who types there types on after pressing it, and Enter still sends the text. */
export function keepTyping(view: ViewInstance | null): void {
  const button: unknown = view;
  if (!(button instanceof HTMLElement)) return;
  button.addEventListener("mousedown", (event) => {
    if (document.activeElement instanceof HTMLInputElement) event.preventDefault();
  });
}

/** For a password that is not the login's: a browser fills in the one that it keeps unless a new one is wanted. */
export const notLogin = "new-password";
