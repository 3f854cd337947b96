import { handOf, otherSeat, Phase, type SantaseTable, type Seat } from "./table.ts";

/** During play trumps are coded as a tenth suit. */
export const TRUMPS = 10;
export const suitOf = (code: number): number => Math.floor(code / 10);

/** What a card counts, by its strength: 9, jack, queen, king, 10, ace. */
const cardPoints = [0, 0, 2, 3, 4, 10, 11];
export const GetCardPoint = (code: number): number => cardPoints[code % 10];

/** The last trick of a deal that nobody has closed counts more. */
const LAST_TRICK = 11;

/** The cards that the seat on turn may play. With the talon closed it has to follow suit, and to win if it can. */
export function legalCards(table: SantaseTable): readonly number[] {
  const { Faza, KoiENaRed, ParviPuska: led } = table;
  const hand = handOf(table, KoiENaRed);
  if (led === 0 || Faza === Phase.open) return hand;
  const following = hand.filter((code) => suitOf(code) === suitOf(led));
  const higher = following.filter((code) => code > led);
  const trumps = hand.filter((code) => suitOf(code) === TRUMPS);
  return [higher, following, trumps].find((cards) => cards.length > 0) ?? hand;
}

/** The card that nobody has to think about, 0 for none: the last one, or the only one of the suit led. */
export function forcedCard(table: SantaseTable): number {
  const { Faza, KoiENaRed, ParviPuska: led } = table;
  if (Faza !== Phase.closed) return 0;
  const hand = handOf(table, KoiENaRed);
  const following = hand.length === 1 ? hand : hand.filter((code) => suitOf(code) === suitOf(led));
  return following.length === 1 ? following[0] : 0;
}

/** Who takes a full trick, and what it counts. */
export function Strelka(table: SantaseTable): { readonly winner: Seat; readonly points: number } {
  const { hand, KoiPuskaParvi, ParviPuska: led, VtoriPuska: answer } = table;
  const isBeaten = answer > led && (suitOf(answer) === TRUMPS || suitOf(answer) === suitOf(led));
  return {
    winner: isBeaten ? otherSeat(KoiPuskaParvi) : (KoiPuskaParvi as Seat),
    points: GetCardPoint(led) + GetCardPoint(answer) + (hand === 11 ? LAST_TRICK : 0),
  };
}

const QUEEN = 3;
const KING = 4;

/** The other card of a marriage, 0 for cards that don't marry. */
export function partnerOf(code: number): number {
  if (code % 10 === QUEEN) return code + 1;
  return code % 10 === KING ? code - 1 : 0;
}

/** What the marriage counts that a seat melds when it leads this card: 40 in trumps, 20 in another suit, or 0. */
export function Check2040_2(table: SantaseTable, code: number, seat: number): 0 | 20 | 40 {
  const isLeader = table.hand > 0 && table.KoiPuskaParvi === seat && table.ParviPuska === 0;
  if (!isLeader || partnerOf(code) === 0 || !handOf(table, seat).includes(partnerOf(code))) return 0;
  return suitOf(code) === TRUMPS ? 40 : 20;
}

export const TRUMP_NINE = 101;

/**
 * What the seat may do with the talon before it leads, from the second trick to the fifth: take the open trump for its
 * trump nine, and without a trump nine close the talon.
 */
export function talonMove(table: SantaseTable, seat: number): "exchange" | "close" | undefined {
  const { Faza, hand, KoiPuskaParvi, ParviPuska } = table;
  const isOpen = Faza === Phase.open && hand > 0 && hand < 5;
  if (!isOpen || KoiPuskaParvi !== seat || ParviPuska > 0) return undefined;
  return handOf(table, seat).includes(TRUMP_NINE) ? "exchange" : "close";
}
