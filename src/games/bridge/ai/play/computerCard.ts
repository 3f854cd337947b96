import { trickOf } from "../../rules.ts";
import { type BridgeTable, NO_TRUMP, type Seat, sideOf } from "../../table.ts";
import { defenceTurn } from "./defence.ts";
import { defenceFollow } from "./defenceFollow.ts";
import { defenceLead } from "./defenceLead.ts";
import { declarerTurn } from "./declarer.ts";
import { declarerAtNoTrump } from "./declarerAtNoTrump.ts";
import { declarerFollowWithTrumps } from "./declarerFollowWithTrumps.ts";
import { declarerLeadWithTrumps } from "./declarerLeadWithTrumps.ts";

/** The rules for who leads, and who plays second, third and fourth. */
const declarerWithTrumps = [declarerLeadWithTrumps, ...declarerFollowWithTrumps];
const defence = [defenceLead, ...defenceFollow];

/** The card of the declarer or the dummy. */
function IntelectMakeAnons(table: BridgeTable, seat: Seat): number {
  const rules = table.LastSays[2] === NO_TRUMP ? declarerAtNoTrump : declarerWithTrumps;
  return rules[trickOf(table).length](declarerTurn(table, seat));
}

const IntelectDefending = (table: BridgeTable, seat: Seat): number =>
  defence[trickOf(table).length](defenceTurn(table, seat));

/** The card that the computer plays for the seat on turn, be it the dummy's. */
export const computerCard = (table: BridgeTable, seat: Seat): number =>
  sideOf(seat) === sideOf(table.Mor) ? IntelectMakeAnons(table, seat) : IntelectDefending(table, seat);
