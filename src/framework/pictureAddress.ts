import { assetHost } from "../platform/manifest";
import { type AssetFolder, CGlobalSettings } from "./CGlobalSettings.ts";

/** Users' pictures come over a secure line or from the asset host: others could see who looks at them. */
export const isUserPicture = (address: string): boolean =>
  address.startsWith("https:") || address.startsWith(`${assetHost}/`);

/** All that a die can show. */
export const dicePictures = (design: number): string[] =>
  ["", "_"].flatMap((used) =>
    [1, 2, 3, 4, 5, 6].map((value) =>
      pictureAddress(`backgammon/dice/${design}/${used}${value}.png`, "files_2.0"),
    ),
  );

/** Where the asset host keeps a picture, by default in the present resolution. */
export const pictureAddress = (image: string, folder: AssetFolder = CGlobalSettings.folder): string =>
  `${assetHost}/${folder}/${image}`;
