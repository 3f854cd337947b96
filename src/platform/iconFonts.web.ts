import { fontFiles } from "./fontFiles.ts";

export async function loadIconFonts(): Promise<void> {
  const fonts = Object.entries(fontFiles).map(([family, file]) =>
    new FontFace(family, `url(${file})`).load(),
  );
  for (const font of await Promise.all(fonts)) document.fonts.add(font);
}
