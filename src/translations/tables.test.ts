import { beforeAll, describe, expect, test, vi } from "vitest";
import { catalogue } from "./catalogue.ts";
import { languageNames } from "./languages.ts";
import { loadLanguage } from "./loadLanguage.ts";
import { pagesOf } from "./pages.ts";
import fixture from "./tables.fixture.json";
import type { TranslationTable } from "./TranslationTable.ts";

vi.mock("../platform/manifest", () => ({ siteHome: "HOME", siteBase: "BASE" }));

/** What is settled about a table; everything else is free wording. */
interface Settled {
  readonly lacks: readonly string[];
  readonly texts: Readonly<Record<string, string>>;
  readonly sameAsKey: readonly string[];
  /** Second forms of "with" and "The game profit": the same text or another. */
  readonly twins: Readonly<Record<string, string>>;
  /** Texts in one line, though their key has two. */
  readonly oneLine: readonly string[];
  /** Blanks at the ends: none, as the key has them, or either. */
  readonly blanks: string;
  /** Texts with other numbers of blanks before and after them. */
  readonly outerBlanks: Readonly<Record<string, readonly number[]>>;
  /** How often a no-break or zero-width space stands in a text. */
  readonly special: Readonly<Record<string, Readonly<Record<string, number>>>>;
  readonly empty: readonly string[];
  /** Texts that name the product as their key does. */
  readonly productName: readonly string[];
  /** Texts that hold the site's address. */
  readonly site: readonly string[];
}
const settledFacts = fixture as unknown as Readonly<Record<string, Settled>>;

/** Letters and marks beside those of English. */
const alphabets: Readonly<Record<string, string>> = {
  Arabic: "\\p{Script=Arabic}،؛؟",
  Bulgarian: "а-ъьюяѝ",
  Croatian: "čćđšž",
  Czech: "áčďéěíňóřšťúůýž",
  Danish: "æøåé",
  Dutch: "áéèëïóöü",
  French: "àâæçéèêëîïôœùûü",
  German: "äöüßé",
  Greek: "α-ωάέήίόύώϊϋΐΰς",
  Hungarian: "áéíóöőúüű„”",
  Italian: "àèéìòù",
  Macedonian: "а-ик-шѓѕјљњќџѐѝ",
  Polish: "ąćęłńóśźż",
  Portuguese: "áâãàçéêíóôõú",
  Romanian: "ăâîșț",
  Russian: "а-яё",
  Serbian: "а-ик-шђјљњћџž",
  Slovenian: "čšž",
  Spanish: "áéíñóúü¿¡",
  Swedish: "åäöé",
  Turkish: "çğıöşüİ",
  Ukrainian: "а-щьюяґєії’–",
};
/** Tables in other letters: a text without any of them is not translated. */
const otherScripts = /^(Arabic|Bulgarian|Greek|Macedonian|Russian|Serbian|Ukrainian)$/;
const mixedWord =
  /\p{Script=Latin}(?=[\p{Script=Cyrillic}\p{Script=Greek}])|[\p{Script=Cyrillic}\p{Script=Greek}](?=\p{Script=Latin})/u;

const keys: readonly string[] = Object.values(catalogue).flat();
const count = (text: string, part: string): number => text.split(part).length - 1;
const placeholders = (text: string): string[] => [...(text.match(/\([a-z]+[0-9]*\)/g) ?? [])].sort();
const outerBlanks = (text: string): number[] => [
  text.length - text.trimStart().length,
  text.length - text.trimEnd().length,
];

/** What is wrong with a text, beside its wording. */
function faultsOf(language: string, key: string, text: string, table: TranslationTable): string[] {
  const settled = settledFacts[language];
  const isSettled = key in settled.texts || settled.sameAsKey.includes(key);
  const faults: string[] = [];
  const check = (isRight: boolean, fault: string): void => {
    if (!isRight) faults.push(`${JSON.stringify(key)}: ${fault} in ${JSON.stringify(text)}`);
  };
  if (settled.empty.includes(key)) {
    check(text === "", "a word");
    return faults;
  }
  check(text.trim() !== "", "no word");
  check(isSettled || text !== key, "no translation");
  check(placeholders(text).join() === placeholders(key).join(), "other placeholders");
  check(count(text, "\n") === (settled.oneLine.includes(key) ? 0 : count(key, "\n")), "other line breaks");
  check(text.includes("BASE") === settled.site.includes(key), "the site's address, or none,");

  const blanks = outerBlanks(text).join();
  const keyBlanks = outerBlanks(key).join();
  const allowed = { none: ["0,0"], "as key": [keyBlanks], open: ["0,0", keyBlanks] }[settled.blanks] ?? [];
  const exception = settled.outerBlanks[key]?.join();
  check(
    exception === undefined ? allowed.includes(blanks) : exception === blanks,
    "other blanks at the ends",
  );
  for (const space of ["\u00A0", "\u200B"]) {
    check(count(text, space) === (settled.special[space]?.[key] ?? 0), "other special spaces");
  }

  const words = text.replaceAll(/\([a-z]+[0-9]*\)|BASE/g, " ");
  const alphabet = alphabets[language];
  const foreign = words.match(new RegExp(`[^ -!#-\\[\\]-~\\n\u00A0\u200B${alphabet}]`, "giu"));
  check(isSettled || foreign === null, `the characters ${foreign?.join(" ")}`);
  check(isSettled || !mixedWord.test(words), "letters of two scripts in one word");
  const own = new RegExp(`[${alphabet}]`, "iu");
  check(isSettled || !otherScripts.test(language) || own.test(words), "only foreign letters");

  // Boxes and buttons look up what they are given, so a text that is a key itself would change there.
  check(isSettled || (table.get(text) ?? text) === text, `another key (${table.get(text)})`);
  return faults;
}

describe.each(languageNames.filter((language) => language !== "English"))("%s", (language) => {
  const settled = settledFacts[language];
  let table: TranslationTable;
  beforeAll(async () => {
    table = await loadLanguage(language);
  });

  test("has its keys and no others", () => {
    const pages = pagesOf(language).map(([key]) => key);
    const all = [...keys, ...pages, "{currency}", "currency"];
    expect([...table.keys(), ...settled.lacks].sort()).toEqual(all.sort());
  });

  test("keeps its settled texts", () => {
    const same = Object.fromEntries(settled.sameAsKey.map((key) => [key, key]));
    expect(Object.fromEntries(table)).toMatchObject({ ...same, ...settled.texts });
    for (const key of settled.productName) {
      expect(count(table.get(key) ?? "", "Kelvaris Games")).toBe(count(key, "Kelvaris Games"));
    }
    for (const [second, relation] of Object.entries(settled.twins)) {
      expect(table.get(second) === table.get(second.slice(0, -1)) ? "same" : "differ", second).toBe(relation);
    }
  });

  test("has sound texts", () => {
    const held = keys.filter((key) => table.has(key));
    expect(held.flatMap((key) => faultsOf(language, key, table.get(key) ?? "", table))).toEqual([]);
  });

  test("tells apart what is chosen by its text", () => {
    const rooms = ["General Room", "Free Room", "Vip Room", "Tournaments"];
    expect(new Set(rooms.map((room) => table.get(room))).size).toBe(rooms.length);
  });
});

test("English has its addresses and its corrections only", async () => {
  const table = await loadLanguage("English");
  expect(Object.fromEntries(table)).toMatchObject(fixture.English.texts);
  expect(table.size).toBe(fixture.English.entries);
});
