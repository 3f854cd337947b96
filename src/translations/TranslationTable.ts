import { siteBase } from "../platform/manifest";
import { languageFacts } from "./languageFacts.ts";
import type { LanguageName } from "./languages.ts";
import { pagesOf } from "./pages.ts";

/** All texts of a language by their keys. */
export type TranslationTable = ReadonlyMap<string, string>;

/** The table of a language: the addresses of its pages, its currency labels and its worded texts. */
export function translationTable(
  language: LanguageName,
  texts: Readonly<Record<string, string>>,
): TranslationTable {
  const table = new Map(pagesOf(language));
  const [braced, plain] = languageFacts[language].currency;
  table.set("{currency}", braced);
  if (plain !== undefined) table.set("currency", plain);
  for (const [key, text] of Object.entries(texts))
    table.set(
      key,
      text.replace("{site}", () => siteBase),
    );
  return table;
}
