import type { ComponentType } from "react";
import type { CCardGamesView } from "./CCardGamesView.ts";
import type { GameId } from "./games.ts";
import { later } from "../framework/kit/later.tsx";

type GameDrawing = ComponentType<{ win: CCardGamesView }>;

/** A table whose drawing can't be loaded is left again. */
const table = (load: () => Promise<GameDrawing>): GameDrawing =>
  later(load, ({ win }) => win.start.OnNewGame());

/** A game's table is loaded with its first game; games that are not played here draw nothing. */
export const gameDrawings: Partial<Record<GameId, GameDrawing>> = {
  Belot4: table(async () => (await import("../games/belote/BeloteTable.ui.tsx")).BeloteTable),
};
