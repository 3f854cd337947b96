import { PuskCard } from "../hands.ts";
import type { BeloteKnowledge } from "../knowledge.ts";
import { NO_TRUMPS, type Seat } from "../table.ts";
import { IntelectVs } from "./allTrumps.ts";
import { IntelectBoia } from "./colour.ts";
import { IntelectBe } from "./noTrumps.ts";
import { suits } from "./ranks.ts";
import { type PlayTable, Turn } from "./turn.ts";

/** The slot of the card that the computer plays for the seat on turn. What it learns goes into the knowledge. */
export function computerCard(table: PlayTable, knowledge: BeloteKnowledge, seat: Seat): number {
  const turn = new Turn(table, knowledge, seat);
  if (turn.led > 0 && turn.own(turn.led) === 0) turn.markVoid(turn.led);
  if (turn.trumps > 0) return PuskCard(table, IntelectBoia(turn), seat);

  if (turn.hand === 0) for (const suit of suits) knowledge.BrBoiaNach[seat][suit] = turn.own(suit);
  return PuskCard(table, table.Naddavane === NO_TRUMPS ? IntelectBe(turn) : IntelectVs(turn), seat);
}
