import { Pressable } from "react-native";
import { Picture } from "../platform/Picture";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { CGlobalSettings } from "../framework/CGlobalSettings.ts";

/** What the server has announced, on the empty table. */
export function Banners({ win }: { win: CCardGamesView }) {
  const { scale } = CGlobalSettings;
  return win.advertising.banners.map(({ slot, picture, link, x, y, width, height }) => (
    <Pressable
      key={slot}
      onPress={() => win.webPages.openPage(link)}
      style={{ position: "absolute", left: x * scale, top: y * scale }}
    >
      <Picture address={picture} width={width * scale} height={height * scale} />
    </Pressable>
  ));
}
