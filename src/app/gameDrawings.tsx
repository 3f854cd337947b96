import type { ComponentType } from "react";
import { Coming } from "../framework/kit/Coming.tsx";
import { Guarded } from "../framework/kit/Guarded.tsx";
import { later } from "../framework/kit/later.tsx";
import type { CMain } from "../framework/CMain.ts";
import type { Drawing } from "../games/Game.ts";
import { ShowOK } from "../framework/boxes.ts";
import { games, type PlayedGame } from "../games/games.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

type GameDrawing = ComponentType<{ game: CMain }>;

/** A table that can't be drawn: its surface tells so, and then its dialogs, when it has been left already. */
function leave(game: CMain): void {
  const { win } = game;
  if (win.current !== game) return;
  win.start.OnNewGame();
  void ShowOK(win, "No connection with server");
}

/** A game's drawings are loaded with its first table. */
const drawing = ({ draw }: PlayedGame, part: keyof Drawing<CMain>): GameDrawing =>
  later(
    async () => (await draw())[part],
    ({ game }) => leave(game),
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
