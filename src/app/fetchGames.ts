import { pictureAddress } from "../framework/pictureAddress.ts";
import { games } from "../games/games.ts";
import { isGameVisible } from "../games/visible.ts";
import { prefetchPictures } from "../platform/pictures";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { dialogLoads } from "./dialogDrawings.tsx";

/**
 * Fetches what a game against the computer needs, then the code of everything else and the pictures, one file after the
 * other, while the user looks at the first screen: later there may be no network, or a new build in place of this one.
 * The line may fail for a moment: after that pause it goes on, and each time the next one is longer.
 */
export async function fetchGames(win: CCardGamesView, pause = 5000): Promise<void> {
  const offered = games.filter(({ build }) => isGameVisible(build));
  const pictures = new Set(offered.map(({ picture }) => pictureAddress(picture, "files_2.0")));
  try {
    await import("./CIzborNaIgra.ui.tsx");
    await import("./choiceDialogs.ui.tsx");
    for (const { load, draw } of offered) {
      const table = await load(win);
      await draw();
      await table.LoadBitmaps();
      for (const picture of table.pictures) pictures.add(picture);
    }
    for (const fetchDialog of dialogLoads) await fetchDialog();
    await import("../online/CChatBar.ui.tsx");
    await prefetchPictures([...pictures]);
  } catch (error) {
    console.warn("Not all games were fetched", error);
    setTimeout(() => void fetchGames(win, 2 * pause), pause);
  }
}
