import { RandNumber } from "../framework/chance.ts";
import { GetAppStoreCode, GetOSVersion } from "../framework/device.ts";
import { GetProfileString, WriteProfileString } from "../framework/profile.ts";
import { GAME } from "../platform/manifest";
import { games } from "./games.ts";

/** Names this installation to the server; its number is drawn once. */
export async function GetGameNumber(): Promise<string> {
  let number = await GetProfileString("gameNumber", null);
  if (number === null) {
    number = String(RandNumber(999_999_999_999_999));
    await WriteProfileString("gameNumber", number);
  }
  const offered = games.find(({ build }) => build === GAME)?.installation ?? "all";
  return GetOSVersion() + GetAppStoreCode() + offered + number;
}
