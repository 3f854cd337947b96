import { everyFolder, type Picture } from "../picture.ts";
import { ludoBoard, pawn, playerColours } from "./ludo-board.ts";

export const ludoPictures: readonly Picture[] = playerColours.flatMap((colour, i): Picture[] => [
  {
    path: `nssc/board${i + 1}.gif`,
    width: 488,
    height: 488,
    folders: everyFolder,
    svg: () => ludoBoard(i + 1),
  },
  { path: `nssc/pn${i + 1}.png`, width: 37, height: 40, folders: ["files_2.0"], svg: () => pawn(colour) },
]);
