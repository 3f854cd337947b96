import { createHash, randomUUID } from "node:crypto";
import { mkdir, readdir, readFile, rename, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { drawPicture } from "./picture.ts";
import { pictures } from "./pictures.ts";
import { drawSound, soundPaths } from "./sounds.ts";

const root = fileURLToPath(new URL("../..", import.meta.url));

/** Pictures of the app itself that phones load, too. */
const shared = ["Facebook", "Google"].map((name) => `Images/HomeScreen/${name}.svg`);

/** Whatever can be asked for, and how it is made: outside text never becomes the name of a file. */
const makers = new Map<string, () => Promise<Uint8Array | undefined>>([
  ...pictures.flatMap((picture) =>
    picture.folders.map(
      (folder) => [`${folder}/${picture.path}`, () => drawPicture(picture, folder)] as const,
    ),
  ),
  ...soundPaths.map((path) => [path, () => drawSound(path)] as const),
  ...shared.map((path) => [path, () => readFile(join(root, "assets", path))] as const),
]);

export const assetPaths: readonly string[] = [...makers.keys()];

/** What the pictures and sounds are made from. */
const sources = ["dev/assets", "src/translations", "assets/Images"].map((folder) => join(root, folder));

/** What was drawn is kept until its sources change. */
const cacheFolder = (async () => {
  const hash = createHash("sha256");
  for (const folder of sources) {
    const files = await readdir(folder, { recursive: true, withFileTypes: true });
    const paths = files.filter((file) => file.isFile()).map((file) => join(file.parentPath, file.name));
    for (const path of paths.sort()) hash.update(await readFile(path));
  }
  return join(root, ".cache/assets", hash.digest("hex").slice(0, 16));
})();

const underway = new Map<string, Promise<Uint8Array | undefined>>();

async function make(
  path: string,
  maker: () => Promise<Uint8Array | undefined>,
): Promise<Uint8Array | undefined> {
  const file = join(await cacheFolder, path);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const drawn = await maker();
  if (drawn) {
    // Whoever reads the file finds it whole or not at all.
    const unfinished = `${file}.${randomUUID()}`;
    await mkdir(dirname(file), { recursive: true });
    await writeFile(unfinished, drawn);
    await rename(unfinished, file);
  }
  return drawn;
}

/** A picture or sound of the asset host, such as "files_1.0/cards/cards_1/102.gif"; nothing for an unknown path. */
export async function drawAsset(path: string): Promise<Uint8Array | undefined> {
  const maker = makers.get(path);
  if (!maker) return undefined;
  let asset = underway.get(path);
  if (!asset) {
    asset = make(path, maker).finally(() => underway.delete(path));
    underway.set(path, asset);
  }
  return asset;
}
