import type { ComponentType } from "react";
import { Coming } from "../framework/kit/Coming.tsx";
import { Guarded } from "../framework/kit/Guarded.tsx";
import { later } from "../framework/kit/later.tsx";
import type { CMain } from "../framework/CMain.ts";
import type { Drawing } from "../games/Game.ts";
import { games, type PlayedGame } from "../games/games.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

type GameDrawing = ComponentType<{ game: CMain }>;

/** A game's drawings are loaded with its first table. A table that can't be drawn is left again. */
const drawing = ({ draw }: PlayedGame, part: keyof Drawing<CMain>): GameDrawing =>
  later(
    async () => (await draw())[part],
    ({ game }) => game.win.start.OnNewGame(),
    part === "Dialogs" && <Coming />,
  );

const drawings = games.map((game) => ({
  id: game.id,
  Table: drawing(game, "Table"),
  Dialogs: drawing(game, "Dialogs"),
}));

/** The table surface of the current game, or its open dialogs. */
export const CurrentGame = ({ win, part }: { win: CCardGamesView; part: keyof Drawing<CMain> }) =>
  drawings.map(
    ({ id, [part]: Part }) =>
      id === win.game &&
      win.current && (
        <Guarded key={id}>
          <Part game={win.current} />
        </Guarded>
      ),
  );
