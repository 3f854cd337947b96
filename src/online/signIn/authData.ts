import type { LobbyWindow } from "../LobbyWindow.ts";
import { GetAffiliate } from "../../framework/affiliate.ts";
import { GetOSVersion } from "../../framework/device.ts";

/** What a provider tells of a person. */
export interface AuthData {
  /** The provider's identifier. */
  readonly uid: string;
  readonly email?: string | null;
  readonly fname?: string | null;
  readonly lname?: string | null;
  /** The address of a picture. */
  readonly image?: string | null;
}

/** A text from outside as a field of a message, "-" for none. */
export function fieldOf(text: string | null | undefined): string {
  const field = String(text).replace(/[|\r\n]/g, "");
  return ["", "null", "undefined"].includes(field) ? "-" : field;
}

/** The login of a person whom a provider knows. */
export async function signInMessage(win: LobbyWindow, data: AuthData): Promise<string> {
  const [email, first, last, image] = [data.email, data.fname, data.lname, data.image].map(fieldOf);
  const fullName = [first, last].filter((name) => name !== "-").join(" ") || "-";
  const client = await win.connection.clientFields();
  const [version, language, gameNumber] = client.split("|");
  const device = [version, language, gameNumber, await GetAffiliate(), GetOSVersion()];
  return ["*|S", email, first, last, image, data.uid, fullName, "-", ...device, client].join("|");
}
