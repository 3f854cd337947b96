import { _ttoi } from "../../framework/numbers.ts";
import { SnapshotReader, writeSnapshot } from "../../framework/table/snapshot.ts";
import { CHECKERS, POINTS, type Variant } from "./board.ts";
import type { CTabla } from "./CTabla.ts";
import { ROWS } from "./layout.ts";
import { findPlace, isOff, ownerOf, type Seat, seats, type State, turned, winnerOf } from "./state.ts";

/** The whole table in one field, for somebody who takes the computer's seat and for watchers. */

const checkers = Array.from({ length: 2 * CHECKERS }, (_, checker) => checker);

/** For each checker its place, row and layer. Those that are off have no place: whose they are is known. */
function itemsOf(state: State): (number | boolean)[] {
  const stands = checkers.flatMap((checker) => {
    const place = findPlace(state, checker);
    const height = state.places[place].indexOf(checker);
    return [isOff(place) ? -1 : place, height % ROWS, Math.floor(height / ROWS)];
  });
  const { Began, broihodove, Doigravane, mdice, seat, thrown } = state;
  const dice = [...thrown, ...diceSlots(state)];
  return [...stands, seat, ...dice, broihodove, Began, Doigravane, mdice.length > 0];
}

/** The four places for dice: two different ones keep theirs, and those of a double are used up from the front. */
function diceSlots({ mdice, thrown: [one, two] }: State): number[] {
  if (one === two) return [...Array<number>(4 - mdice.length).fill(0), ...mdice];
  return [Math.min(one, two), Math.max(one, two), 0, 0].map((die) => (mdice.includes(die) ? die : 0));
}

function readState(variant: Variant, items: SnapshotReader): State {
  const stands = checkers.map((checker) => {
    const place = _ttoi(items.text());
    const height = items.upTo(ROWS - 1) + ROWS * items.upTo(1);
    const isOnBoard = Number.isInteger(place) && place >= 0 && place < POINTS + 2;
    return { checker, place: isOnBoard ? place : POINTS + 1 + ownerOf(checker), height };
  });
  const places = Array.from({ length: POINTS + 4 }, (_, place) =>
    stands
      .filter((stand) => stand.place === place)
      .sort((a, b) => a.height - b.height)
      .map(({ checker }) => checker),
  );
  const seat = items.upTo(2) === 2 ? 2 : 1;
  const thrown = [items.upTo(6) || 6, items.upTo(6) || 6] as const;
  const mdice = [1, 2, 3, 4].map(() => items.upTo(6)).filter((die) => die > 0);
  const broihodove = items.upTo(1_000_000);
  const [Began, Doigravane] = [items.flag(), items.flag()];
  return { variant, places, seat, thrown, mdice, broihodove, Began, Doigravane };
}

const scoreItems = ({ tab3, type, rez }: CTabla, order: readonly Seat[]): number[] =>
  tab3 ? [type, ...order.map((seat) => rez[seat - 1])] : [];

/** As the other player sees it. */
export const tableSnapshot = (game: CTabla): string =>
  writeSnapshot([...scoreItems(game, [2, 1]), ...(game.state ? itemsOf(turned(game.state)) : [])]);

export const watchSnapshot = (game: CTabla): string =>
  writeSnapshot([
    ...scoreItems(game, seats),
    ...game.Name.slice(1, 3),
    ...(game.state ? itemsOf(game.state) : []),
  ]);

/** No match goes further. */
const MOST_POINTS = 8;

export function readSnapshot(game: CTabla, snapshot: string): void {
  const items = new SnapshotReader(snapshot);
  if (game.tab3) {
    game.type = items.upTo(2) as Variant;
    game.rez = [items.upTo(MOST_POINTS), items.upTo(MOST_POINTS)];
  }
  if (game.watch) for (const seat of seats) game.Name[seat] = items.text();
  const state = readState(game.type, items);
  game.last_Name = [...game.Name];
  game.begun++;
  // Others have begun this game. If it is over, there is nothing to read before the next one.
  game.op_start = true;
  game.endgame = game.PG[1] = winnerOf(state) !== undefined;
  game.wait = false;
  game.change(state);
  game.tell("$|y");
}
