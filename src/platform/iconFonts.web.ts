import { fontFiles } from "./fontFiles.ts";
import { nextTry } from "./nextTry.ts";

/** One that doesn't come keeps no other from being there. */
async function load(family: string, file: string | number, tries = 0): Promise<void> {
  try {
    document.fonts.add(await new FontFace(family, `url(${file})`).load());
  } catch (error) {
    console.warn(`The icons of ${family} were not fetched`, error);
    nextTry(tries, () => void load(family, file, tries + 1));
  }
}

export async function loadIconFonts(): Promise<void> {
  await Promise.all(Object.entries(fontFiles).map(([family, file]) => load(family, file)));
}
