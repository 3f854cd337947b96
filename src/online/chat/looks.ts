import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";
import { platformName } from "../../platform/device";

/** The columns and rows of the emote palette; the last two emotes can't be picked. */
export const PALETTE = { columns: 46, rows: 3 };

/** Of an emote in the palette: fingers need more room than a mouse. */
export const cell =
  platformName === "web" ? { width: 23, height: 29, picture: 19 } : { width: 27, height: 33, picture: 23 };

export const watchersWidth = (): number => Math.min(150, 0.3 * CGlobalSettings.WindowWidth);

/** On a phone held upright. */
const NARROWEST = 140;
/** Wider than this, the window has room for more emotes. */
const WIDE = 870;

/** The width of the chat's lines: the emotes take what the watchers leave of the rest. */
export function historyWidth(): number {
  const { positionLeft, WindowWidth } = CGlobalSettings;
  const emotes = WindowWidth > WIDE ? Math.min(Math.floor((WindowWidth - 600) / 27), PALETTE.columns) : 10;
  const width = WindowWidth - 2 - 16 * emotes - 180 - positionLeft;
  return Math.min(Math.max(width, NARROWEST), 600);
}

/** Of browsers; fingers scroll without. A wide one would lie on the emotes. */
export const thinScrollbar: object = { scrollbarWidth: "thin" };

export const frame = {
  borderWidth: 1,
  borderRadius: 4,
  borderColor: "#A9B4BF",
  backgroundColor: "white",
} as const;
