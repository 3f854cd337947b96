import { CGlobalSettings } from "./CGlobalSettings.ts";
import { GetProfileInt, GetProfileString } from "./profile.ts";

/** The design of the faces, and the back of the present resolution. */
export interface CardDesign {
  readonly face: string;
  readonly back: string;
  readonly grab: number;
}

export async function savedCardDesign(): Promise<CardDesign> {
  const { folder } = CGlobalSettings;
  return {
    face: await GetProfileString("facenew", "cards_1"),
    back: await GetProfileString(`backnew${folder}`, "back_1"),
    grab: await GetProfileInt(`grabnew${folder}`, 1),
  };
}
