import { assetHost } from "../platform/manifest";
import { type AssetFolder, CGlobalSettings } from "./CGlobalSettings.ts";

/** Where the asset host keeps a picture, by default in the present resolution. */
export const pictureAddress = (image: string, folder: AssetFolder = CGlobalSettings.folder): string =>
  `${assetHost}/${folder}/${image}`;
