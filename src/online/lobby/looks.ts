import { CGlobalSettings } from "../../framework/CGlobalSettings.ts";

/** Sizes follow the window, within what fingers and eyes need and what a large screen is used for. */
export const fit = (size: number, least: number, most: number): number =>
  Math.min(Math.max(size * CGlobalSettings.scale, least), most);

export const textSize = (): number => fit(10, 12, 15);
export const rowHeight = (): number => fit(22, 27, 34);

export const colors = {
  panel: "#F3F7FA",
  line: "#D5DFE8",
  text: "#17324D",
  faint: "#5B7189",
  head: "#205689",
  selected: "#FFE39A",
  accent: "#23824A",
};

/** What holds a list or a card. */
export const panel = { borderRadius: 8, overflow: "hidden", backgroundColor: colors.panel } as const;
