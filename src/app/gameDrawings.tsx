import type { ComponentType } from "react";
import type { CCardGamesView } from "./CCardGamesView.ts";
import type { GameId } from "./games.ts";

/** A game's table is loaded with its first game; games that are not played here draw nothing. */
export const gameDrawings: Partial<Record<GameId, ComponentType<{ win: CCardGamesView }>>> = {};
