import { plainCode, ReturnSortCards } from "../cards.ts";
import { handOf, type Seat } from "../table.ts";
import { leadCard } from "./leads.ts";
import { secondCard } from "./secondHand.ts";
import { type BlatoTable, viewHand } from "./suitViews.ts";
import { thirdCard } from "./thirdHand.ts";

/** The card that a computer plays, in the code that it has in the hand; 0 for an empty hand. */
export function computerCard(table: BlatoTable, seat: Seat): number {
  const { k, Naddavane, ParviPuska, VtoriPuska } = table;
  const hand = viewHand(table, seat);
  const lead = plainCode(ParviPuska, Naddavane);
  const answer = plainCode(VtoriPuska, Naddavane);
  const card =
    lead === 0
      ? leadCard(hand)
      : answer === 0
        ? secondCard(table, hand, lead)
        : thirdCard(hand, lead, answer);
  return ReturnSortCards(card, Naddavane) || (handOf(k, seat)[0] ?? 0);
}
