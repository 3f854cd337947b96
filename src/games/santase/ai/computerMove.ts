import type { Move } from "../deal.ts";
import { TRUMPS, suitOf, talonMove } from "../rules.ts";
import { firstSlot, handOf, Phase, type SantaseTable } from "../table.ts";
import { followClosed, followOpen, followTrumpClosed } from "./follow.ts";
import { leadClosed, leadOpen } from "./lead.ts";
import { type Rule, Turn } from "./turn.ts";

/** The computer takes the open trump for its nine as soon as it may, and never closes the talon. */
export const computerMove = (table: SantaseTable, seat: number): Move =>
  talonMove(table, seat) === "exchange" ? "exchange" : 1 + IntelectBoia(table, seat) - firstSlot(seat);

/** The slot of the card that the computer plays. Without a rule it is the one that it misses least. */
export function IntelectBoia(table: SantaseTable, seat: number): number {
  const turn = new Turn(table, seat);
  const card = firstOf(rulesFor(turn), turn) || turn.discard || handOf(table, seat)[0];
  return table.k.indexOf(card, firstSlot(seat));
}

function firstOf(rules: readonly Rule[], turn: Turn): number {
  for (const rule of rules) {
    const card = rule(turn);
    if (card > 0) return card;
  }
  return 0;
}

function rulesFor({ led, table }: Turn): readonly Rule[] {
  const isOpen = table.Faza === Phase.open;
  if (led === 0) return isOpen ? leadOpen : leadClosed;
  if (suitOf(led) === TRUMPS) return isOpen ? [] : followTrumpClosed;
  return isOpen ? followOpen : followClosed;
}
