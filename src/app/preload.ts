import { GetProfileInt } from "../framework/profile.ts";
import { loadIconFonts } from "../platform/icons";
import { prefetchPictures } from "../platform/pictures";
import { type AssetFolder, CGlobalSettings } from "../framework/CGlobalSettings.ts";
import { savedCardDesign } from "../framework/cardDesign.ts";
import { pictureAddress } from "../framework/pictureAddress.ts";

/** One stalled picture must not keep the app from starting. */
const LONGEST = 15_000;

const faces = [1, 2, 3, 4].flatMap((suit) => Array.from({ length: 13 }, (_, i) => 100 * suit + i + 2));

/** The pictures of the first table: cards, dice and backs, in the present resolution and in that of large cards. */
export async function firstPictures(): Promise<string[]> {
  const { folder } = CGlobalSettings;
  const folders: AssetFolder[] = folder === "files_2.0" ? [folder] : [folder, "files_2.0"];
  const { face, back, grab } = await savedCardDesign();
  const dice = new Set([await GetProfileInt("dicenssc", 1), await GetProfileInt("dicetabla", 1)]);
  return [
    ...folders.flatMap((from) => faces.map((card) => pictureAddress(`cards/${face}/${card}.gif`, from))),
    ...[...dice].flatMap((design) =>
      ["", "_"].flatMap((used) =>
        [1, 2, 3, 4, 5, 6].map((value) => pictureAddress(`backgammon/dice/${design}/${used}${value}.png`)),
      ),
    ),
    ...folders.flatMap((from) =>
      [grab, grab + 8].map((picture) => pictureAddress(`cards/${back}/${picture}.gif`, from)),
    ),
  ];
}

/** What has to be there before the first screen. Whatever fails is loaded again when it is drawn. */
export async function preload(): Promise<void> {
  const tooLong = new Promise<void>((resolve) => setTimeout(resolve, LONGEST));
  const loaded = async (): Promise<void> => {
    await Promise.allSettled([loadIconFonts()]);
    await prefetchPictures(await firstPictures());
  };
  await Promise.race([
    tooLong,
    loaded().catch((error: unknown) => console.warn("Not all pictures were fetched", error)),
  ]);
}
