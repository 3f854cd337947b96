import { platformName, userAgent } from "../platform/device";
import { APP_STORE_CODE, GAME } from "../platform/manifest";
import { RandNumber } from "./chance.ts";
import { GetProfileString, WriteProfileString } from "./profile.ts";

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

const gamePrefixes = new Map([
  ["All", "all"],
  ["Belote", "be"],
  ["Bridge", "br"],
  ["Tabla", "ba"],
  ["NSSC", "lu"],
  ["Blato", "bl"],
  ["Santase", "sc"],
]);

/** Names this installation to the server; its number is drawn once. */
export async function GetGameNumber(): Promise<string> {
  let number = await GetProfileString("gameNumber", null);
  if (number === null) {
    number = String(RandNumber(999_999_999_999_999));
    await WriteProfileString("gameNumber", number);
  }
  return GetOSVersion() + GetAppStoreCode() + (gamePrefixes.get(GAME) ?? "") + number;
}
