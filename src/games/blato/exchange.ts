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
export function ChangeCards(
  k: readonly number[],
  taker: Seat,
  giver: Seat,
  suit: Suit,
): { readonly received: number; readonly given: number } | undefined {
  const cardsOf = (seat: Seat) => handOf(k, seat).filter((code) => plainSuit(code) === suit);
  const given = Math.min(...cardsOf(taker));
  const received = Math.max(...cardsOf(giver));
  return Number.isFinite(given) && received > given ? { received, given } : undefined;
}

/** Carries out all requests, by taker: card by card, the takers by turns. */
export function StartChangeCards(
  k: readonly number[],
  requests: readonly Requests[],
  starter: number,
): { readonly k: number[]; readonly known: readonly KnownCard[] } {
  const cards = [...k];
  const known: KnownCard[] = [];
  const draw = (taker: Seat, giver: Seat, suit: Suit): void => {
    const change = ChangeCards(cards, taker, giver, suit);
    if (!change) return;
    const { received, given } = change;
    const from = cards.indexOf(received);
    cards[cards.indexOf(given)] = received;
    cards[from] = given;
    known.push({ card: received, seat: taker }, { card: given, seat: giver });
  };
  for (const suit of suits)
    for (const giver of seatsFrom(seatAfter(starter))) {
      const most = Math.max(...requests.map((asked) => asked[suit][giver]));
      for (let turn = 0; turn < most; turn++)
        for (const taker of seatsFrom(starter))
          if (requests[taker][suit][giver] > turn) draw(taker, giver, suit);
    }
  return { k: cards, known };
}
