import { Translation } from "../../translations/Translation.ts";
import {
  across,
  BESIDE,
  CHECKERS,
  GULBARA,
  OFF,
  ORDINARY,
  pipCount,
  POINTS,
  type Position,
  TAPA,
  type Variant,
} from "./board.ts";
import { otherSeat, positionFor, type Seat, type State } from "./state.ts";

/** The own points first. */
export type Score = readonly [ours: number, theirs: number];

/** A match of three variants is won with so many points. */
const MATCH = 7;
export const isMatchOver = (rez: Score): boolean => Math.max(...rez) >= MATCH;

export const nextVariant: Readonly<Record<Variant, Variant>> = {
  [ORDINARY]: GULBARA,
  [GULBARA]: TAPA,
  [TAPA]: ORDINARY,
};

/** A game counts twice when the loser has taken off no checker. */
export const GetGamePoints = (state: State, winner: Seat): 1 | 2 =>
  positionFor(state, otherSeat(winner)).own[OFF] === 0 ? 2 : 1;

export const describeScore = (rez: Score): string => `${Translation.t("scoring")} : ${rez.join(" - ")}`;

/** Where the profile keeps finished games: each variant has a list of its own. */
export const historyKey = ({ tab3, type }: { tab3: boolean; type: Variant }): string =>
  tab3 ? "Backgammon 3 in 1" : ["Tabla", "Backgammon - Tapa", "Backgammon - Gulbara"][type];

/** Against a person one gives up only what is lost: he is far ahead, and the own checkers have begun to go off. */
export function isHopeless({ variant, own, other }: Position): boolean {
  const [ours, theirs] = [pipCount(variant, own), pipCount(variant, other)];
  if (own[OFF] === 0) return false;
  if (variant === GULBARA) return ours > 28 * theirs;
  const last = own[BESIDE] > 0 ? -1 : own.findIndex((count) => count !== 0);
  const isInContact = other.slice(0, POINTS).some((count, way) => count !== 0 && across(variant, way) > last);
  const [ourRest, theirRest] = [CHECKERS - own[OFF], CHECKERS - other[OFF]];
  return !isInContact && (ours > 8 * theirs || (ourRest > 2 * theirRest && ours > theirs));
}
