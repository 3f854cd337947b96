/** Writes the whole set of pictures and sounds for a real asset host: `npm run assets -- folder`. */
import { mkdir, writeFile } from "node:fs/promises";
import { availableParallelism } from "node:os";
import { dirname, join, resolve } from "node:path";
import { isMainThread, Worker, workerData } from "node:worker_threads";
import { assetPaths, drawAsset } from "./assets.ts";

interface Share {
  readonly folder: string;
  readonly first: number;
  readonly step: number;
}

async function writeShare({ folder, first, step }: Share): Promise<void> {
  for (let i = first; i < assetPaths.length; i += step) {
    const asset = await drawAsset(assetPaths[i]);
    if (!asset) throw new Error(`Nothing draws ${assetPaths[i]}`);
    const file = join(folder, assetPaths[i]);
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, asset);
  }
}

if (isMainThread) {
  const folder = resolve(process.argv[2] ?? "dist/assets");
  const step = availableParallelism();
  const shares = Array.from({ length: step }, (_, first) => {
    const worker = new Worker(new URL(import.meta.url), {
      workerData: { folder, first, step } satisfies Share,
    });
    return new Promise<void>((done, fail) => worker.on("error", fail).on("exit", () => done()));
  });
  await Promise.all(shares);
  const counts = Map.groupBy(assetPaths, (path) => path.split("/")[0]);
  console.log(`Written to ${folder}:`);
  for (const [place, { length }] of counts) console.log(`  ${place}: ${length} files`);
} else {
  await writeShare(workerData as Share);
}
