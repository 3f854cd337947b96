import { plainCode, ReturnSortCards } from "../cards.ts";
import type { KnownCard } from "../exchange.ts";
import { HAND, perSeat, type Seat, type Suit } from "../table.ts";
import { computerCard } from "./computerCard.ts";

/** Cards by suit, clubs first, from the lowest rank: "2 5 / A / - / K Q". */
function cards(text: string): number[] {
  return text.split("/").flatMap((ranks, suit) =>
    ranks
      .trim()
      .split(" ")
      .filter((rank) => rank !== "-" && rank !== "")
      .map((rank) => 100 * (suit + 1) + (Number(rank) || { J: 11, Q: 12, K: 13, A: 14 }[rank] || 0)),
  );
}

/** The slots of a table on which the seats hold these cards. */
const slots = (hands: readonly string[]): number[] => [
  0,
  ...hands.flatMap((hand) => [...cards(hand), ...Array<number>(HAND - cards(hand).length).fill(0)]),
];

export interface Position {
  readonly game: Suit | 5;
  readonly seat: Seat;
  /** What each seat holds. */
  readonly hands: readonly [string, string, string];
  /** The cards of the trick so far. */
  readonly trick?: readonly number[];
  readonly voids?: readonly (readonly [seat: Seat, suit: Suit])[];
  readonly known?: readonly KnownCard[];
}

/** The card that the computer plays there, by its first code. */
export function played({ game, seat, hands, trick = [], voids = [], known = [] }: Position): number {
  const inGame = (card: number): number => ReturnSortCards(card, game);
  const NiamaBoia = perSeat((other) =>
    [0, 1, 2, 3, 4].map((suit) => voids.some(([voidSeat, none]) => voidSeat === other && none === suit)),
  );
  const card = computerCard(
    {
      k: slots(hands).map(inGame),
      Naddavane: game,
      KoiPuskaParvi: ((seat - trick.length + 2) % 3) + 1,
      ParviPuska: inGame(trick[0] ?? 0),
      VtoriPuska: inGame(trick[1] ?? 0),
      TretiPuska: 0,
      NiamaBoia,
      SureCards: known,
    },
    seat,
  );
  return plainCode(card, game);
}
