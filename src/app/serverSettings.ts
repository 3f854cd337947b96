import { recordMessage } from "../framework/messages.ts";
import { _ttoi } from "../framework/numbers.ts";
import { WriteProfileInt, WriteProfileString } from "../framework/profile.ts";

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
