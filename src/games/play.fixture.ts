import type { CMain } from "../framework/CMain.ts";

/** A value for each seat, in the order of the places: it is the same for all who sit there. */
export type ByPlace = <T>(ofSeat: (seat: number) => T) => T[];

/** What the simulation knows of a game: how a person plays it, and on what all have to agree. */
export interface Play<Table extends CMain> {
  /** Does whatever is asked of the user, at random. */
  act(game: Table): void;
  /** What lies on the surface; nothing may be there twice. */
  shown(game: Table): readonly number[];
  /** Differs whenever the table has gone on, if only by a card that was dealt. */
  progress(game: Table): string;
  /** Matches finished at this table. */
  finished(game: Table): number;
  /** A name for what was dealt, while that can be seen. */
  dealt(game: Table, byPlace: ByPlace): string | undefined;
  /** How many moves of the deal have been made, and whether it is over. */
  played(game: Table): number;
  isOver(game: Table): boolean;
  /** The deal as it was seen, once it is over. It may also throw when something can't be. */
  account(game: Table, byPlace: ByPlace): Readonly<Record<string, unknown>>;
  /**
   * What everybody must see as soon as nothing is on its way any more: hands, contract, trick, turn, score. It is empty
   * between two deals, and undefined while there is nothing to compare, as while somebody reads the score.
   */
  state(game: Table, byPlace: ByPlace): Readonly<Record<string, unknown>> | undefined;
  /** What of it a watcher knows who came in the middle of the deal. */
  readonly seenByWatchers: readonly string[];
}
