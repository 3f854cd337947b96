import { CheckCard, CheckNGCard, CheckVlastnaKarta } from "./hands.ts";
import type { BeloteKnowledge } from "./knowledge.ts";
import { ALL_TRUMPS, type BeloteTable, NO_TRUMPS, type Seat, seatAfter, type Suit } from "./table.ts";

type KnowingTable = BeloteTable & { readonly knowledge: BeloteKnowledge };

const suitOf = ({ Naddavane }: BeloteTable, code: number): Suit =>
  (code > 100 ? Naddavane : Math.floor(code / 10)) as Suit;

/** Only below such a low lead can a seat have no other card left. */
const LOW_TRUMP = 4;
const LOW_OF_ALL_TRUMPS = 5;

/** What a card that does not lead shows: its seat has none of the led suit, or has just played its last one. */
export function noteVoids(table: KnowingTable, seat: Seat, code: number): void {
  const lead = table.ParviPuska;
  const led = suitOf(table, lead);
  const isVoid = suitOf(table, code) !== led || isLastOfSuit(table, seat, code);
  if (isVoid) table.knowledge.Pniama[seat][led] = true;
}

/**
 * The second player has to beat a trump if he can. When he plays a lower one and no other lower card is left,
 * he has no more.
 */
function isLastOfSuit(table: BeloteTable, seat: Seat, code: number): boolean {
  const lead = table.ParviPuska;
  const low = lead > 100 ? LOW_TRUMP : table.Naddavane === ALL_TRUMPS ? LOW_OF_ALL_TRUMPS : 0;
  if (seat !== seatAfter(table.KoiPuskaParvi) || lead % 10 > low || code > lead) return false;
  const weakest = lead - (lead % 10) + 1;
  for (let lower = weakest; lower < lead; lower++)
    if (lower !== code && CheckCard(table, lower)) return false;
  return true;
}

/** The two strongest cards of a suit ask for nothing. */
const STRONG = 7;

/** The user leads low from a suit whose master card he holds: his partner is to lead it back. */
export function noteLead(table: KnowingTable, code: number): void {
  if (table.KoiPuskaParvi !== 1 || table.Naddavane < NO_TRUMPS || code % 10 >= STRONG) return;
  const suit = suitOf(table, code);
  const highest = CheckNGCard(table, 1, suit);
  if (highest !== code && CheckVlastnaKarta(table, highest)) table.knowledge.Piska[1][suit] = true;
}
