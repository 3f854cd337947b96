import { CPoint } from "../geometry.ts";
import type { SnapshotReader } from "../table/snapshot.ts";
import type { CCardGame } from "./CCardGame.ts";

/** What a snapshot tells of a table's slots: their cards, and where each is drawn. */

type Slots = readonly number[];

interface Table {
  readonly k: readonly number[];
  readonly CardsPoint: readonly CPoint[];
}

export const slotItems = ({ k, CardsPoint }: Table, slots: Slots): number[] =>
  slots.flatMap((slot) => [k[slot], CardsPoint[slot].x, CardsPoint[slot].y]);

/** No card has a higher code than that. */
export function readSlots(game: CCardGame, items: SnapshotReader, slots: Slots, highest: number): void {
  for (const slot of slots) {
    game.k[slot] = items.upTo(highest);
    game.CardsPoint[slot] = new CPoint(items.upTo(1000), items.upTo(1000));
  }
}

/** The cards of the trick lie at their places, but for one that may be on its way. */
export function layTrick(game: CCardGame, trick: Slots, isFlying: boolean): void {
  const { CardsPoint, CardsPos, Mcard } = game;
  for (const slot of trick) CardsPoint[slot] = CardsPos[slot];
  if (isFlying) game.BeginMove(CardsPoint[Mcard], CardsPos[Mcard], Mcard);
}
