import { handOf, otherSeat, Phase, type SantaseTable, type Seat } from "./table.ts";

/** 10 for trumps, which are coded from 101. */
const suitOf = (code: number): number => Math.floor(code / 10);

/** What a card counts, by its strength: 9, jack, queen, king, 10, ace. */
const cardPoints = [0, 0, 2, 3, 4, 10, 11];
export const GetCardPoint = (code: number): number => cardPoints[code % 10];

/** The last trick of a deal that nobody has closed counts more. */
const LAST_TRICK = 11;

/** While the talon is open every card may be played; then suit has to be followed, beaten or trumped. */
export function legalCards(
  { Faza, ParviPuska: lead }: SantaseTable,
  hand: readonly number[],
): readonly number[] {
  if (lead === 0 || Faza === Phase.open) return hand;
  const following = hand.filter((code) => suitOf(code) === suitOf(lead));
  const higher = following.filter((code) => code > lead);
  const trumps = hand.filter((code) => code > 100);
  return [higher, following, trumps].find((cards) => cards.length > 0) ?? hand;
}

/** Who takes a full trick, and what it counts. */
export function Strelka(table: SantaseTable): { readonly winner: Seat; readonly points: number } {
  const { hand, KoiPuskaParvi, ParviPuska: lead, VtoriPuska: answer } = table;
  const isBeaten = answer > lead && (answer > 100 || suitOf(answer) === suitOf(lead));
  return {
    winner: isBeaten ? otherSeat(KoiPuskaParvi) : (KoiPuskaParvi as Seat),
    points: GetCardPoint(lead) + GetCardPoint(answer) + (hand === 11 ? LAST_TRICK : 0),
  };
}

const QUEEN = 3;
const KING = 4;

/** What the marriage counts that a seat melds when it leads this card: 40 in trumps, 20 in another suit, or 0. */
export function Check2040(table: SantaseTable, code: number, seat: Seat): 0 | 20 | 40 {
  const strength = code % 10;
  if (table.hand === 0 || table.KoiPuskaParvi !== seat || (strength !== QUEEN && strength !== KING)) return 0;
  if (!handOf(table, seat).includes(code - strength + QUEEN + KING - strength)) return 0;
  return code > 100 ? 40 : 20;
}

export const TRUMP_NINE = 101;

/** Between the first and the last draws whoever leads may take the open trump for the nine, or close the talon. */
export const mayTouchTalon = ({ Faza, hand, KoiPuskaParvi, ParviPuska }: SantaseTable, seat: Seat): boolean =>
  Faza === Phase.open && hand > 0 && hand < 5 && KoiPuskaParvi === seat && ParviPuska === 0;
