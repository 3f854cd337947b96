import { plainSuit } from "./cards.ts";
import { handOf, perSeat, type Seat, seatAfter, seatsFrom, type Suit, suits } from "./table.ts";

/** How many cards of a suit a seat draws from another one: by suit, then by giver. */
export type Requests = number[][];

export const noRequests = (): Requests => [0, ...suits].map(() => perSeat(() => 0));

export const asksForCards = (requests: Requests): boolean => requests.flat().some((count) => count > 0);

/** A card that has changed hands: everybody knows who holds it. */
export interface KnownCard {
  readonly card: number;
  readonly seat: Seat;
}

/** The taker's lowest card of the suit goes for the giver's highest, if that is the higher one. */
function ChangeCards(k: number[], taker: Seat, giver: Seat, suit: Suit): readonly KnownCard[] {
  const cardsOf = (seat: Seat) => handOf(k, seat).filter((code) => plainSuit(code) === suit);
  const given = Math.min(...cardsOf(taker));
  const received = Math.max(...cardsOf(giver));
  // Who has none of the suit neither gives nor takes.
  if (received < given) return [];
  const from = k.indexOf(received);
  k[k.indexOf(given)] = received;
  k[from] = given;
  return [
    { card: received, seat: taker },
    { card: given, seat: giver },
  ];
}

/** Carries out all requests, by taker: card by card, the takers by turns. */
export function StartChangeCards(
  k: readonly number[],
  requests: readonly Requests[],
  starter: number,
): { readonly k: number[]; readonly known: readonly KnownCard[] } {
  const cards = [...k];
  const known: KnownCard[] = [];
  for (const suit of suits)
    for (const giver of seatsFrom(seatAfter(starter))) {
      const most = Math.max(...requests.map((asked) => asked[suit][giver]));
      for (let turn = 0; turn < most; turn++)
        for (const taker of seatsFrom(starter))
          if (requests[taker][suit][giver] > turn) known.push(...ChangeCards(cards, taker, giver, suit));
    }
  return { k: cards, known };
}
