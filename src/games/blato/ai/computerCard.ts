import { plainCode, ReturnSortCards } from "../cards.ts";
import { handOf, type Seat } from "../table.ts";
import { leadCard } from "./leads.ts";
import { secondCard } from "./secondHand.ts";
import { type BlatoTable, viewHand } from "./suitViews.ts";
import { thirdCard } from "./thirdHand.ts";

/** The card that a computer plays, in the code that it has in the hand; 0 for an empty hand. */
export function computerCard(table: BlatoTable, seat: Seat): number {
  const card = ReturnSortCards(chooseCard(table, seat), table.Naddavane);
  return card || (handOf(table.k, seat)[0] ?? 0);
}

function chooseCard(table: BlatoTable, seat: Seat): number {
  const { Naddavane, ParviPuska, VtoriPuska } = table;
  const hand = viewHand(table, seat);
  const lead = plainCode(ParviPuska, Naddavane);
  if (lead === 0) return leadCard(hand);
  if (VtoriPuska === 0) return secondCard(table, hand, lead);
  return thirdCard(hand, lead, plainCode(VtoriPuska, Naddavane));
}
