import { CGlobalSettings } from "../CGlobalSettings.ts";
import { RandNumber } from "../chance.ts";
import type { CMain } from "../CMain.ts";

/** Where on the screen the middle of a finger is that touches the table here. */
function onScreen(x: number, y: number): [x: number, y: number] {
  const { scale, positionLeft, positionTop } = CGlobalSettings;
  return [positionLeft + (x + 9) * scale, positionTop + (y + 9) * scale];
}

export const touch = ({ win }: CMain, x: number, y: number): void => win.touches.press(...onScreen(x, y));

export const pressPause = (game: CMain): void => touch(game, game.pause_rect.left, game.pause_rect.top);

/** A watcher who wants to play presses long on a player's name: if it is a computer's, he gets its seat. */
export function askForSeat({ NamePos, otherSeats, win }: CMain): void {
  const { x, y } = NamePos[2 + RandNumber(otherSeats.length)];
  win.touches.longPress(...onScreen(x, y));
}
