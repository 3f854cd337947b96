import type { LanguageName } from "../../src/translations/languages.ts";

type Words = readonly (string | number)[];

const strains = ["Club", "Diamond", "Heart", "Spade", "No Trump"];

/** What each call says: keys of the language tables and numbers. */
const calls = new Map<number, Words>([
  [1, ["Belote"]],
  [2, ["Pass"]],
  [3, ["Club"]],
  [4, ["Diamond"]],
  [5, ["Heart"]],
  [6, ["Spade"]],
  [7, ["No Trump"]],
  [8, ["Trumps"]],
  [9, ["Double"]],
  [10, ["Redouble"]],
  [11, ["Run of three"]],
  [12, [50]],
  [13, [100]],
  [16, [2, "Run of threes"]],
  [17, [2, 50]],
  [18, [2, "Four of a kind"]],
  [19, ["Change"]],
  [20, ["Close"]],
  [21, [20]],
  [22, [40]],
  [24, ["Four of a kind"]],
]);
for (const [index, strain] of strains.entries())
  for (let level = 1; level <= 7; level++)
    calls.set(30 + 10 * index + level, [level, level === 1 ? strain : `${strain}s`]);

export const callNumbers: readonly number[] = [...calls.keys()];

/** The words of a call in a language; nothing when there is no such call. */
export async function callText(language: LanguageName, call: number): Promise<string | undefined> {
  const words = calls.get(call);
  const table = new URL(`../../src/translations/${language.toLowerCase()}.ts`, import.meta.url);
  if (!words) return undefined;
  const { texts }: { texts: Readonly<Record<string, string>> } = await import(table.href);
  return words.map((word) => texts[word] ?? word).join(" ");
}
