import { seatAfter } from "../table.ts";
import { CheckVlastnaKarta4 } from "./masterCard.ts";
import { PuskDrBMinCard } from "./lowDiscard.ts";
import { PuskIskanaKarta } from "./partnerSuit.ts";
import { side, suits, trump } from "./ranks.ts";
import { firstOf, lowestOfAll, type Rule, type Turn } from "./turn.ts";

/** Opponents' trumps threaten the seat's aces and tens: they are worth drawing. */
function shouldDrawTrumps(turn: Turn): boolean {
  const opponentsTrumps = turn.own(turn.trumps, turn.next) + turn.own(turn.trumps, turn.previous);
  const hasPoints = suits.some(
    (suit) => turn.holds(10 * suit + side.ace) || turn.holds(10 * suit + side.ten),
  );
  return turn.hand < 6 && opponentsTrumps > 0 && hasPoints;
}

const trumpsElsewhere = (turn: Turn) => turn.live(turn.trumps) - turn.own(turn.trumps);

const drawOwnTrumps: Rule = (turn) => {
  const trumps = turn.own(turn.trumps);
  if (!turn.hasBid(turn.seat, turn.contract) || trumps < 2 || !shouldDrawTrumps(turn)) return 0;
  const highest = turn.highest(turn.trumps);
  if (turn.isMaster(highest)) return highest;
  const canSpareLowest = turn.hand === 0 ? trumps > 2 : trumps === 2;
  return canSpareLowest || trumpsElsewhere(turn) < 3 ? turn.lowest(turn.trumps) : 0;
};

/** The middle trumps first: the partner, who bid them, has the best. */
const toPartner = [
  trump.ten,
  trump.ace,
  trump.king,
  trump.nine,
  trump.queen,
  trump.eight,
  trump.seven,
  trump.jack,
];
const drawPartnersTrumps: Rule = (turn) =>
  turn.hasBid(turn.partner, turn.contract) && shouldDrawTrumps(turn)
    ? (toPartner.map((rank) => 100 + rank).find((card) => turn.holds(card)) ?? 0)
    : 0;

const runTrumps: Rule = (turn) => {
  const highest = turn.highest(turn.trumps);
  const onlyTrumps = turn.own(turn.trumps) === 8 - turn.hand;
  const noneVoid = [1, 2, 3].every((places) => !turn.isVoid(seatAfter(turn.seat, places), turn.trumps));
  return onlyTrumps && noneVoid && trumpsElsewhere(turn) < 4 && turn.isMaster(highest) ? highest : 0;
};

const suitNextLacks: Rule = (turn) =>
  turn.lowest(suits.find((suit) => turn.isVoid(turn.next, suit) && turn.own(suit) > 0) ?? 0);

export const leadInColour: Rule = firstOf(
  PuskIskanaKarta,
  drawOwnTrumps,
  drawPartnersTrumps,
  runTrumps,
  CheckVlastnaKarta4,
  suitNextLacks,
  PuskDrBMinCard,
  lowestOfAll,
);
