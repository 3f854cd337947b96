import type { ReactNode } from "react";
import type { AppWindow } from "../framework/AppWindow.ts";
import type { CMain } from "../framework/CMain.ts";
import type { GAME } from "../platform/manifest";

/** A kind of table at the game server. */
export interface OnlineTable {
  /** The lobby's code for it. In front of it "C" stands for joining a table, "W" for watching. */
  readonly code: string;
  /** The server's name for it. */
  readonly name: string;
  readonly seats: 2 | 3 | 4;
  /** What the game's `InitOP` gets. */
  readonly variant?: number;
  /** Offered only to pages that ask for all games. */
  readonly isHidden?: true;
}

/** A game that the server knows. */
export interface KnownGame {
  /** The main window's name for it. */
  readonly id: string;
  readonly online: readonly OnlineTable[];
  /** Without cards: the menu has no "Open Cards". */
  readonly isBoardGame?: true;
  /** The side bar can list what is said. */
  readonly hasBidding?: true;
  /** What a computer seat counts for. */
  readonly computerRating?: number;
}

/** A variant of a game, as its choice dialog offers it. */
export interface Option {
  /** Translation keys, whose texts make one label. */
  readonly label: readonly string[];
  /** What the game's `InitSP` gets. */
  readonly variant?: number;
  /** The server's name for such a table. */
  readonly online: string;
}

/** A game that is played here. Its own code is loaded with its first table. */
export interface Game<Table extends CMain = CMain> extends KnownGame {
  /** The manifest's name for it: a build can offer this game alone. In lower case it is that of its folder. */
  readonly build: Exclude<typeof GAME, "All">;
  /** Stands in the name of an installation of such a build. */
  readonly installation: string;
  /** In the game chooser; the text is a translation key. */
  readonly text: string;
  readonly picture: string;
  /** Counts in the profile how often the game was chosen. */
  readonly counter: string;
  readonly options: readonly Option[];
  /** Where the profile keeps the chosen option: by its variant or by its name at the server. */
  readonly stored?: { readonly key: string; readonly as: "variant" | "online" };
  readonly load: (win: AppWindow) => Promise<Table>;
  readonly draw: () => Promise<Drawing<Table>>;
}

/** What lies on the table surface, and the dialogs over it. */
export interface Drawing<Table extends CMain> {
  Table(props: { game: Table }): ReactNode;
  Dialogs(props: { game: Table }): ReactNode;
}
