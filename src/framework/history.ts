import { GetProfileString, WriteProfileString } from "./profile.ts";

/** A finished match, appended to its game's history. */
export async function addToHistory(key: string, description: string, won: boolean): Promise<void> {
  const history = await GetProfileString(key, "");
  await WriteProfileString(key, `${history}${description.replaceAll(";", "")}${won ? "w" : "l"};`);
}
