import { platformName, userAgent } from "../platform/device";
import { APP_STORE_CODE } from "../platform/manifest";

/** The first that the user agent names counts: most browsers name several. */
const browsers = [
  [/MSIE|Edg\//, "h5i"],
  [/Firefox/, "h5f"],
  [/Opera|OPR/, "h5o"],
  [/Chrome/, "h5c"],
  [/Safari/, "h5s"],
] as const;

/** The platform's code, as the server knows it. */
export function GetOSVersion(): string {
  if (platformName === "android") return "an";
  if (platformName === "ios") return "ip";
  return browsers.find(([name]) => name.test(userAgent()))?.[1] ?? "h5c";
}

export function GetAppStoreCode(): string {
  return APP_STORE_CODE || (platformName === "android" ? "gp" : "");
}
