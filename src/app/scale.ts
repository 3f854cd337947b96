import { CHAT_BAR_HEIGHT, GAME_HEIGHT, GAME_WIDTH } from "../framework/AppConstants.ts";
import { type AssetFolder, CGlobalSettings } from "../framework/CGlobalSettings.ts";

function folderOf(scale: number): AssetFolder {
  if (scale <= 1) return "files_1.0";
  return scale <= 1.5 ? "files_1.5" : "files_2.0";
}

/** Fits the table surface and the menu column into the window, keeping their proportions. */
export function CalculateScale(width: number, height: number, chatBarTakesHeight: boolean): void {
  const freeHeight = chatBarTakesHeight ? height - CHAT_BAR_HEIGHT : height;
  const { positionLeft } = CGlobalSettings;
  const scale = Math.min(
    width / (GAME_WIDTH + positionLeft),
    // The column keeps its width in a small window, too.
    (width - positionLeft) / GAME_WIDTH,
    freeHeight / GAME_HEIGHT,
  );
  CGlobalSettings.scale = scale;
  CGlobalSettings.WindowWidth = width;
  CGlobalSettings.WindowHeight = freeHeight;
  CGlobalSettings.folder = folderOf(scale);
}
