/** Draws the pictures of the app into `assets`, each as what its ending says. Run it after a change to one. */
import { mkdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import sharp from "sharp";
import { appPictures } from "./pictures/app.ts";

const assets = fileURLToPath(new URL("../../assets", import.meta.url));

/** Small pictures have the pixels that a sharp screen can show. */
const DENSITY = 3;

for (const { path, width, height, svg } of appPictures) {
  const file = join(assets, path);
  await mkdir(dirname(file), { recursive: true });
  const source = (await svg).replace("<svg ", `<svg width="${width}" height="${height}" `);
  if (path.endsWith(".svg")) {
    await writeFile(file, source.replace(/>\s+</g, "><"));
    continue;
  }
  const density = 72 * (width < 90 ? DENSITY : 1);
  const picture = sharp(Buffer.from(source), { density });
  if (path.endsWith(".gif")) picture.gif({ colours: 4, dither: 0 });
  else if (path.endsWith(".jpg")) picture.jpeg({ quality: 82, mozjpeg: true });
  else picture.png({ palette: true, effort: 10 });
  const { size } = await picture.toFile(file);
  console.log(`${path}: ${size} bytes`);
}
