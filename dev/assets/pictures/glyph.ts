import { readFile } from "node:fs/promises";

/** The outline of a glyph, drawn on a square of 24 × 24. */
export async function glyph(name: string): Promise<string> {
  const file = new URL(`../../../node_modules/@mdi/svg/svg/${name}.svg`, import.meta.url);
  const [, outline] = /<path d="([^"]+)"/.exec(await readFile(file, "utf8")) ?? [];
  if (!outline) throw new Error(`The glyph "${name}" has no outline`);
  return outline;
}

/** The same on white, which also fills its holes and leaves a thin outline, so that it reads on every colour. */
export async function outlined(name: string, colour: string): Promise<string> {
  const outline = await glyph(name);
  const white = outline.split(/(?=M)/).map((part) => `<path d="${part}"/>`);
  return `<g fill="#fff" stroke="#fff" stroke-width="2.4" stroke-linejoin="round">${white.join("")}</g>
    <path d="${outline}" fill="${colour}"/>`;
}

/** A sign as a picture of its own. */
export const outlinedGlyph = async (name: string, colour: string): Promise<string> =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-.5 -.5 25 25">${await outlined(name, colour)}</svg>`;
