import { fontFiles } from "./fontFiles.ts";

/** One that doesn't come is fetched again when an icon is drawn with it. */
async function load(family: string, file: string | number): Promise<void> {
  const create = () => new FontFace(family, `url(${file})`);
  document.fonts.add(await create().load().catch(create));
}

export async function loadIconFonts(): Promise<void> {
  await Promise.all(Object.entries(fontFiles).map(([family, file]) => load(family, file)));
}
