import type { LanguageName } from "./languages.ts";

interface LanguageFacts {
  /** The code in the names of the site's pages. */
  readonly page: string;
  /** The language in which the server writes its pages: some languages borrow another's. */
  readonly pagesIn: LanguageName;
  /** The labels under "{currency}" and "currency". */
  readonly currency: readonly [string, string?];
}

export const languageFacts: Readonly<Record<LanguageName, LanguageFacts>> = {
  Arabic: { page: "ar", pagesIn: "Arabic", currency: ["EUR", "$"] },
  Bulgarian: { page: "bg", pagesIn: "Bulgarian", currency: ["лв.", "лв."] },
  Croatian: { page: "ser", pagesIn: "Serbian", currency: ["EUR"] },
  Czech: { page: "en", pagesIn: "English", currency: ["EUR", "EUR."] },
  Danish: { page: "en", pagesIn: "English", currency: ["EUR", "EUR"] },
  Dutch: { page: "nl", pagesIn: "Dutch", currency: ["EUR", "EUR"] },
  English: { page: "en", pagesIn: "English", currency: ["EUR"] },
  French: { page: "fr", pagesIn: "French", currency: ["EUR", "EUR"] },
  German: { page: "de", pagesIn: "German", currency: ["EUR", "EUR."] },
  Greek: { page: "gr", pagesIn: "Greek", currency: ["EUR", "BGN"] },
  Hungarian: { page: "en", pagesIn: "English", currency: ["EUR", "EUR"] },
  Italian: { page: "it", pagesIn: "Italian", currency: ["EUR", "BGN"] },
  Macedonian: { page: "mk", pagesIn: "English", currency: ["EUR", "EUR."] },
  Polish: { page: "pl", pagesIn: "Polish", currency: ["EUR", "EUR."] },
  Portuguese: { page: "pt", pagesIn: "Portuguese", currency: ["EUR", "EUR"] },
  Romanian: { page: "ro", pagesIn: "Romanian", currency: ["EUR", "EUR."] },
  Russian: { page: "ru", pagesIn: "Russian", currency: ["EUR", "лв."] },
  Serbian: { page: "ser", pagesIn: "Serbian", currency: ["EUR", "EUR"] },
  Slovenian: { page: "en", pagesIn: "English", currency: ["EUR", "EUR"] },
  Spanish: { page: "esp", pagesIn: "Spanish", currency: ["EUR", "BGN"] },
  Swedish: { page: "en", pagesIn: "Swedish", currency: ["EUR", "EUR"] },
  Turkish: { page: "tur", pagesIn: "Turkish", currency: ["EUR", "EUR."] },
  Ukrainian: { page: "ua", pagesIn: "English", currency: ["$.", "$."] },
};
