import { GetProfileInt } from "../framework/profile.ts";
import { loadIconFonts } from "../platform/icons";
import { prefetchPictures } from "../platform/pictures";
import { savedCardDesign } from "../framework/cardDesign.ts";
import { dicePictures, pictureAddress } from "../framework/pictureAddress.ts";

/** One stalled picture must not keep the app from starting. */
const LONGEST = 15_000;

const faces = [1, 2, 3, 4].flatMap((suit) => Array.from({ length: 13 }, (_, i) => 100 * suit + i + 2));

/** The pictures of the first table: cards, dice and backs. */
async function firstPictures(): Promise<string[]> {
  const { face, back, grab } = await savedCardDesign();
  const cards = [...faces.map((card) => `${face}/${card}`), `${back}/${grab}`, `${back}/${grab + 8}`];
  const dice = new Set([await GetProfileInt("dicenssc", 1), await GetProfileInt("dicetabla", 1)]);
  return [
    ...cards.map((card) => pictureAddress(`cards/${card}.gif`, "files_2.0")),
    ...[...dice].flatMap(dicePictures),
  ];
}

/** What has to be there before the first screen. Whatever fails is loaded again when it is drawn. */
export async function preload(): Promise<void> {
  const tooLong = new Promise<void>((resolve) => setTimeout(resolve, LONGEST));
  const loaded = async (): Promise<void> => {
    await loadIconFonts().catch((error: unknown) => console.warn("The icons were not fetched", error));
    await prefetchPictures(await firstPictures());
  };
  await Promise.race([
    tooLong,
    loaded().catch((error: unknown) => console.warn("Not all pictures were fetched", error)),
  ]);
}
