import { games } from "../games/games.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

/**
 * Fetches what a game against the computer needs, one file after the other, while the user looks at the first
 * screen: later there may be no network.
 */
export async function fetchGames(win: CCardGamesView): Promise<void> {
  const files = [
    () => import("./CIzborNaIgra.ui.tsx"),
    () => import("./choiceDialogs.ui.tsx"),
    ...games.flatMap(({ load, draw }) => [() => load?.(win), () => draw?.()]),
  ];
  try {
    for (const fetchFile of files) await fetchFile();
  } catch (error) {
    console.warn("Not all games were fetched", error);
  }
}
