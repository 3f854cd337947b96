import { GetCardPoint, legalCards } from "./rules.ts";
import { handOf, type SantaseTable, type Seat } from "./table.ts";

/** The card that the computer plays: it takes what it can for little, and else throws its cheapest card. */
export function computerCard(table: SantaseTable, seat: Seat): number {
  const cards = [...legalCards(table, handOf(table, seat))].sort(
    (a, b) => GetCardPoint(a) - GetCardPoint(b) || a - b,
  );
  const { ParviPuska: lead } = table;
  const winning = cards.find((code) => code > lead && Math.floor(code / 10) === Math.floor(lead / 10));
  return (lead > 0 && winning) || cards[0];
}
