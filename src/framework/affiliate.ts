import { pageQuery, platformName } from "../platform/device";
import { GetProfileString, WriteProfileString } from "./profile.ts";

/** Who brought this user; a page says it once, and the profile keeps it. */
export async function GetAffiliate(): Promise<string> {
  if (platformName !== "web") return "1";
  const named = pageQuery().getAll("kvid");
  const affiliate = named[0] ?? "";
  // It travels as a field of messages.
  if (affiliate !== "" && !affiliate.includes("|")) {
    void WriteProfileString("kvid", affiliate);
    return affiliate;
  }
  return named.length > 1 ? "1" : GetProfileString("kvid", "1");
}
