import { loadedTable } from "./loadLanguage.ts";

/** Values for the placeholders of a text, by their names without the parentheses. */
type PlaceholderValues = Readonly<Record<string, string | number>>;

/** Every text that is shown is written in English and looked up here. */
export class Translation {
  /** The table of the current language. */
  static translation = loadedTable("English");

  /** `loadLanguage` comes first; a language that is not ready, or does not exist, gives English. */
  static setTranslation(name: string): void {
    Translation.translation = loadedTable(name);
  }

  /** The text of a key in the current language, the key itself when it has none; no text for no key. */
  static t(key: string, values?: PlaceholderValues): string;
  static t(key: string | null | undefined, values?: PlaceholderValues): string | null;
  static t(key: string | null | undefined, values: PlaceholderValues = {}): string | null {
    if (key === null || key === undefined) return null;
    let text = Translation.translation.get(key) ?? key;
    for (const [name, value] of Object.entries(values)) text = text.replace(`(${name})`, () => String(value));
    return text;
  }
}
