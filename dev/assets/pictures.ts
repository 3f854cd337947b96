import type { Picture } from "./picture.ts";
import { backgammonPictures } from "./pictures/backgammon.ts";
import { bidPictures } from "./pictures/bids.ts";
import { cardBacks } from "./pictures/card-backs.ts";
import { cardFaces } from "./pictures/card-faces.ts";
import { emotePictures } from "./pictures/emotes.ts";
import { flagPictures } from "./pictures/flags.ts";
import { lobbyPictures } from "./pictures/lobby.ts";
import { ludoPictures } from "./pictures/ludo.ts";
import { tablePictures } from "./pictures/table.ts";

/** Every picture that the app loads from its asset host. */
export const pictures: readonly Picture[] = [
  ...cardFaces,
  ...cardBacks,
  ...tablePictures,
  ...bidPictures,
  ...backgammonPictures,
  ...ludoPictures,
  ...lobbyPictures,
  ...flagPictures,
  ...emotePictures,
];
