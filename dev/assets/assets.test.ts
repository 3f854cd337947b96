import sharp from "sharp";
import { expect, test } from "vitest";
import { assetPaths, drawAsset } from "./assets.ts";

test("The set holds every picture of each resolution, once", () => {
  const count = (folder: string) => assetPaths.filter((path) => path.startsWith(`${folder}/`)).length;
  expect(["files_1.0", "files_1.5", "files_2.0", "Sound"].map(count)).toEqual([563, 458, 643, 2585]);
  expect(new Set(assetPaths).size).toBe(assetPaths.length);
});

test.each([
  ["files_1.0/cards/cards_1/414.gif", 114, 160],
  ["files_2.0/cards/cards_1/414.gif", 365, 512],
  ["files_1.5/cards/back_8/16.gif", 240, 171],
  ["files_1.0/online/iconStatus/t11.ico", 96, 28],
  ["files_2.0/emote/118.png", 92, 92],
])("%s is %i × %i pixels", async (path, width, height) => {
  expect(await sharp(await drawAsset(path)).metadata()).toMatchObject({ width, height });
});

test("Nothing outside the set can be asked for", async () => {
  for (const path of [
    "",
    "constructor",
    "../package.json",
    "files_1.0/../../package.json",
    "Sound/None/1.mp3",
  ])
    expect(await drawAsset(path)).toBeUndefined();
});
