import { readFile } from "node:fs/promises";
import { languageNames } from "../../../src/translations/languages.ts";
import type { Picture } from "../picture.ts";

const languageFlags = "arab bg hr cz dk nl gb fr de gr hu it mk pl pt ro ru rs si es se tr ua".split(" ");

const countryFlags: Readonly<Record<string, string>> = {
  Bulgaria: "bg",
  "United Kingdom": "gb",
  "United States": "us",
  France: "fr",
  Spain: "es",
  Turkey: "tr",
  Italy: "it",
  Germany: "de",
  "Russian Federation": "ru",
  Canada: "ca",
  Scotland: "gb-sct",
  Hungary: "hu",
  Greece: "gr",
  Poland: "pl",
  Sweden: "se",
  Macedonia: "mk",
  Belgium: "be",
  Croatia: "hr",
  Netherlands: "nl",
  Austria: "at",
  Israel: "il",
  "Saudi Arabia": "sa",
  Romania: "ro",
  Japan: "jp",
};

/** A fine line keeps white flags apart from a white surrounding. */
async function flag(code: string, width: number, height: number): Promise<string> {
  const file = new URL(`../../../node_modules/flag-icons/flags/4x3/${code}.svg`, import.meta.url);
  const drawing = (await readFile(file, "utf8")).replace(
    "<svg",
    `<svg width="${width}" height="${height}" preserveAspectRatio="none"`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${drawing}
    <rect x=".25" y=".25" width="${width - 0.5}" height="${height - 0.5}" fill="none" stroke="#000" stroke-opacity=".3" stroke-width=".5"/></svg>`;
}

const picture = (path: string, width: number, height: number, code: string): Picture => ({
  path,
  width,
  height,
  folders: ["files_1.0"],
  svg: () => flag(code, width, height),
});

export const flagPictures: readonly Picture[] = [
  ...languageNames.map((name, i) => picture(`languages2/${name}.png`, 72, 48, languageFlags[i])),
  ...Object.entries(countryFlags).map(([name, code]) => picture(`flags/${name}.gif`, 21, 14, code)),
];
