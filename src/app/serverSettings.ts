import { recordMessage } from "../framework/messages.ts";
import { _ttoi } from "../framework/numbers.ts";
import { WriteProfileInt, WriteProfileString } from "../framework/profile.ts";
import { Translation } from "../translations/Translation.ts";
import { NO_BANNER } from "./Advertising.ts";

/** The address of a further server, kept in the profile; "-" in any field removes it. */
export const serverAddressMessage = recordMessage(
  { address: 40, key: 20, host: 40, port: 10 },
  async ({ address, key, host, port }) => {
    if ([address, host, port].includes("-")) {
      await WriteProfileString(key, "");
    } else if (key === "server") {
      await WriteProfileString("cserver", host);
    } else if (host !== "") {
      await WriteProfileString(key, host);
      await WriteProfileString(`${key}_ip`, address);
      await WriteProfileInt(`${key}_port`, _ttoi(port));
    }
  },
);

const BANNERS = 20;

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
