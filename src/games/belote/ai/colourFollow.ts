import { opponentsBest } from "./follow.ts";
import { PuskDrBMaxCard } from "./highDiscard.ts";
import { PuskDrBMinCard } from "./lowDiscard.ts";
import { CheckVlastnaKarta4 } from "./masterCard.ts";
import { rankOf, trump } from "./ranks.ts";
import { Cakane, Pravila4Boia } from "./ruff.ts";
import { firstOf, type Rule, type Turn } from "./turn.ts";

const isTrumpLead = (turn: Turn) => turn.lead > 100;

/** The last to play knows the trick is his side's; the third trusts a master card. */
function canGivePoints(turn: Turn): boolean {
  if (turn.place === 4) return true;
  const nextIsKnown = turn.isVoid(turn.next, turn.trumps) || turn.own(turn.trumps, turn.next) > 0;
  return turn.isMaster(turn.lead) && (isTrumpLead(turn) || nextIsKnown);
}

/** Without the led suit: a high card for the partner, a ruff against the opponents, or a low card without trumps. */
const withoutLedSuit: Rule = (turn) => {
  if (turn.own(turn.led) > 0) return 0;
  if (turn.partnerWins) return canGivePoints(turn) ? PuskDrBMaxCard(turn) : 0;
  if (turn.own(turn.trumps) > 0) {
    const card = Cakane(turn);
    return card > turn.previousCard ? card : 0;
  }
  if (turn.place === 3) turn.markVoid(turn.trumps);
  return PuskDrBMinCard(turn);
};

/** The nine would fall to the jack that the leader still has. */
const saveNine: Rule = (turn) => {
  const nine = 100 + trump.nine;
  const leaderHasJack = turn.seatHolds(turn.previous, 100 + trump.jack);
  return isTrumpLead(turn) &&
    turn.hasBid(turn.previous, turn.contract) &&
    turn.own(turn.trumps) === 2 &&
    turn.holds(nine) &&
    leaderHasJack
    ? nine
    : 0;
};

/** Under the partner's master card: points, or the trump that would fall later. */
const underPartnersMaster: Rule = (turn) => {
  if (!turn.partnerWins || !turn.isMaster(turn.lead)) return 0;
  const highest = turn.highest(turn.led);
  if (!isTrumpLead(turn)) {
    const isSafe = turn.isVoid(turn.next, turn.trumps) || !turn.isVoid(turn.next, turn.led);
    return turn.own(turn.led) > 1 && isSafe ? highest : 0;
  }
  if (turn.own(turn.trumps) !== 2) return 0;
  const nine = 100 + trump.nine;
  if (turn.lead === 100 + trump.jack) {
    if (highest === nine) return turn.lowest(turn.trumps);
    if (turn.inPlay(nine)) return highest;
  }
  return turn.isTopLeft(highest) ? 0 : highest;
};

const pointsForPartner: Rule = (turn) => (isTrumpLead(turn) ? 0 : turn.highest(turn.led));

/**
 * Last to play with two trumps under the partner's: the higher beats it, yet the lower may do.
 * By the partner's trump and the seat's higher one: the lower ones that are played instead.
 */
const lowerWillDo: Readonly<Record<number, Readonly<Record<number, readonly number[]>>>> = {
  [trump.ten]: { [trump.jack]: [trump.ace] },
  [trump.king]: { [trump.jack]: [trump.ten, trump.ace], [trump.nine]: [trump.ten, trump.ace] },
  [trump.queen]: { [trump.jack]: [trump.king, trump.ten, trump.ace], [trump.nine]: [trump.ace, trump.ten] },
};

const trumpUnderPartner: Rule = (turn) => {
  if (!isTrumpLead(turn) || turn.own(turn.trumps) !== 2) return 0;
  const partners = turn.table.VtoriPuska;
  const higher = turn.highest(turn.trumps);
  const lower = turn.lowest(turn.trumps);
  if (!turn.isTopLeft(higher)) return higher;
  if (rankOf(partners) < trump.queen) return 0;
  if (higher > partners)
    return lowerWillDo[rankOf(partners)]?.[rankOf(higher)]?.includes(rankOf(lower)) ? lower : higher;
  return rankOf(higher) >= trump.queen && turn.nextBelow(higher) === lower ? higher : 0;
};

const beatOpponents: Rule = (turn) => {
  if (isTrumpLead(turn) || turn.previousCard > 100 || turn.own(turn.led) < 2) return 0;
  const highest = turn.highest(turn.led);
  return highest > opponentsBest(turn) ? highest : 0;
};

/**
 * Last to play with two trumps that both beat the opponents' one: when the higher goes and the lower is kept.
 * `unlessMaster`: the higher is kept when nothing can beat it any more.
 */
const higherGoes: readonly {
  readonly pair: readonly [number, number];
  readonly against: readonly number[];
  readonly unlessMaster?: true;
}[] = [
  { pair: [trump.nine, trump.ace], against: [trump.ten, trump.king, trump.queen, trump.eight, trump.seven] },
  { pair: [trump.nine, trump.ten], against: [trump.king, trump.queen], unlessMaster: true },
  { pair: [trump.nine, trump.king], against: [trump.queen], unlessMaster: true },
  { pair: [trump.ace, trump.ten], against: [trump.king, trump.queen, trump.eight, trump.seven] },
  { pair: [trump.ten, trump.king], against: [trump.eight, trump.seven] },
  { pair: [trump.king, trump.queen], against: [trump.eight, trump.seven] },
  { pair: [trump.queen, trump.eight], against: [trump.seven] },
];

const higherOfTwo: Rule = (turn) => {
  if (!isTrumpLead(turn) || turn.own(turn.trumps) !== 2) return 0;
  const higher = turn.highest(turn.trumps);
  const lower = turn.lowest(turn.trumps);
  const found = higherGoes.find(
    ({ pair, against }) =>
      pair[0] === rankOf(higher) &&
      pair[1] === rankOf(lower) &&
      against.includes(rankOf(opponentsBest(turn))),
  );
  return found && !(found.unlessMaster && turn.isMaster(higher)) ? higher : 0;
};

export const secondInColour = firstOf(CheckVlastnaKarta4, withoutLedSuit, saveNine, Pravila4Boia);

export const thirdInColour = firstOf(CheckVlastnaKarta4, underPartnersMaster, withoutLedSuit, Pravila4Boia);

const withPartner = firstOf(pointsForPartner, trumpUnderPartner, withoutLedSuit);
const againstOpponents = firstOf(withoutLedSuit, beatOpponents, higherOfTwo);
export const fourthInColour = firstOf(
  (turn) => (turn.partnerWins ? withPartner(turn) : againstOpponents(turn)),
  CheckVlastnaKarta4,
  Pravila4Boia,
);
