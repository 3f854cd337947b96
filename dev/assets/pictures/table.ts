import { everyFolder, type Folder, type Picture } from "../picture.ts";
import { avatar, avatarFrame, type Sex } from "./avatars.ts";
import { bidBubbleEnd, chatBubbleEnd, chatBubbleTail, infoCard, namePlateEnd } from "./bubbles.ts";
import { gameButton, gameButtons } from "./game-buttons.ts";
import { outlinedGlyph } from "./glyph.ts";
import { pauseButton, starterMark, turnArrow } from "./table-signs.ts";

const sides = ["left", "right"] as const;
const rowsOfChat = [1, 2, 3, 4] as const;
const sexes: readonly Sex[] = [0, 1, 2];

/** The player's level, and the system or browser in which the game runs. */
const playerSigns = [
  ["vip/VIP", "crown", "#d99a0b"],
  ["vip/NOVIP", "crown-outline", "#7c8590"],
  ["vip/GUEST", "account-question", "#7c8590"],
  ["os/an", "android", "#2e9e5b"],
  ["os/ip", "apple-ios", "#2b2f36"],
  ["os/h5i", "microsoft-edge", "#1673b8"],
  ["os/h5f", "firefox", "#e0661a"],
  ["os/h5o", "opera", "#d32027"],
  ["os/h5c", "google-chrome", "#2f7de1"],
  ["os/h5s", "apple-safari", "#1d84d6"],
] as const;

export const tablePictures: readonly Picture[] = [
  picture("pause.gif", 20, 20, pauseButton),
  picture("arrow/who.png", 17, 13, starterMark),
  ...(["down", "up"] as const).map((to) => picture(`arrow/${to}.png`, 26, 33, () => turnArrow(to))),
  ...sides.map((to) => picture(`arrow/${to}.png`, 33, 26, () => turnArrow(to))),

  ...sides.map((side) => picture(`names/${side}.png`, 7, 26, () => namePlateEnd(side))),
  picture("announcement/left.png", 22, 20, () => bidBubbleEnd("left")),
  picture("announcement/right.png", 12, 20, () => bidBubbleEnd("right")),
  ...rowsOfChat.flatMap((rows) => {
    const height = 5 + 17 * rows;
    return sides.map((side) =>
      picture(`chat/${side}${rows}.png`, 4, height, () => chatBubbleEnd(side, height)),
    );
  }),
  picture("chat/bottom.png", 18, 13, chatBubbleTail),

  ...(["left", "centre", "right"] as const).map((part, i) =>
    picture(`user_information_0${i + 1}.gif`, 8, 130, () => infoCard(part)),
  ),
  picture("frame.gif", 110, 130, avatarFrame, ["files_1.0"]),
  ...sexes.map((sex) => picture(`no_img${sex}.gif`, 100, 120, () => avatar(sex), ["files_1.0"])),

  ...playerSigns.map(([file, glyph, colour]) =>
    picture(`online/${file}.png`, 20, 20, () => outlinedGlyph(glyph, colour), ["files_1.0"]),
  ),
  ...Object.entries(gameButtons).map(([game, button]) =>
    picture(`games/${game}.png`, 40, 40, () => gameButton(button), ["files_2.0"]),
  ),
];

function picture(
  path: string,
  width: number,
  height: number,
  svg: Picture["svg"],
  folders: readonly Folder[] = everyFolder,
): Picture {
  return { path, width, height, folders, svg };
}
