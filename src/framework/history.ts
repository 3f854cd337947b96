import { AddToProfileString } from "./profile.ts";

/** A finished match, appended to its game's history. */
export function addToHistory(key: string, description: string, won: boolean): Promise<void> {
  return AddToProfileString(key, `${description.replaceAll(";", "")}${won ? "w" : "l"};`);
}
