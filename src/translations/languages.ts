/** In the order in which they are offered. */
export const languageNames = [
  "Arabic",
  "Bulgarian",
  "Croatian",
  "Czech",
  "Danish",
  "Dutch",
  "English",
  "French",
  "German",
  "Greek",
  "Hungarian",
  "Italian",
  "Macedonian",
  "Polish",
  "Portuguese",
  "Romanian",
  "Russian",
  "Serbian",
  "Slovenian",
  "Spanish",
  "Swedish",
  "Turkish",
  "Ukrainian",
] as const;

export type LanguageName = (typeof languageNames)[number];

/** The language of that name; English for every other name. */
export const knownLanguage = (name: string): LanguageName =>
  languageNames.find((language) => language === name) ?? "English";
