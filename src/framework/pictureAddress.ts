import { assetHost } from "../platform/manifest";
import { type AssetFolder, CGlobalSettings } from "./CGlobalSettings.ts";

/** Users' pictures come over a secure line or from the asset host: others could see who looks at them. */
export const isUserPicture = (address: string): boolean =>
  address.startsWith("https:") || address.startsWith(`${assetHost}/`);

/** Where the asset host keeps a picture, by default in the present resolution. */
export const pictureAddress = (image: string, folder: AssetFolder = CGlobalSettings.folder): string =>
  `${assetHost}/${folder}/${image}`;
