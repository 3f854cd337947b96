import type { CTabla } from "./CTabla.ts";
import { findPlace, mirrored, otherSeat, type State, turnedChecker } from "./state.ts";
import { ROWS } from "./layout.ts";

/** What is told to the other player and the watchers. The host is silent while nobody listens. */
function send(game: CTabla, hosts: string, players: string, fields: readonly number[]): void {
  if (game.Server && !game.POP[2] && !game.HaveWatch) return;
  game.tell(`$|${[game.Server ? hosts : players, ...fields].join("|")}`);
}

/** Who starts, as the other player counts the seats. */
export const SendKoiENaRed = (game: CTabla): void => send(game, "b", "b", [otherSeat(game.KoiZapochva)]);

export const tellThrow = (game: CTabla, value: number): void => send(game, "o", "p", [value]);

/** A moved checker, as the other seat counts them; a computer's as it is, since only watchers hear of it. */
export function tellMove(game: CTabla, before: State, after: State, checker: number): void {
  const isOwn = before.seat === 1;
  const counted = (place: number): number => (isOwn ? mirrored(before.variant, place) : place);
  const to = findPlace(after, checker);
  const height = after.places[to].indexOf(checker);
  send(game, "k", "l", [
    isOwn ? turnedChecker(checker) : checker,
    counted(findPlace(before, checker)),
    counted(to),
    height % ROWS,
    Math.floor(height / ROWS),
  ]);
}
