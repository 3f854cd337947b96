import { recordMessage } from "../framework/messages.ts";
import { _ttoi } from "../framework/numbers.ts";
import { GetProfileInt, GetProfileString, WriteProfileString } from "../framework/profile.ts";
import { Translation } from "../translations/Translation.ts";

/** A picture on the empty table that leads to a page, in units of the surface. */
export interface Banner {
  readonly slot: number;
  readonly picture: string;
  readonly link: string;
  readonly language: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const BANNERS = 20;
/** Stands in place of a picture where there is no banner. */
const NO_BANNER = "kv";

/** A banner for the next start. The link "end" closes the list: this slot and those behind it stay free. */
export const bannerMessage = recordMessage(
  { file: 21, slot: 3, link: 101, x: 4, y: 4, language: 21, width: 4, height: 4 },
  async ({ file, slot, link, ...place }) => {
    const first = _ttoi(slot);
    if (!(first >= 0 && first < BANNERS)) return;
    if (link === "end") {
      for (let free = first; free < BANNERS; free++) await WriteProfileString(`banner${free}`, NO_BANNER);
      return;
    }
    await WriteProfileString(`banner${first}`, `${Translation.t("domain")}/adv/banners/${file}`);
    for (const [name, value] of Object.entries({ url: link, ...place }))
      await WriteProfileString(`banner${name}${first}`, value);
  },
);

/** The banners that the server has announced before this start. */
export async function loadBanners(): Promise<Banner[]> {
  const banners: Banner[] = [];
  for (let slot = 0; slot < BANNERS; slot++) {
    const picture = await GetProfileString(`banner${slot}`, NO_BANNER);
    if (picture === NO_BANNER) continue;
    banners.push({
      slot,
      picture,
      link: await GetProfileString(`bannerurl${slot}`, Translation.t("domain")),
      language: await GetProfileString(`bannerlanguage${slot}`, ""),
      x: await GetProfileInt(`bannerx${slot}`, 20),
      y: await GetProfileInt(`bannery${slot}`, 20),
      width: await GetProfileInt(`bannerwidth${slot}`, 0),
      height: await GetProfileInt(`bannerheight${slot}`, 0),
    });
  }
  return banners;
}
