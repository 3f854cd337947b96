import { RandNumber } from "../../../framework/chance.ts";
import { CheckIzbivane } from "./knockOut.ts";
import { second, suits, third, top } from "./ranks.ts";
import type { Rule, Turn } from "./turn.ts";

/** How a seat leads in no trumps and all trumps: it cashes its master cards or drives out higher ones. */
const CASH = 1;
const DRIVE_OUT = 2;

/** The chance in a hundred that the seat begins with its master cards. */
function strength(turn: Turn): number {
  let score = 25 * turn.hand;
  for (const suit of suits) {
    const has = (rank: number) => turn.holds(10 * suit + rank);
    if (has(second) && (has(top) || !turn.inPlay(10 * suit + top))) score += 16 * turn.own(suit);
    if (has(top) && has(third)) score += 10 * turn.own(suit);
    for (let rank = top; rank > 0 && has(rank); rank--) score += 15;
  }
  if (turn.hasBid(turn.partner, 6)) score -= 20;
  if (turn.hasBid(turn.next, 6)) score += 20;
  if (turn.hasBid(turn.previous, 6)) score += 20;
  return score;
}

export function updatePlan(turn: Turn): void {
  const { Tactic } = turn.knowledge;
  if (turn.hand > 3) {
    const waitsForPartner = turn.hasBid(turn.partner, turn.contract) && RandNumber(100) <= 18 * turn.hand;
    if (!waitsForPartner) Tactic[turn.seat] = CASH;
  } else if (turn.hand < 3 && Tactic[turn.seat] === 0) {
    Tactic[turn.seat] = RandNumber(100) < strength(turn) ? CASH : DRIVE_OUT;
  }
}

const masters = (turn: Turn) =>
  suits
    .filter((suit) => turn.own(suit) > 0 && turn.isMaster(turn.highest(suit)))
    .map((suit) => ({ suit, card: turn.highest(suit) }));

export const firstMaster: Rule = (turn) => masters(turn)[0]?.card ?? 0;

/** From a suit that was the seat's longest at the start and that no opponent has bid. */
const masterOfLongSuit: Rule = (turn) => {
  const lengths = turn.knowledge.BrBoiaNach[turn.seat];
  const longest = Math.max(...suits.map((suit) => lengths[suit]));
  return masters(turn).find(({ suit }) => lengths[suit] === longest && !turn.opponentBid(suit))?.card ?? 0;
};

export const cashMasters: Rule = (turn) => {
  const { Tactic } = turn.knowledge;
  if (Tactic[turn.seat] !== CASH) return 0;
  const card = masterOfLongSuit(turn) || firstMaster(turn);
  if (card === 0) Tactic[turn.seat] = DRIVE_OUT;
  return card;
};

export const driveOut: Rule = (turn) => {
  const { Tactic } = turn.knowledge;
  if (Tactic[turn.seat] !== DRIVE_OUT) return 0;
  if (turn.hand > 2) Tactic[turn.seat] = CASH;
  const low = CheckIzbivane(turn);
  if (low > 0) return low;
  Tactic[turn.seat] = CASH;
  return firstMaster(turn);
};

/** In all trumps, while driving out: the seat's best card of a suit that the partner wants, but not a nine for him. */
export const returnPartnersSuit: Rule = (turn) => {
  if (turn.knowledge.Tactic[turn.seat] !== DRIVE_OUT) return 0;
  const wanted = suits.find(
    (suit) =>
      turn.knowledge.Piska[turn.partner][suit] &&
      turn.own(suit) > 0 &&
      (turn.highest(suit) !== 10 * suit + second || turn.hasBid(turn.seat, suit)),
  );
  return turn.highest(wanted ?? 0);
};
