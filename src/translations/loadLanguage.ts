import { texts as english } from "./english.ts";
import { knownLanguage, type LanguageName } from "./languages.ts";
import { translationTable, type TranslationTable } from "./TranslationTable.ts";

type Source = () => Promise<{ texts: Readonly<Record<string, string>> }>;

/** A browser fetches a language's texts when they are first wanted. */
const sources: Readonly<Record<Exclude<LanguageName, "English">, Source>> = {
  Arabic: () => import("./arabic.ts"),
  Bulgarian: () => import("./bulgarian.ts"),
  Croatian: () => import("./croatian.ts"),
  Czech: () => import("./czech.ts"),
  Danish: () => import("./danish.ts"),
  Dutch: () => import("./dutch.ts"),
  French: () => import("./french.ts"),
  German: () => import("./german.ts"),
  Greek: () => import("./greek.ts"),
  Hungarian: () => import("./hungarian.ts"),
  Italian: () => import("./italian.ts"),
  Macedonian: () => import("./macedonian.ts"),
  Polish: () => import("./polish.ts"),
  Portuguese: () => import("./portuguese.ts"),
  Romanian: () => import("./romanian.ts"),
  Russian: () => import("./russian.ts"),
  Serbian: () => import("./serbian.ts"),
  Slovenian: () => import("./slovenian.ts"),
  Spanish: () => import("./spanish.ts"),
  Swedish: () => import("./swedish.ts"),
  Turkish: () => import("./turkish.ts"),
  Ukrainian: () => import("./ukrainian.ts"),
};

const englishTable = translationTable("English", english);
const tables = new Map<string, TranslationTable>([["English", englishTable]]);

/** Makes a language ready for `Translation.setTranslation`. Rejects when its texts cannot be fetched. */
export async function loadLanguage(name: string): Promise<TranslationTable> {
  const language = knownLanguage(name);
  if (language !== "English" && !tables.has(language))
    tables.set(language, translationTable(language, (await sources[language]()).texts));
  return loadedTable(language);
}

/** The table of a language that is ready, English for every other name. */
export const loadedTable = (name: string): TranslationTable => tables.get(name) ?? englishTable;
