import { deviceLocale, pageQuery } from "../platform/device";
import { GetProfileString } from "./profile.ts";

const languageOfCode = new Map([
  ["ar", "Arabic"],
  ["bg", "Bulgarian"],
  ["hr", "Croatian"],
  ["cs", "Czech"],
  ["da", "Danish"],
  ["nl", "Dutch"],
  ["fr", "French"],
  ["de", "German"],
  ["el", "Greek"],
  ["hu", "Hungarian"],
  ["it", "Italian"],
  ["mk", "Macedonian"],
  ["pl", "Polish"],
  ["pt", "Portuguese"],
  ["ro", "Romanian"],
  ["ru", "Russian"],
  ["sr", "Serbian"],
  ["sl", "Slovenian"],
  ["es", "Spanish"],
  ["sv", "Swedish"],
  ["tr", "Turkish"],
  ["uk", "Ukrainian"],
]);

/** The code of a language, as pages name it. */
export const codeOf = (language: string): string =>
  [...languageOfCode].find(([, name]) => name === language)?.[0] ?? "en";

/** The language of a user who has chosen none: the one that the page names, else the device's. */
export function defaultLanguage(): string {
  const asked = pageQuery().get("lang");
  return asked || (languageOfCode.get(deviceLocale().split("-")[0]) ?? "English");
}

/** The name of the language that the user has chosen once, or of the default one. */
export const savedLanguage = (): Promise<string> => GetProfileString("language", defaultLanguage());
