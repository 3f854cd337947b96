import { readFile } from "node:fs/promises";

/** The outline of a glyph, drawn on a square of 24 × 24. */
export async function glyph(name: string): Promise<string> {
  const file = new URL(`../../../node_modules/@mdi/svg/svg/${name}.svg`, import.meta.url);
  const [, outline] = /<path d="([^"]+)"/.exec(await readFile(file, "utf8")) ?? [];
  if (!outline) throw new Error(`The glyph "${name}" has no outline`);
  return outline;
}

/** A sign of 20 × 20 with a thin white outline, so that it reads on every colour. */
export const outlinedGlyph = async (name: string, colour: string): Promise<string> => {
  const outline = await glyph(name);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-1 -1 26 26" stroke-linejoin="round">
    <path d="${outline}" fill="#fff" stroke="#fff" stroke-width="3"/><path d="${outline}" fill="${colour}"/></svg>`;
};
