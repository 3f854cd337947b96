import { CGlobalSettings } from "./CGlobalSettings.ts";
import { GetProfileInt, GetProfileString } from "./profile.ts";

/** Reads the user's switches from the profile. */
export async function loadGlobalOptions(): Promise<void> {
  CGlobalSettings.Zvuk = await GetProfileInt("Sound", 1);
  CGlobalSettings.show_pictures = (await GetProfileInt("show_pictures", 1)) === 1;
  CGlobalSettings.show_rating = (await GetProfileInt("show_rating", 1)) === 1;
  const color = await GetProfileString("player_pools_color", "Black");
  if (color === "White" || color === "Black") CGlobalSettings.player_pools_color = color;
  CGlobalSettings.automatic_release = (await GetProfileInt("automatic_release", 0)) === 1;
  CGlobalSettings.automatic_td = (await GetProfileInt("automatic_td", 1)) === 1;
}
